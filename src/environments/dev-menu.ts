/*
 * Renders a collapsible panel whose buttons call straight into the root component, to refresh the
 * token or session, test a native resume or open the update dialog. It also shows the stage title
 * and the token's expiry, which the async pipe keeps current.
 */
import { AsyncPipe, DatePipe } from '@angular/common';
import { Component, input } from '@angular/core';
import type { AppComponent } from 'app/app.component';

/** Lets a developer bring about what otherwise only time or the phone does. */
@Component({
  selector: 'app-dev-menu',
  imports: [AsyncPipe, DatePipe],
  template: `
    <details>
      <summary class="row">Entwicklung</summary>
      <button class="row" (click)="app().refreshToken()">doTokenRefresh</button>
      <button class="row" (click)="app().forceRefreshSession()">doforceRefreshSession</button>
      <button class="row" (click)="app().nativeResumeTest()">NativeResumeAction</button>
      <button class="row" (click)="app().openUpdateModal()">runUpdate</button>
      <p class="row">{{ app().envi.appTitle }} · {{ app().tokenExpirationDate$ | async | date: 'dd.MM. HH:mm:ss' }}</p>
    </details>
  `,
  styles: '.row { margin: 0; padding-inline: var(--space-l); border-top: 0 }',
})
export class DevMenu {
  /**
   * The type-only import is erased, so this file does not load the app component at run time.
   */
  readonly app = input.required<AppComponent>();
}
