import { Directive } from '@angular/core';
import { FotoListe } from './foto-liste';

/** A page with photos that the user adds to: what their controls call. */
@Directive()
export abstract class FotoSeite {
  abstract readonly bilder: FotoListe;

  fotoErstellen(): Promise<void> {
    return this.bilder.fotoErstellen();
  }

  fotoAuswaehlen(): Promise<void> {
    return this.bilder.fotoAuswaehlen();
  }

  bilderAnzeigen(index = 0): Promise<void> {
    return this.bilder.anzeigen(index);
  }

  bildEntfernen(bildId: string): void {
    this.bilder.entfernen(bildId);
  }
}
