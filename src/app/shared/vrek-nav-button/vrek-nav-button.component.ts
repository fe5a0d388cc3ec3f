/*
 * Draws one wide button with a main line, a subline and icons, laid out by `mode`. In 'list' a
 * fixed chevron stands at the end; in 'special' the icons come from the names given, which are
 * turned into asset paths. The class has no click handler or output of its own, so a parent learns
 * of a click from the native event that bubbles through the host.
 */
import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward } from 'ionicons/icons';
import { TextInput } from '../core/inputs';

/** A button over the whole width that leads to another screen. */
@Component({
  selector: 'vrek-nav-button',
  imports: [IonIcon],
  template: `
    @if (mode() === 'list' || mode() === 'special') {
      <button type="button" class="row NavButton" [class.NavMainButton]="mode() === 'list'">
        @if (mode() === 'special') {
          <ion-icon class="IconLeft" aria-hidden="true" [src]="iconPath(iconNameStart())" />
        }
        <span class="grow">
          <b>{{ mainValue() }}</b>
          <span class="Subline">{{ subValue() }}</span>
        </span>
        @if (mode() === 'list') {
          <ion-icon class="IconRight" aria-hidden="true" [icon]="chevronForward" />
        } @else if (iconNameEnd()) {
          <ion-icon class="IconRight" aria-hidden="true" [src]="iconPath(iconNameEnd())" />
        }
      </button>
    }
  `,
  styles: `
    :host {
      display: block;
    }
    .NavButton {
      min-height: 64px;
      padding: var(--space-m) var(--space-l);
      border-radius: var(--radius);
      background: var(--card-color);
    }
    .IconLeft {
      font-size: 32px;
    }
    .IconRight {
      font-size: 20px;
    }
  `,
})
export class VrekNavButtonComponent {
  /**
   * Only 'list' and 'special' are drawn; with another value the component stays empty.
   */
  readonly mode = input<string>('list');
  readonly mainValue = input<TextInput>('Menupunkt');
  readonly subValue = input<TextInput>(null);
  readonly iconNameStart = input<string | null>(null);
  readonly iconNameEnd = input<string | null>(null);

  protected readonly chevronForward = chevronForward;

  /**
   * The name goes in without folder or ending: 'home' gives `/assets/svgicons/home.svg`. Null and
   * the empty string give undefined, so no path without a name is asked for.
   */
  protected iconPath(name: string | null): string | undefined {
    return name ? `/assets/svgicons/${name}.svg` : undefined;
  }
}
