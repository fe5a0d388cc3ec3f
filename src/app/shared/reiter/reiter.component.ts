import { Component, input, model } from '@angular/core';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';

export interface Reiter<T extends string> {
  wert: T;
  titel: string;
  /** How much there is behind the tab, or how many hits a search has there; left out until that is known. */
  anzahl?: number | null;
}

/** Switches between the views of a screen. What narrows one list is a `.filter` instead. */
@Component({
  selector: 'app-reiter',
  template: `
    <ion-segment [value]="gewaehlt()" (ionChange)="gewaehlt.set($any($event.detail.value))">
      @for (each of reiter(); track each.wert) {
        <ion-segment-button [value]="each.wert">
          <ion-label
            >{{ each.titel
            }}{{ each.anzahl === undefined || each.anzahl === null ? '' : ' (' + each.anzahl + ')' }}</ion-label
          >
        </ion-segment-button>
      }
    </ion-segment>
  `,
  styles: `
    :host {
      display: block;
      min-width: 0;
    }
  `,
  imports: [IonLabel, IonSegment, IonSegmentButton],
})
export class ReiterComponent<T extends string> {
  readonly reiter = input.required<readonly Reiter<T>[]>();
  readonly gewaehlt = model.required<T>();
}
