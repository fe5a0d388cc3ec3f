import { inject } from '@angular/core';
import { Router } from '@angular/router';
import { Action } from '@ngrx/store';
import { NEVER } from 'rxjs';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import type { AnzeigeBild } from 'vrek/components/bild-vorschau';
import { LadeBild } from './bilder-liste';
import { Foto } from './foto-ablage';
import { FotoListe } from './foto-liste';
import { FotoVersand } from './foto-versand';

/** What a page gives along; it may read its fields only when it is asked. */
interface Wege {
  /** Folder of the server. */
  ordner: () => string;
  /** What the photos belong to, for the user. */
  titel: () => string;
  /** The command that attaches a photo. It is sent by itself, also when the page is gone. */
  befehl: (bildId: string) => Action;
  /** Sends the command that takes a photo away. */
  entfernen: (bildId: string) => void;
}

/**
 * The pictures of a record to which each photo goes by a command of its own. A new one stands in the list at once, marked
 * as coming until the server's list has it, whatever becomes of page, network and app meanwhile.
 */
export class EinzelFotos extends FotoListe {
  private readonly router = inject(Router);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly versand = inject(FotoVersand);
  private readonly neuerVersuch = inject(NeuerVersuch);
  private seite = '';
  private istNeuBetreten = false;
  private vomServer: readonly string[] = [];
  private load: LadeBild = () => NEVER;

  constructor(private readonly wege: Wege) {
    super(wege.ordner);
  }

  override beginnen(): void {
    this.seite = this.router.url;
    this.istNeuBetreten = true;
    this.zeigen();
    super.beginnen();
  }

  /** The server's list: what is missing there is sent again. */
  override laden(bildIds: readonly string[] | null | undefined, load: LadeBild): void {
    this.vomServer = bildIds ?? [];
    this.load = load;
    this.zeigen();
    this.ablage.verwerfen(this.wartende.filter((foto) => this.istAngekommen(foto)).map(({ bildId }) => bildId));
    this.wartende.forEach((foto) => this.versand.versenden(foto));
    if (this.istNeuBetreten) {
      this.istNeuBetreten = false;
      this.neuerVersuch.jetzt();
    }
  }

  /** Others have the server's photos on screen too: one of them stays until the server says that it is gone. */
  override async entfernen(bildId: string): Promise<void> {
    const foto = this.ablage.finde(bildId);
    if (!foto) {
      if (await this.rueckfrage.bestaetigt('Foto', 'Das Foto wird ', 'für alle gelöscht', '. Fortfahren?')) {
        this.wege.entfernen(bildId);
      }
    } else if (foto.angenommen || (await this.istAufgegeben())) {
      this.ablage.verwerfen([foto.bildId]);
      this.zeigen();
      // The server may have taken it while the user was asked, or be about to.
      const uploadId = foto.angenommen ? foto.uploadId : await this.versand.angenommenAls(foto.bildId);
      if (uploadId) {
        this.wege.entfernen(uploadId);
      }
    }
  }

  private get wartende(): Foto[] {
    return this.ablage.fotos().filter(({ seite }) => seite === this.seite);
  }

  protected override anhaengen({ bildId }: AnzeigeBild): void {
    this.ablage.aendern(bildId, { seite: this.seite, titel: this.wege.titel(), befehl: this.wege.befehl(bildId) });
    this.zeigen();
    this.versand.versenden(this.ablage.finde(bildId)!);
  }

  private istAngekommen({ istSicher, uploadId }: Foto): boolean {
    return !!istSicher || (!!uploadId && this.vomServer.includes(uploadId));
  }

  private zeigen(): void {
    const kommende = this.wartende.filter((foto) => !this.istAngekommen(foto));
    super.laden([...this.vomServer, ...kommende.map(({ bildId }) => bildId)], this.load);
  }

  /** What the photo showed may be gone by now. */
  private async istAufgegeben(): Promise<boolean> {
    const { role } = await this.rueckfrage.stellen(
      {
        header: 'Foto',
        buttons: [
          { text: 'Verwerfen', role: 'destructive' },
          { text: 'Erneut versuchen', handler: () => this.neuerVersuch.jetzt() },
        ],
      },
      ['Das Bild ist ', 'noch nicht übertragen', '.'],
    );
    return role === 'destructive';
  }
}
