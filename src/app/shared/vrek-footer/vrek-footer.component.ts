/*
 * Wraps projected content in an Ionic footer that stays at least 29px high, even with nothing in
 * it.
 */
import { Component, input } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';

/** A bar in the theme's colour with its content centred. */
@Component({
  selector: 'vrek-footer',
  imports: [IonFooter],
  template: `
    <ion-footer
      class="footer"
      [class.borderRadiusTop]="borderRadiusTop()"
      [class.borderRadiusTopRight]="borderRadiusTopRight()"
      [class.borderRadiusTopLeft]="borderRadiusTopLeft()"
      [class.borderRadiusBottom]="borderRadiusBottom()"
      [class.borderRadiusBottomRight]="borderRadiusBottomRight()"
      [class.borderRadiusBottomLeft]="borderRadiusBottomLeft()"
    >
      <div class="row"><ng-content /></div>
    </ion-footer>
  `,
  styles: `
    .footer {
      min-height: 29px;
      background: var(--control-color);
      color: var(--control-text-color);
    }
    .row {
      justify-content: center;
      min-height: 29px;
    }
  `,
})
export class VrekFooterComponent {
  /**
   * This flag and the five below each switch the class of the same name on the bar. They are
   * independent of each other, so several corners can be set at once, and with none set the bar
   * carries just its base class.
   */
  readonly borderRadiusTop = input(false);
  readonly borderRadiusTopRight = input(false);
  readonly borderRadiusTopLeft = input(false);
  readonly borderRadiusBottom = input(false);
  readonly borderRadiusBottomRight = input(false);
  readonly borderRadiusBottomLeft = input(false);
}
