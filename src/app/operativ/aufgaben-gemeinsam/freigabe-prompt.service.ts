import { inject, Injectable, Injector, runInInjectionContext } from '@angular/core';
import { Actions } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { proofOf } from 'app/command-proofs';
import { Eingabe } from 'app/shared/formular/eingabe';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { istWeg } from 'app/shared/formular/eintrag';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { holdsRecord } from 'vrek/json';
import { operationOf } from 'vrek/store';

/** With this begins the name of the entry of a release; what the server shows of it follows. */
const FREIGABE = 'freigabe::';

/** Releases a checklist or a function area, for a reason that the user gives. */
@Injectable({ providedIn: 'root' })
export class FreigabePrompt {
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly injector = inject(Injector);
  private readonly eintraege = inject(Eintraege);

  constructor() {
    inject(Actions).subscribe((action: Action & { payload?: unknown }) => {
      if (operationOf(action)?.state === 'succeeded') {
        this.aufraeumen(action.payload);
      }
    });
  }

  /** Tells whether the release is on its way. A reason that did not reach the server, or was refused, is offered again. */
  async freigeben(
    header: string,
    frage: string,
    titel: string,
    befehl: (grund: string) => Action,
    geben: (befehl: Action) => Promise<boolean>,
  ): Promise<boolean> {
    const beweis = proofOf(befehl(''))!;
    const eingabe = runInInjectionContext(
      this.injector,
      () =>
        new Eingabe(() => FREIGABE + JSON.stringify(beweis), '', {
          titel: () => titel,
          senden: ({ wert }) => geben(befehl(wert)),
          beweis: () => beweis,
        }),
    );
    const grund = await this.grundErfragen(header, frage, titel, eingabe.wert());
    if (grund === null) {
      return false;
    }
    eingabe.setzen(grund);
    void eingabe.senden();
    return true;
  }

  /** The reason as typed, the empty text too; null if the user does not release it after all. */
  async grundErfragen(header: string, frage: string, titel: string, value = ''): Promise<string | null> {
    const { role, data } = await this.rueckfrage.stellen<{ values: { freigabegrund: string } }>(
      {
        header,
        inputs: [{ name: 'freigabegrund', type: 'text', placeholder: 'Freigabe Grund...', id: 'alertInput', value }],
        buttons: [
          { text: 'Abbrechen', role: 'cancel' },
          { text: 'Freigeben', role: 'confirm' },
        ],
        cssClass: 'alertCustomCss',
      },
      [frage, titel],
    );
    return role === 'confirm' && data ? data.values.freigabegrund : null;
  }

  /** What is done meanwhile offers no release any more: one that did not arrive could not be sent again. */
  private aufraeumen(datensaetze: unknown): void {
    for (const eintrag of this.eintraege.mitPraefix(FREIGABE)) {
      const erledigt = JSON.parse(eintrag.formular.slice(FREIGABE.length).replace('"FREIGEGEBEN"', '"OK"'));
      if (!istWeg(eintrag) && holdsRecord(datensaetze, erledigt)) {
        this.eintraege.verwerfen(eintrag.id);
      }
    }
  }
}
