import { computed, inject, Injectable, Injector } from '@angular/core';
import { Router } from '@angular/router';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { getMandant } from '@lumra-app/mandant/reducer';
import { fotosIn } from '../bilder/foto-ids';
import { Rueckfrage } from '../rueckfrage.service';
import { Eintraege } from './eintraege.service';
import { EintraegeSpeicher } from './eintraege-speicher.service';
import { type Eintrag, istWeg } from './eintrag';

/** What the user finds in one place under one name: an entry, or several of one record. */
type Posten = readonly [Eintrag, ...Eintrag[]];

/** All that was entered and has not arrived, whatever form it lies in. */
@Injectable({ providedIn: 'root' })
export class Ungesendetes {
  private readonly eintraege = inject(Eintraege);
  private readonly speicher = inject(EintraegeSpeicher);
  private readonly injector = inject(Injector);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);
  private readonly mandant = inject(Store).selectSignal(getMandant);

  /**
   * What the user can do something about: what is on its way may arrive, another tenant's things wait until that is chosen,
   * another window has its own.
   */
  readonly liste = computed(() =>
    postenOf(
      this.eintraege
        .ungesendete()
        .filter(
          (eintrag) =>
            !istWeg(eintrag) && eintrag.mandant === this.mandant()?.mandant_id && this.speicher.istHier(eintrag),
        ),
    ),
  );

  async zeigen(): Promise<void> {
    await this.auswaehlen(
      this.text('nichtGesendet'),
      this.liste().map((posten) => [this.beschreiben(posten), () => void this.oeffnen(posten)]),
    );
  }

  /** Whoever signs out loses it: nobody else may find it on the device. */
  async darfVerlorenGehen(): Promise<boolean> {
    const posten = postenOf(this.eintraege.ungesendete());
    return (
      !posten.length ||
      this.rueckfrage.loeschenBestaetigt(
        this.text('abmelden'),
        this.text('abmeldenVerliert'),
        posten.map((each) => this.beschreiben(each)).join(', '),
        this.text('abmeldenTrotzdem'),
      )
    );
  }

  private oeffnen(posten: Posten): Promise<void> {
    const [{ titel, seite }] = posten;
    return this.auswaehlen(titel, [
      [this.text('oeffnen'), () => void this.router.navigateByUrl(seite)],
      [this.text('verwerfen'), () => void this.verwerfen(posten)],
    ]);
  }

  private async verwerfen(posten: Posten): Promise<void> {
    if (await this.rueckfrage.bestaetigtText('formular.verwerfen', this.beschreiben(posten))) {
      posten.forEach(({ id }) => this.eintraege.verwerfen(id));
    }
  }

  /** The sheet is loaded when it is needed: it would delay the first screen. */
  private async auswaehlen(header: string, befehle: [text: string, ausfuehren: () => void][]): Promise<void> {
    const { BefehleMenue } = await import('../befehle-menue.service');
    await this.injector.get(BefehleMenue).oeffnen(
      befehle.map(([text, ausfuehren]) => ({ text, ausfuehren })),
      header,
    );
  }

  /** Says how much it is, where it is more than one. */
  private beschreiben(posten: Posten): string {
    const texte = posten.filter(({ formular }) => !formular.endsWith('.jpeg')).length;
    const umfang = [
      [texte > 1 && texte, 'eintraege'],
      [fotosIn(posten.map(({ wert }) => wert)).length, 'fotos'],
    ] as const;
    const zusatz = umfang.flatMap(([anzahl, was]) => (anzahl ? `${this.text(was)}: ${anzahl}` : [])).join(', ');
    return posten[0].titel + (zusatz && ` (${zusatz})`);
  }

  private text(key: string): string {
    return this.translate.instant(`formular.${key}`);
  }
}

function postenOf(eintraege: readonly Eintrag[]): Posten[] {
  const posten = new Map<string, [Eintrag, ...Eintrag[]]>();
  for (const eintrag of eintraege) {
    const ort = [eintrag.mandant, eintrag.seite, eintrag.titel].join();
    const bisherige = posten.get(ort);
    posten.set(ort, bisherige ? [...bisherige, eintrag] : [eintrag]);
  }
  return [...posten.values()];
}
