import { inject } from '@angular/core';
import type { AnzeigeBild } from 'vrek/components/bild-vorschau';
import { BilderListe } from './bilder-liste';
import { FotoService } from './foto.service';

/** A list of pictures that the user adds to. */
export abstract class FotoListe extends BilderListe {
  private readonly fotos = inject(FotoService);

  /** Takes `ordner` as a function where it is known only once the page is entered: the folder of the server. */
  constructor(private readonly ordner: () => string) {
    super();
  }

  protected abstract anhaengen(bild: AnzeigeBild): void;
  abstract entfernen(bildId: string): void;

  /** Asked by the control that takes a photo away, where others lose something by that. */
  darfEntfernen: (bildId: string) => Promise<boolean> = async () => true;

  /** To be called each time the page is entered; a form in a dialog names the page that it can be opened as. */
  beginnen(seite?: string): void {
    void this.aufnehmen(this.fotos.fotoNachNeustart(this.ordner(), seite));
  }

  fotoErstellen(): Promise<void> {
    return this.aufnehmen(this.fotos.fotoErstellen(this.ordner()));
  }

  fotoAuswaehlen(): Promise<void> {
    return this.aufnehmen(this.fotos.fotoAuswaehlen(this.ordner()));
  }

  private async aufnehmen(aufnahme: Promise<AnzeigeBild | null>): Promise<void> {
    const bild = await aufnahme;
    if (bild) {
      this.anhaengen(bild);
    }
  }
}
