import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import type { Aufgabe } from '@lumra-app/clients/veranstaltungen';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { aufgabeUrl } from '../aufgaben-gemeinsam/aufgabe-ids';
import { AufgabeMeldungen } from '../aufgaben-gemeinsam/aufgabe-meldungen.service';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';

/** What the user has to say about a task and the server does not have. */
@Component({
  selector: 'app-ungesendete-meldung',
  template: `
    @let aufgabe = this.aufgabe();
    @if (meldungen.hatFehler(aufgabe.aufgabe_id)) {
      @let wirdUebertragen = !ungesendet()?.has('fehler');
      <section class="card" role="status">
        <h3 [class.nok]="!wirdUebertragen">
          {{ (wirdUebertragen ? 'aufgabe.fehlerUnterwegs' : 'aufgabe.fehlerUngesendet') | translate }}
        </h3>
        @if (meldungen.worte(aufgabe.aufgabe_id); as worte) {
          <p class="text">„{{ worte }}“</p>
        }
        <p class="text">{{ 'aufgabe.' + lage() | translate }}</p>
        <div class="befehle">
          <ion-button fill="outline" (click)="verwerfen(aufgabe)">
            {{ 'formular.verwerfen' | translate }}
          </ion-button>
          <ion-button fill="outline" [disabled]="wirdUebertragen" (click)="meldungen.nochmalSenden(aufgabe)">
            {{ (istStrittig() ? 'aufgabe.trotzdemMelden' : 'formular.erneutSenden') | translate }}
          </ion-button>
        </div>
      </section>
    }
    @for (entwurf of entwuerfe(); track entwurf) {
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
  protected readonly meldungen = inject(AufgabeMeldungen);
  private readonly navController = inject(NavController);
  private readonly rueckfrage = inject(Rueckfrage);

  readonly aufgabe = input.required<Aufgabe>();
  protected readonly ungesendet = computed(() => this.meldungen.ungesendete().get(this.aufgabe().aufgabe_id));
  /** The forms in which something lies. */
  protected readonly entwuerfe = computed(() => {
    const ungesendet = this.ungesendet();
    const kommentar = ungesendet?.has('aufgabebemerkung') || ungesendet?.has('aufgabefoto');
    return [...(ungesendet?.has('fehlerbeschreibung') ? ['fehler'] : []), ...(kommentar ? ['bemerkung'] : [])];
  });
  /** Why a fault is not there yet. */
  protected readonly lage = computed(() => {
    const { aufgabe_id, status } = this.aufgabe();
    if (!this.meldungen.brauchtEntscheidung(aufgabe_id)) {
      return 'fehlerWartet';
    } else if (this.meldungen.istZurueckgenommen(aufgabe_id)) {
      return 'fehlerZurueckgenommen';
    }
    return istErledigt(status) ? 'fehlerUeberholt' : 'fehlerOffen';
  });
  protected readonly istStrittig = computed(() => ['fehlerZurueckgenommen', 'fehlerUeberholt'].includes(this.lage()));

  protected async verwerfen({ aufgabe_id, titel }: Aufgabe): Promise<void> {
    if (await this.rueckfrage.bestaetigtText('formular.verwerfen', titel)) {
      this.meldungen.fehlerVerwerfen(aufgabe_id);
    }
  }

  protected oeffnen(formular: string): void {
    const aufgabe = this.aufgabe();
    void this.navController.navigateForward(`${aufgabeUrl(aufgabe)}/${formular}`, { state: { aufgabe } });
  }
}
