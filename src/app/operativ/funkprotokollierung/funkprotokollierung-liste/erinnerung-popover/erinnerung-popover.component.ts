/*
 * Offers six spans from 5 to 30 minutes in a popover and hands the chosen one back to whoever
 * opened it. The moment of asking is fixed when the component is created; a tap adds the minutes
 * to it and closes the popover with an Erinnerung as its data. ErinnerungService fills the input,
 * sets the CSS class on which the unencapsulated styles hang, and reads that data after the
 * dismissal.
 */
import { Component, inject, Input, ViewEncapsulation } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { PopoverController } from '@ionic/angular/popover-controller';
import { timerOutline } from 'ionicons/icons';

/** What the user has chosen. */
export interface Erinnerung {
  /**
   * The span as chosen, sent along beside the moment that follows from it.
   */
  erinnerung_in_minuten: number;
  /**
   * Still a Date here, although the name speaks of UTC; ErinnerungService turns it into an ISO
   * string before sending.
   */
  erinnerung_zeitpunkt_utc: Date;
  fall_id: string;
}

/** Asks when a case is to come up again, counted from the moment of asking. */
@Component({
  selector: 'erinnerung-popover',
  imports: [IonIcon, IonItem, IonItemDivider, IonLabel, IonList],
  template: `
    <ion-list>
      <ion-item-divider>
        <ion-icon slot="start" size="small" aria-hidden="true" [icon]="timerOutline" />
        <ion-label>Erneut erinnern in</ion-label>
      </ion-item-divider>
      @for (minuten of [5, 10, 15, 20, 25, 30]; track minuten) {
        <ion-item button [detail]="false" (click)="erinnerungSetzen(minuten)">{{ minuten }} Minuten</ion-item>
      }
    </ion-list>
  `,
  // Also for the frame that the kit puts around it.
  encapsulation: ViewEncapsulation.None,
  styles: `
    /* Two choices abreast: they need half the way, and room below the tapped button. */
    ion-popover.erinnerung {
      --width: min(288px, 90vw);

      &::part(content) {
        border-radius: var(--radius);
      }

      ion-list {
        display: grid;
        grid-template-columns: repeat(auto-fill, minmax(8rem, 1fr));
        padding: 0 0 var(--space-s);
      }

      ion-item {
        --inner-border-width: 0;
      }

      ion-item-divider {
        --background: none;
        grid-column: 1 / -1;
        border: 0;
        font-size: var(--font-s);
        font-weight: 600;

        ion-icon {
          margin-inline-end: var(--space-s);
        }
      }

      /* It stays where it has opened when the phone is turned, and would reach beyond the screen. */
      @media (max-width: 500px) {
        &::part(content) {
          right: var(--space-m);
          left: auto !important;
        }
      }

      /* A phone that is small or held sideways: the kit would begin it at the tapped button and cut off the rest. */
      @media (max-height: 600px) {
        --width: min(480px, 90vw);

        &::part(content) {
          top: calc(56px + var(--ion-safe-area-top)) !important;
          right: 0;
          bottom: auto !important;
          left: 0 !important;
          max-height: calc(100% - 72px - var(--ion-safe-area-top));
          margin-inline: auto;
        }
      }
    }
  `,
})
export class ErinnerungPopoverComponent {
  /**
   * Arrives through componentProps after construction, so field initialisers cannot read it.
   */
  @Input({ required: true }) fall!: { fall_id: string };

  protected readonly timerOutline = timerOutline;
  private readonly popovers = inject(PopoverController);
  /**
   * Set once per instance. Time spent choosing does not push the reminder back, but it also means
   * that an instance must not be reused for a later question.
   */
  private readonly geoeffnet = new Date();

  erinnerungSetzen(minuten: number): void {
    // A copy, because setMinutes changes the Date it is called on and geoeffnet has to keep the
    // moment of asking.
    const zeitpunkt = new Date(this.geoeffnet);
    // Minutes beyond 59 roll over into hour and day: 23:50 plus 30 is minute 80 of hour 23, hence
    // 00:20 on the next day.
    zeitpunkt.setMinutes(zeitpunkt.getMinutes() + minuten);
    const erinnerung: Erinnerung = {
      erinnerung_in_minuten: minuten,
      erinnerung_zeitpunkt_utc: zeitpunkt,
      fall_id: this.fall.fall_id,
    };
    // The data given here is what onDidDismiss yields in ErinnerungService.verlaengern; nothing in
    // this method depends on the closing being finished.
    void this.popovers.dismiss(erinnerung);
  }
}
