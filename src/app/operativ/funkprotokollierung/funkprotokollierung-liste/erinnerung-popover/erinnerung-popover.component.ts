import { Component, inject, Input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { PopoverController } from '@ionic/angular/popover-controller';
import { timerOutline } from 'ionicons/icons';

/** What the user has chosen. */
export interface Erinnerung {
  erinnerung_in_minuten: number;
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
})
export class ErinnerungPopoverComponent {
  @Input({ required: true }) fall!: { fall_id: string };

  protected readonly timerOutline = timerOutline;
  private readonly popovers = inject(PopoverController);
  private readonly geoeffnet = new Date();

  erinnerungSetzen(minuten: number): void {
    const zeitpunkt = new Date(this.geoeffnet);
    zeitpunkt.setMinutes(zeitpunkt.getMinutes() + minuten);
    const erinnerung: Erinnerung = {
      erinnerung_in_minuten: minuten,
      erinnerung_zeitpunkt_utc: zeitpunkt,
      fall_id: this.fall.fall_id,
    };
    void this.popovers.dismiss(erinnerung);
  }
}
