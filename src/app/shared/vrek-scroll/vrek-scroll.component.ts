/*
 * Puts the projected content into a box that takes the full height of its parent and scrolls
 * vertically only. The 100% needs a parent with a definite height; without one the box grows with
 * its content and nothing scrolls.
 */
import { Component, NgModule } from '@angular/core';

/** Scrolls its content within the height that its place gives it. */
@Component({
  selector: 'vrek-scroll',
  template: `
    <div>
      <div class="scrollable-container">
        <div class="scrollable-section">
          <div class="scrollable-content"><ng-content /></div>
        </div>
      </div>
    </div>
  `,
  styles: `
    :host,
    :host > div,
    .scrollable-container {
      display: block;
      height: 100%;
    }
    .scrollable-section {
      height: 100%;
      overflow: hidden auto;
      overscroll-behavior: contain;
    }
  `,
})
export class VrekScrollComponent {}

/**
 * Passes the standalone component on to code that still imports by NgModule.
 */
@NgModule({ imports: [VrekScrollComponent], exports: [VrekScrollComponent] })
export class VrekScrollModule {}
