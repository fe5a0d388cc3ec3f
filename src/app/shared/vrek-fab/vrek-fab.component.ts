/*
 * Draws a fab button with an SVG icon inside a padded wrapper, whose background forms the ring.
 * Colours run through CSS variables: the wrapper sets the standard colour, the ring uses it while
 * selected, and the icon gets it mixed with 45% black. The component keeps no state, so the parent
 * has to change the selected flag after a tap.
 */
import { Component, input } from '@angular/core';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonIcon } from '@ionic/angular/ion-icon';

/** A round button in a ring; the ring takes the button's colour while it is selected. */
@Component({
  selector: 'vrek-fab',
  host: { '[class.disabled]': '!!istDisabled()' },
  imports: [IonFabButton, IonIcon],
  template: `
    <div class="ColorWrapper" [class.selected]="istSelektiert()" [style.--standard-color]="colorValue()">
      <ion-fab-button
        class="InnerFab"
        [style.width]="widthValue()"
        [style.height]="heightValue()"
        [disabled]="!!istDisabled()"
        [attr.aria-label]="ariaLabel()"
        [attr.aria-pressed]="istSelektiert()"
      >
        @if (iconSvgValue(); as icon) {
          <ion-icon aria-hidden="true" [src]="'/assets/svgicons/' + icon + '.svg'" />
        }
      </ion-fab-button>
    </div>
  `,
  styles: `
    :host {
      display: inline-block;
    }
    /* The host would still report the tap. */
    :host(.disabled) {
      pointer-events: none;
    }
    .ColorWrapper {
      --wrapperColor: white;
      --standard-color: var(--button-background-color);
      --disabled-color: #d3d3d3;
      --disabled-background-color: #f3f3f3;
      --ion-color-base: #f1f1f1;
      padding: 4px;
      border-radius: 30px;
      background: var(--wrapperColor);
      box-shadow: 0 2px 8px rgb(0 0 0 / 0.25);
    }
    .selected {
      --wrapperColor: var(--standard-color);
    }
    .InnerFab {
      --background: white;
      --background-activated: var(--ion-color-base);
      --box-shadow: none;
      /* The ground stays white in dark themes too, whose colours are light. */
      --color: color-mix(in srgb, var(--standard-color), black 45%);
      width: 48px;
      height: 48px;
      margin: 0;
    }
    .InnerFab[disabled],
    .InnerFab.fab-button-disabled {
      --background: var(--disabled-background-color);
      --color: var(--disabled-color);
    }
  `,
})
export class VrekFabComponent {
  /**
   * A CSS length with its unit, such as 64px; null leaves the 48px of the stylesheet.
   */
  readonly widthValue = input<string | null>(null);
  readonly heightValue = input<string | null>(null);
  /**
   * Null removes the inline variable, so the theme's button background colour applies again.
   */
  readonly colorValue = input<string | null>(null);
  /**
   * The file name without path and ending, put into the address under /assets/svgicons; null draws
   * no icon.
   */
  readonly iconSvgValue = input<string | null>(null);
  readonly istDisabled = input<boolean | null>(false);
  readonly istSelektiert = input<boolean | null>(false);

  /**
   * The icon is hidden from screen readers, so the button's spoken name comes from here.
   */
  readonly ariaLabel = input<string | null>(null);
}
