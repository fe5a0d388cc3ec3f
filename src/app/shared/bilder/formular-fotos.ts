import { computed, effect, untracked } from '@angular/core';
import { EMPTY } from 'rxjs';
import type { AnzeigeBild } from 'vrek/components/bild-vorschau';
import type { Eingabe } from '../formular/eingabe';
import type { LadeBild } from './bilder-liste';
import { FotoListe } from './foto-liste';

/** What a form with photos holds among other things. */
export interface MitFotos {
  bild_ids: string[];
}

/** The photos of a form that is sent as a whole: they are a part of what is entered. */
export class FormularFotos extends FotoListe {
  constructor(
    ordner: string,
    private readonly eingabe: Pick<Eingabe<MitFotos>, 'wert' | 'setzen'>,
    load: LadeBild = () => EMPTY,
  ) {
    super(() => ordner);
    // Not at each letter: pictures that could not be loaded would be asked for as often.
    const bildIds = computed(() => eingabe.wert().bild_ids);
    effect(() => {
      const ids = bildIds();
      untracked(() => this.laden(ids, load));
    });
  }

  override entfernen(bildId: string): void {
    this.eingabe.setzen({ bild_ids: this.eingabe.wert().bild_ids.filter((each) => each !== bildId) });
  }

  /** For what the server has: its photos by the names that they have on this device. */
  hiesige(bildIds: readonly string[] | null | undefined): string[] {
    return (bildIds ?? []).map((bildId) => this.ablage.finde(bildId)?.bildId ?? bildId);
  }

  protected override anhaengen({ bildId }: AnzeigeBild): void {
    this.eingabe.setzen({ bild_ids: [...this.eingabe.wert().bild_ids, bildId] });
  }
}
