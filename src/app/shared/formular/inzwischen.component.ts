import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { Eingabe } from './eingabe';

/**
 * Somebody else has sent something newer since the user began: the user decides which of the two counts. It stands above
 * the command, which waits for that in its place: a tap on its way there must decide nothing.
 */
@Component({
  selector: 'app-inzwischen',
  template: `
    <div role="alert">
      <h3>{{ titel() | translate }}</h3>
      <p class="text">{{ text() }}</p>
    </div>
    <ion-button fill="outline" (click)="eingabe().uebernehmen()">{{ 'formular.uebernehmen' | translate }}</ion-button>
    <ion-button fill="outline" (click)="eingabe().behalten()">{{ behaltenText() | translate }}</ion-button>
  `,
  styles: `
    :host {
      display: flex;
      flex: 1 0 100%;
      flex-wrap: wrap;
      gap: var(--space-s);
    }
    div {
      flex: 1 0 100%;
    }
    p {
      max-height: 25vh;
      margin-bottom: 0;
      overflow: auto;
    }
    :host ion-button {
      flex: 1;
      min-width: min-content;
      margin: 0;
      font-size: inherit;
    }
  `,
  imports: [IonButton, TranslatePipe],
})
export class InzwischenComponent {
  readonly titel = input('formular.inzwischen');
  /** What the other one has sent. */
  readonly text = input.required<string>();
  readonly behaltenText = input('formular.behalten');
  readonly eingabe = input.required<Pick<Eingabe, 'behalten' | 'uebernehmen'>>();
}
