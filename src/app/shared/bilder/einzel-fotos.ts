import { computed, effect, inject, linkedSignal, signal, untracked } from '@angular/core';
import { NEVER } from 'rxjs';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { type Eintrag, istWeg } from 'app/shared/formular/eintrag';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import type { AnzeigeBild } from 'vrek/components/bild-vorschau';
import { LadeBild } from './bilder-liste';
import type { MitFotos } from './formular-fotos';
import { FotoListe } from './foto-liste';

/** The ids of the server's photos, and of those on their way. */
type Quellen = readonly [vomServer: readonly string[], kommende: readonly string[]];

/** What a page gives along; it may read its fields only when it is asked. */
interface Wege {
  /** With this begin the names of the entries that these photos are. */
  name: () => string;
  /** Folder of the server. */
  ordner: () => string;
  /** What the photos belong to, for the user. */
  titel: () => string;
  /** Brings a photo to its record, sooner or later, also when the page is gone. */
  senden: (eintrag: Eintrag<MitFotos>) => void;
  /** Sends the command that takes a photo away. */
  entfernen: (bildId: string) => void;
}

/**
 * The pictures of a record to which each photo goes by a command of its own. A new one is an entry, and stands in the list
 * until the server's list has it, whatever becomes of page, network and app meanwhile.
 */
export class EinzelFotos extends FotoListe {
  private readonly eintraege = inject(Eintraege);
  private readonly neuerVersuch = inject(NeuerVersuch);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly vomServer = signal<readonly string[]>([]);
  private readonly kommende = computed(() => this.eintraege.mitPraefix<MitFotos>(this.wege.name()).reverse());
  /** What has arrived stays in its place until the server's next list. */
  private readonly eigene = linkedSignal<Quellen, readonly string[]>({
    source: () => [this.vomServer(), this.kommende().flatMap(({ wert }) => wert.bild_ids)],
    computation: ([vomServer, kommende], vorher) => [
      ...new Set([...(vorher?.source[0] === vomServer ? vorher.value : []), ...kommende]),
    ],
  });
  /** Those that were given up when the server may have been taking them. */
  private readonly aufgegebene = new Set<string>();
  private load: LadeBild = () => NEVER;

  constructor(private readonly wege: Wege) {
    super(wege.ordner);
    effect(() => {
      const bildIds = [...this.vomServer(), ...this.eigene()];
      untracked(() => super.laden(bildIds, this.load));
    });
  }

  override beginnen(): void {
    super.beginnen();
    this.neuerVersuch.jetzt();
  }

  /** The server's list. */
  override laden(bildIds: readonly string[] | null | undefined, load: LadeBild): void {
    this.load = load;
    this.vomServer.set(bildIds ?? []);
    this.kommende()
      .filter(({ wert }) => wert.bild_ids.every((bildId) => this.istAngekommen(bildId)))
      .forEach(({ id }) => this.eintraege.verwerfen(id));
    for (const bildId of [...this.aufgegebene].filter((each) => this.istAngekommen(each))) {
      this.aufgegebene.delete(bildId);
      this.entfernen(bildId);
    }
  }

  override istUnterwegs(bildId: string): boolean {
    return !!this.eintragOf(bildId);
  }

  override istAbgelehnt(bildId: string): boolean {
    return this.eintragOf(bildId)?.lage === 'abgelehnt';
  }

  /** Others have the server's photos on screen too. */
  override readonly darfEntfernen = async (bildId: string): Promise<boolean> => {
    const eintrag = this.eintragOf(bildId);
    if (!eintrag) {
      return this.rueckfrage.loeschenBestaetigt('Foto', 'Das Foto wird ', 'für alle gelöscht', '. Fortfahren?');
    }
    const { role } = await this.rueckfrage.stellen(
      {
        header: 'Foto',
        buttons: [
          { text: 'Verwerfen', role: 'destructive' },
          { text: 'Erneut versuchen', role: 'cancel', handler: () => !istWeg(eintrag) && this.wege.senden(eintrag) },
        ],
      },
      ['Das Bild ist ', 'noch nicht übertragen', '.'],
    );
    return role === 'destructive';
  };

  override entfernen(bildId: string): void {
    const eintrag = this.eintragOf(bildId);
    this.eigene.update((ids) => ids.filter((id) => id !== bildId));
    if (eintrag) {
      this.aufgegebene.add(bildId);
      this.eintraege.verwerfen(eintrag.id);
    } else {
      this.wege.entfernen(this.ablage.finde(bildId)?.uploadId ?? bildId);
    }
  }

  protected override anhaengen({ bildId }: AnzeigeBild): void {
    const formular = `${this.wege.name()}${bildId}`;
    const wert = { bild_ids: [bildId] };
    this.wege.senden(this.eintraege.setzen<MitFotos>({ formular, wert, anfang: wert, titel: this.wege.titel() }));
  }

  private istAngekommen(bildId: string): boolean {
    return this.vomServer().includes(this.ablage.finde(bildId)?.uploadId ?? '');
  }

  private eintragOf(bildId: string): Eintrag<MitFotos> | undefined {
    return this.kommende().find(({ wert }) => wert.bild_ids.includes(bildId));
  }
}
