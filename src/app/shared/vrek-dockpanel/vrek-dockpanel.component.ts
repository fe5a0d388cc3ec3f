/*
 * Stacks three parts in a column: top and bottom are as high as their content, the middle takes
 * what is left. The middle may shrink below its content's height, so vrek-scroll scrolls there
 * instead of the panel growing. The panel is 100% high and so needs a parent with a definite
 * height.
 */
import { Component, input } from '@angular/core';
import { VrekScrollComponent } from '../vrek-scroll/vrek-scroll.component';

/**
 * Has to be a direct child of vrek-dockpanel, whose slots pick content by tag name; content
 * outside the three tags is not shown.
 */
@Component({ selector: 'vrek-top', template: '<ng-content />' })
export class VrekDockpanelTopComponent {}

@Component({ selector: 'vrek-content', template: '<ng-content />' })
export class VrekDockpanelContentComponent {}

@Component({ selector: 'vrek-bottom', template: '<ng-content />' })
export class VrekDockpanelBottomComponent {}

/** Frames a screen: what is in `vrek-top` and `vrek-bottom` stays, what is in `vrek-content` scrolls between them. */
@Component({
  selector: 'vrek-dockpanel',
  imports: [VrekScrollComponent],
  template: `
    <div class="DockPanel">
      <div class="TopSection"><ng-content select="vrek-top" /></div>
      <div class="ContentSection">
        <div class="height100">
          <vrek-scroll><ng-content select="vrek-content" /></vrek-scroll>
        </div>
      </div>
      <div class="BottomSection"><ng-content select="vrek-bottom" /></div>
    </div>
  `,
  styles: `
    :host {
      display: block;
      height: 100%;
    }
    .DockPanel {
      position: relative;
      display: flex;
      flex-direction: column;
      height: 100%;
    }
    .TopSection {
      flex: none;
    }
    .ContentSection {
      flex: 1 1 0;
      min-height: 0;
    }
    .BottomSection {
      position: relative;
      flex: none;
    }
  `,
})
export class VrekDockpanelComponent {
  readonly footer = input(true);
}
