/*
 * Shows for one task a card with the report the server does not have, and one more card for each
 * form that holds a draft. Both are asked of AufgabeMeldungen with the current stand, so the
 * component keeps no report of its own. From the first card the user gives the report up after a
 * confirmation, or sends it again. From a draft card the form opens and receives the stand as
 * navigation state.
 */
import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { formularUrl } from '../aufgaben-gemeinsam/aufgabe-ids';
import { AufgabeMeldungen } from '../aufgaben-gemeinsam/aufgabe-meldungen.service';
import type { AufgabeFormular, Stand } from '../aufgaben-gemeinsam/aufgabe-wort';

/** What the user has to say about a task and the server does not have. */
@Component({
  selector: 'app-ungesendete-meldung',
  template: `
    @if (meldungen.offenes(stand()); as offenes) {
      <section class="card" role="status">
        <h3 class="nok">{{ 'aufgabe.ungesendet.' + offenes.status | translate }}</h3>
        @if (offenes.text) {
          <p class="text">„{{ offenes.text }}“</p>
        }
        <p class="text">{{ 'aufgabe.ungesendet.' + offenes.grund | translate }}</p>
        <div class="befehle">
          <ion-button fill="outline" (click)="aufgeben()">{{ 'formular.verwerfen' | translate }}</ion-button>
          <ion-button fill="outline" (click)="meldungen.nochmal(stand())">
            {{ (offenes.istStrittig ? 'aufgabe.trotzdemSenden' : 'formular.erneutSenden') | translate }}
          </ion-button>
        </div>
      </section>
    }
    @for (entwurf of meldungen.entwuerfe(stand().aufgabe); track entwurf) {
      <section class="card" role="status">
        <h3 class="nok">{{ 'aufgabe.entwurf.' + entwurf | translate }}</h3>
        <ion-button fill="outline" (click)="oeffnen(entwurf)">{{ 'aufgabe.formularOeffnen' | translate }}</ion-button>
      </section>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
    .card {
      gap: var(--space-s);
    }
    .nok {
      color: var(--tone);
    }
    .befehle {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-s);
    }
    ion-button {
      flex: 1;
      min-width: min-content;
      margin: 0;
      --padding-start: 8px;
      --padding-end: 8px;
    }
  `,
  imports: [IonButton, TranslatePipe],
})
export class UngesendeteMeldungComponent {
  /**
   * Protected, not private, because the template calls offenes, entwuerfe and nochmal on it
   * directly.
   */
  protected readonly meldungen = inject(AufgabeMeldungen);
  private readonly navController = inject(NavController);
  private readonly rueckfrage = inject(Rueckfrage);

  /** The task as its screen shows it. */
  readonly stand = input.required<Stand>();

  /**
   * Nothing is given up unless the question, which names the task by its title, is confirmed. The
   * stand is read again after the wait, so the call gets the task as it is shown at that moment.
   */
  protected async aufgeben(): Promise<void> {
    if (await this.rueckfrage.bestaetigtText('formular.verwerfen', this.stand().aufgabe.titel)) {
      this.meldungen.aufgeben(this.stand());
    }
  }

  /**
   * AufgabeFormularPage reads this state back through Location.getState(): it takes the title from
   * it, and what the user has already seen of the task.
   */
  protected oeffnen(formular: AufgabeFormular): void {
    void this.navController.navigateForward(formularUrl(this.stand().aufgabe, formular), {
      state: { ...this.stand() },
    });
  }
}
