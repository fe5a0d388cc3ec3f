import { computed, inject, Injectable, Injector } from '@angular/core';
import { Router } from '@angular/router';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { getMandant } from '@lumra-app/mandant/reducer';
import { FotoAblage } from '../bilder/foto-ablage';
import { Rueckfrage } from '../rueckfrage.service';
import { Eintraege, type Eintrag, fotosIn } from './eintraege.service';

/** What is one thing for the user: an entry with its photos, or all parts of a report. */
interface Posten {
  titel: string;
  seite: string;
  mandant?: string;
  eintraege: string[];
  fotos: string[];
}

/** All that was entered and has not arrived, whatever form it lies in. */
@Injectable({ providedIn: 'root' })
export class Ungesendetes {
  private readonly ablage = inject(FotoAblage);
  private readonly eintraege = inject(Eintraege);
  private readonly injector = inject(Injector);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);
  private readonly mandant = inject(Store).selectSignal(getMandant);

  /** What the user can do something about: another tenant's things wait until that is chosen, another window has its own. */
  readonly liste = computed(() =>
    this.posten(this.eintraege.ungesendete().filter((eintrag) => this.eintraege.istHier(eintrag))).filter(
      ({ mandant }) => mandant === this.mandant()?.mandant_id,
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
    const posten = this.posten(this.eintraege.ungesendete());
    return (
      !posten.length ||
      this.rueckfrage.bestaetigt(
        this.text('abmelden'),
        this.text('abmeldenVerliert'),
        posten.map((each) => this.beschreiben(each)).join(', '),
        this.text('abmeldenTrotzdem'),
      )
    );
  }

  private posten(eintraege: readonly Eintrag[]): Posten[] {
    const posten = new Map<string, Posten>();
    const postenOf = ({ titel = '', seite = '/', mandant }: Partial<Posten>, nummer = 0): Posten => {
      const key = [mandant, seite, titel, nummer].join();
      const gefundener = posten.get(key) ?? { titel, seite, mandant, eintraege: [], fotos: [] };
      posten.set(key, gefundener);
      return gefundener;
    };
    for (const [index, eintrag] of eintraege.entries()) {
      // Two entries of one form are two things: it was open in two windows.
      const nummer = eintraege.slice(0, index).filter(({ formular }) => formular === eintrag.formular).length;
      const { eintraege: ids, fotos } = postenOf(eintrag, nummer);
      ids.push(eintrag.id);
      fotos.push(...fotosIn(eintrag.wert));
    }
    this.ablage.wartende().forEach((foto) => postenOf(foto).fotos.push(foto.bildId));
    return [...posten.values()];
  }

  private oeffnen({ titel, seite, eintraege, fotos }: Posten): Promise<void> {
    return this.auswaehlen(titel, [
      [this.text('oeffnen'), () => void this.router.navigateByUrl(seite)],
      [
        this.text('verwerfen'),
        () => {
          eintraege.forEach((id) => this.eintraege.verwerfen(id));
          this.ablage.verwerfen(fotos);
        },
      ],
    ]);
  }

  /** The sheet is loaded when it is needed: it would delay the first screen. */
  private async auswaehlen(header: string, befehle: [text: string, ausfuehren: () => void][]): Promise<void> {
    const { BefehleMenue } = await import('../befehle-menue.service');
    await this.injector.get(BefehleMenue).oeffnen(
      befehle.map(([text, ausfuehren]) => ({ text, ausfuehren })),
      header,
    );
  }

  private beschreiben({ titel, fotos }: Posten): string {
    return fotos.length ? this.translate.instant('formular.mitFotos', { titel, anzahl: fotos.length }) : titel;
  }

  private text(key: string): string {
    return this.translate.instant(`formular.${key}`);
  }
}
