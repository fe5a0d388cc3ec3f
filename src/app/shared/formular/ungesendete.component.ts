/*
 * Renders a row for each entry that `eingabe` lists as unsent, and passes the user's taps back to
 * it. `istWeg` splits the rows: an entry on its way shows only a spinner, any other shows that it
 * was not sent, with commands below. While an entry is being corrected, its one command is to stop
 * that, so it can be neither sent again nor discarded from here. Sending and correcting go
 * straight to `eingabe`; discarding asks the user first.
 */
import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircleOutline, trashOutline } from 'ionicons/icons';
import { Rueckfrage } from '../rueckfrage.service';
import { Eingabe } from './eingabe';
import { type Eintrag, istWeg } from './eintrag';

/** The rows of a form that is free at once: what has left it and is on its way, or did not arrive. */
@Component({
  selector: 'app-ungesendete',
  template: `
    @for (eintrag of eingabe().ungesendete(); track eintrag.id) {
      <div class="row">
        <div class="grow">
          <p>{{ text()(eintrag.wert) }}</p>
          @if (istWeg(eintrag)) {
            <span><ion-spinner aria-hidden="true" name="lines" />{{ 'formular.wirdGesendet' | translate }}</span>
          } @else {
            <span class="nok" [id]="eintrag.id">
              <ion-icon aria-hidden="true" [icon]="alertCircleOutline" />{{ 'formular.nichtGesendet' | translate }}
            </span>
            <div class="befehle">
              @if (eingabe().korrigiert(eintrag)) {
                <ion-button fill="outline" (click)="eingabe().korrigieren(null)">
                  {{ 'formular.nichtKorrigieren' | translate }}
                </ion-button>
              } @else {
                <ion-button fill="outline" (click)="eingabe().senden(eintrag)">
                  {{ 'formular.erneutSenden' | translate }}
                </ion-button>
                <ion-button fill="clear" (click)="eingabe().korrigieren(eintrag)">
                  {{ 'formular.korrigieren' | translate }}
                </ion-button>
                <ion-button
                  color="danger"
                  fill="clear"
                  [attr.aria-label]="'formular.verwerfen' | translate"
                  (click)="verwerfen(eintrag)"
                >
                  <ion-icon slot="icon-only" aria-hidden="true" [icon]="trashOutline" />
                </ion-button>
              }
            </div>
          }
        </div>
      </div>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
    .row {
      padding-block: 10px;
    }
    p {
      margin: 0;
      white-space: pre-line;
    }
    span {
      display: flex;
      align-items: center;
      gap: 6px;
    }
    ion-spinner {
      width: 18px;
      height: 18px;
    }
    .grow > .nok {
      color: var(--tone);
      font-weight: 600;
    }
    .befehle {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-s);
    }
    ion-button {
      --padding-start: 8px;
      --padding-end: 8px;
      margin-inline: 0;
    }
  `,
  imports: [IonButton, IonIcon, IonSpinner, TranslatePipe],
})
export class UngesendeteComponent<T> {
  private readonly rueckfrage = inject(Rueckfrage);

  /**
   * Required, because both the rows and `verwerfen` read it: Angular throws if it is read before
   * the parent has set it.
   */
  readonly eingabe = input.required<Eingabe<T>>();
  /** What the user reads of an entry. */
  readonly text = input<(wert: T) => string>(String);

  protected readonly alertCircleOutline = alertCircleOutline;
  /**
   * A template reaches only members of its class, so the imported function needs a field. For
   * 'unterwegs' it gives true and the row spins; for 'verloren' or 'abgelehnt' it gives false and
   * the commands appear.
   */
  protected readonly istWeg = istWeg;
  protected readonly trashOutline = trashOutline;

  protected async verwerfen(eintrag: Eintrag<T>): Promise<void> {
    // The question quotes the entry in the same words as its row, since several rows may differ in
    // nothing else. Without a yes the entry stays as it is.
    if (await this.rueckfrage.bestaetigtText('formular.verwerfen', this.text()(eintrag.wert))) {
      // `eingabe` is read only after the answer, so this goes to the form that is bound by then.
      this.eingabe().verwerfen(eintrag);
    }
  }
}
