import { inject, Injectable, signal } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { getBenutzer } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { fotosIn } from 'app/shared/bilder/foto-ids';
import type { MitFotos } from 'app/shared/bilder/formular-fotos';
import { CommandService, istAblehnung } from 'app/shared/formular/command.service';
import { BEDENKZEIT, Eintraege, type Eintrag } from 'app/shared/formular/eintraege.service';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import type { RequestError } from 'vrek/store';
import { type AufgabeIds, aufgabeUrl, formularUrl, meldung } from './aufgabe-ids';
import {
  type Formular,
  gesehenes,
  type Meldung,
  naechsterSchritt,
  type Schritt,
  schrittFuerFoto,
  type Stand,
  type Wort,
} from './aufgabe-wort';
import { istErledigt } from './ist-erledigt';

/** All that is entered for a task lies in entries whose names begin so. */
const AUFGABE = 'aufgabe::';
const wortOf = (aufgabeId: string) => `${AUFGABE}${aufgabeId}::wort`;
export const textOf = (formular: Formular, aufgabeId?: string) => `${AUFGABE}${aufgabeId}::text::${formular}`;
export const fotosOf = (formular: Formular, aufgabeId?: string) => `${AUFGABE}${aufgabeId}::foto::${formular}::`;

/** A command that has left, until the server shows what it was to do. */
interface Gesendet {
  eintrag: Eintrag<Wort | MitFotos>;
  Befehl: Schritt['Befehl'];
  istGenommen: boolean;
  /** What is not shown by then was refused, or has got lost. */
  bis: number;
}

const unterwegs = { weg: 'unterwegs', istAbgelehnt: false } as const;

/** What waits of a task, and why. */
interface Offenes {
  status: Meldung;
  text?: string;
  /** It leaves by itself, the server has refused it, or … */
  grund: 'wartet' | 'abgelehnt' | NonNullable<Schritt['ungesehen']>;
  /** … it would replace what the user has not seen: they decide. */
  istStrittig: boolean;
}

/**
 * Brings the user's last word on each task to the server, and the photos after it. One command after the other leaves, and
 * what the server shows decides what comes next: a lost answer, a restart or a faster colleague need no rules of their own.
 */
@Injectable({ providedIn: 'root' })
export class AufgabeMeldungen {
  private readonly aufgaben = inject(op.AufgabenQueryService);
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);

  /** The run of each task; all of them end with the session. */
  private laufende = new Map<string, Promise<void>>();
  /** What the user has seen or said of each task since the app runs. */
  private readonly bekanntes = new Map<string, readonly string[]>();
  /** What has arrived, for as long as the lists may be older. */
  private readonly angekommene = signal<ReadonlyMap<string, Eintrag<Wort>>>(new Map());

  constructor() {
    inject(NeuerVersuch).anlass$.subscribe(() => {
      new Set(this.eintraege.mitAnfang(AUFGABE).map(aufgabeIdOf)).forEach((aufgabeId) => this.senden(aufgabeId));
    });
    inject(Actions)
      .pipe(ofType(APP_RESET_ACTION))
      .subscribe(() => {
        this.laufende = new Map();
        this.bekanntes.clear();
        this.angekommene.set(new Map());
      });
  }

  /** What the user has said last of a task and the server does not show yet, unless they have to decide about it. */
  kommenderStatus(aufgabe: op.Aufgabe): Meldung | null {
    const eintrag = this.wort(aufgabe.aufgabe_id) ?? this.angekommene().get(aufgabe.aufgabe_id);
    const status = !eintrag || eintrag.istAbgelehnt ? null : eintrag.wert.status;
    return status === aufgabe.status ? null : status;
  }

  /** How that stands which was entered for a task; null if the server has it all. */
  lage(aufgabe: op.Aufgabe): 'unterwegs' | 'ungesendet' | null {
    const eintraege = this.eintraege.mitAnfang(`${AUFGABE}${aufgabe.aufgabe_id}::`);
    const istUnterwegs = eintraege.length ? eintraege.some(({ weg }) => weg) : !!this.kommenderStatus(aufgabe);
    return istUnterwegs ? 'unterwegs' : eintraege.length ? 'ungesendet' : null;
  }

  /** What did not get through, or needs a decision: the word, or photos of a fault whose word is there. */
  offenes(stand: Stand): Offenes | null {
    const wort = this.wort(stand.aufgabe.aufgabe_id);
    const teile = wort ? [wort] : this.fotosFuer('NICHT_OK', stand.aufgabe.aufgabe_id);
    if (!teile.length || teile.some(({ weg }) => weg)) {
      return null;
    }
    const abgelehnter = teile.find(({ istAbgelehnt }) => istAbgelehnt);
    const ungesehen = abgelehnter && this.schrittFuer(abgelehnter, stand)?.ungesehen;
    const { status, texte } = wort?.wert ?? { status: 'NICHT_OK', texte: {} };
    const grund = ungesehen ?? (abgelehnter ? 'abgelehnt' : 'wartet');
    return { status, text: texte[status], grund, istStrittig: !!ungesehen };
  }

  /** "Nicht OK" has not got through: text and photos wait for it. */
  wartetNichtOk(aufgabeId: string): boolean {
    const { weg, istAbgelehnt, wert } = this.wort(aufgabeId) ?? {};
    return wert?.status === 'NICHT_OK' && !weg && !istAbgelehnt;
  }

  /** What the user has written last for a task and the server does not have. */
  text(formular: Formular, aufgabeId: string): string | undefined {
    return this.wort(aufgabeId)?.wert.texte[formular];
  }

  /** The forms of a task in which something lies that was not sent, or stands alone. */
  entwuerfe({ aufgabe_id }: op.Aufgabe): Formular[] {
    const hatFotos = !this.wort(aufgabe_id) && this.fotosFuer('OK', aufgabe_id).some(({ weg }) => !weg);
    return (['NICHT_OK', 'OK'] as const).filter(
      (formular) => this.eintraege.offener(textOf(formular, aufgabe_id)) || (formular === 'OK' && hatFotos),
    );
  }

  /**
   * The user's word on a task, with what they have seen of it. It takes the place of the one before. Tells whether the server
   * has it by now: if not, it goes on waiting.
   */
  async melden(
    aufgabe: AufgabeIds & Partial<op.Aufgabe>,
    status: Meldung,
    gesehen: readonly string[],
    text?: string,
  ): Promise<boolean> {
    const { aufgabe_id, titel } = aufgabe;
    const vorher = this.wort(aufgabe_id);
    const bekannt = [vorher?.wert.bekannt, this.bekanntes.get(aufgabe_id), gesehen, text].flatMap((was) => was ?? []);
    this.bekanntes.set(aufgabe_id, [...new Set(bekannt)]);
    const wert: Wort = {
      status,
      texte: { ...vorher?.wert.texte, ...(text !== undefined && { [status]: text }) },
      bekannt: this.bekanntes.get(aufgabe_id)!,
    };
    const istNeuerFehler = status === 'NICHT_OK' && aufgabe.status !== status && text === undefined;
    if (istNeuerFehler && !vorher) {
      this.fotosFuer(status, aufgabe_id).forEach((foto) => this.entscheidenLassen(foto)); // of the one before
    }
    this.verwerfen(vorher);
    const eintrag = this.eintraege.setzen({
      formular: wortOf(aufgabe_id),
      wert,
      anfang: wert,
      titel: [this.translate.instant(`aufgabe.wort.${status}`), titel].filter(Boolean).join(': '),
      seite: status === 'NICHT_OK' ? formularUrl(aufgabe, status) : aufgabeUrl(aufgabe),
    });
    this.eintraege.aendern(eintrag, unterwegs);
    // That ends nobody's fault: it need not wait for an answer.
    const istSofort = istNeuerFehler && !this.laufende.has(aufgabe_id);
    await this.bringen(aufgabe_id, istSofort ? { aufgabe: aufgabe as op.Aufgabe } : undefined);
    return this.angekommene().get(aufgabe_id)?.id === eintrag.id;
  }

  /** The user wants what waits to be sent, with what stands there before their eyes. */
  nochmal(stand: Stand): void {
    const { aufgabe } = stand;
    const { status } = this.offenes(stand)!;
    this.fotosFuer('NICHT_OK', aufgabe.aufgabe_id).forEach((foto) => this.eintraege.aendern(foto, unterwegs));
    void this.melden(aufgabe, status, gesehenes(stand));
  }

  /** The user gives up what waits. Photos would mean nothing without their word. */
  aufgeben(stand: Stand): void {
    const { aufgabe_id } = stand.aufgabe;
    const { status } = this.offenes(stand)!;
    const fotos = status === 'FREIGEGEBEN' ? [] : this.fotosFuer(status, aufgabe_id);
    [this.wort(aufgabe_id), ...fotos].forEach((eintrag) => this.verwerfen(eintrag));
  }

  /** The user shows what they mean. */
  zeigen(foto: Eintrag<MitFotos>): void {
    this.eintraege.aendern(foto, unterwegs);
    this.senden(aufgabeIdOf(foto));
  }

  /** Sends what waits of a task. Nothing else waits for the slow upload of a photo. */
  private senden(aufgabeId: string): void {
    void this.bringen(aufgabeId);
    fotosIn(this.eintraege.mitAnfang(`${AUFGABE}${aufgabeId}::`))
      .filter((bildId) => !this.uploadId(bildId))
      .forEach((bildId) => this.fotos.hochladen(bildId).then(() => this.bringen(aufgabeId)));
  }

  private uploadId(bildId: string): string {
    return this.fotos.finde(bildId)?.uploadId ?? '';
  }

  /** One run after the other. */
  private bringen(aufgabeId: string, gezeigt?: Stand): Promise<void> {
    const { laufende } = this;
    const lauf = (laufende.get(aufgabeId) ?? Promise.resolve())
      .then(() => this.laufen(aufgabeId, gezeigt))
      .catch((error) => reportError(error)) // a failed run must not hold up the next
      .then(() => {
        if (laufende.get(aufgabeId) === lauf) {
          laufende.delete(aufgabeId);
          this.liegenLassen(aufgabeId);
        }
      });
    laufende.set(aufgabeId, lauf);
    return lauf;
  }

  private wort(aufgabeId: string): Eintrag<Wort> | undefined {
    return this.eintraege.mitAnfang<Wort>(wortOf(aufgabeId))[0];
  }

  private fotosFuer(formular: Formular, aufgabeId: string): Eintrag<MitFotos>[] {
    return this.eintraege.mitAnfang<MitFotos>(fotosOf(formular, aufgabeId));
  }

  private async laufen(aufgabeId: string, gezeigt?: Stand): Promise<void> {
    const { laufende } = this;
    let gesendet: Gesendet | null = null;
    while (gesendet || this.naechster(aufgabeId)) {
      const stand = gezeigt ?? (await this.frage(aufgabeId));
      gezeigt = undefined;
      if (!stand || laufende !== this.laufende) {
        return;
      }
      if (gesendet && this.schrittFuer(gesendet.eintrag, stand)?.Befehl === gesendet.Befehl) {
        if (Date.now() < gesendet.bis) {
          await new Promise((resolve) => setTimeout(resolve, 1000));
          continue;
        } else if (!gesendet.istGenommen) {
          return; // for the next attempt
        }
        this.entscheidenLassen(gesendet.eintrag);
      }
      const eintrag = this.naechster(aufgabeId); // the user may have said something else meanwhile
      gesendet = eintrag ? await this.weiter(eintrag, stand) : null;
    }
  }

  /** Sends the next command for an entry, if there is one that takes nothing from others unseen. */
  private async weiter(eintrag: Eintrag<Wort | MitFotos>, stand: Stand): Promise<Gesendet | null> {
    const schritt = this.schrittFuer(eintrag, stand);
    if (!schritt) {
      this.angekommen(eintrag);
      return null;
    } else if (schritt.ungesehen) {
      this.entscheidenLassen(eintrag);
      void this.notifications.showError(
        this.translate.instant(`aufgabe.inzwischen.${schritt.ungesehen}`),
        eintrag.titel,
      );
      return null;
    }
    this.eintraege.aendern(eintrag, unterwegs);
    const { Befehl, inhalt } = schritt;
    const request = { ...meldung(stand.aufgabe, eintrag.um), ...inhalt };
    const ausgang = await this.commands.ausgang(new Befehl(request as never, { titel: eintrag.titel, wartet: true }));
    if (ausgang === 'abgelehnt') {
      this.entscheidenLassen(eintrag);
      return null;
    }
    return { eintrag, Befehl, istGenommen: ausgang === 'angenommen', bis: Date.now() + BEDENKZEIT };
  }

  private schrittFuer({ formular, wert }: Eintrag<Wort | MitFotos>, stand: Stand): Schritt | null {
    if ('bild_ids' in wert) {
      const [, , , art] = formular.split('::');
      return schrittFuerFoto(art as Formular, this.uploadId(wert.bild_ids[0]), stand);
    }
    const eigenes = [this.benutzer()?.benutzer_id, ...this.fotos.fotos().map(({ uploadId }) => uploadId)];
    return naechsterSchritt({ ...wert, bekannt: [...wert.bekannt, ...eigenes.flatMap((id) => id ?? [])] }, stand);
  }

  /** The word first: without it a photo says nothing. */
  private naechster(aufgabeId: string): Eintrag<Wort | MitFotos> | undefined {
    const fotos = (['NICHT_OK', 'OK'] as const).flatMap((formular) => this.fotosFuer(formular, aufgabeId).reverse());
    const fertige = fotos.filter(({ wert }) => this.uploadId(wert.bild_ids[0]));
    const naechster = this.wort(aufgabeId) ?? fertige.find(({ istAbgelehnt }) => !istAbgelehnt);
    return naechster?.istAbgelehnt ? undefined : naechster;
  }

  private angekommen(eintrag: Eintrag<Wort | MitFotos>): void {
    this.verwerfen(eintrag);
    if ('bild_ids' in eintrag.wert) {
      return;
    }
    const [aufgabeId, wort] = [aufgabeIdOf(eintrag), eintrag as Eintrag<Wort>];
    if (istErledigt(wort.wert.status)) {
      // What was entered for the fault before is over with it.
      [textOf('NICHT_OK', aufgabeId), fotosOf('NICHT_OK', aufgabeId)]
        .flatMap((formular) => this.eintraege.mitAnfang(formular))
        .filter(({ um }) => um < wort.um)
        .forEach((each) => this.verwerfen(each));
    }
    const merken = (alle: ReadonlyMap<string, Eintrag<Wort>>) => new Map([...alle, [aufgabeId, wort]]);
    this.angekommene.update(merken);
    const vergessen = () =>
      this.angekommene.update((alle) => new Map([...alle].filter(([, { id }]) => id !== wort.id)));
    setTimeout(vergessen, 2 * BEDENKZEIT); // on a weak network the list that shows it takes as long again
  }

  /** The server does not want it, or it would take something from others that the user has not seen. */
  private entscheidenLassen({ id }: Eintrag): void {
    const eintrag = this.eintraege.finde(id);
    if (eintrag) {
      this.eintraege.aendern(eintrag, { weg: undefined, istAbgelehnt: true });
    }
  }

  /** What did not get through is on its way no more. */
  private liegenLassen(aufgabeId: string): void {
    this.eintraege
      .mitAnfang<Partial<MitFotos>>(`${AUFGABE}${aufgabeId}::`)
      .filter(({ weg, wert }) => weg && !wert.bild_ids?.some((bildId) => this.fotos.wirdHochgeladen(bildId)))
      .forEach((eintrag) => this.eintraege.aendern(eintrag, { weg: undefined }));
  }

  private verwerfen(eintrag?: Eintrag): void {
    if (eintrag) {
      this.eintraege.verwerfen(eintrag.id);
    }
  }

  /** Null if nobody answers. A task that is not there any more, or not for this user, is not asked for again. */
  private async frage(aufgabeId: string): Promise<Stand | null> {
    try {
      const antwort$ = this.aufgaben.getAufgabeDetail(aufgabeId);
      const detail = await firstValueFrom(antwort$, { defaultValue: null }); // none for whoever leaves the tenant
      return detail?.aufgabe ? { aufgabe: detail.aufgabe, fehler: detail.fehler ?? null } : null;
    } catch (error) {
      if (istAblehnung(error as RequestError)) {
        for (let eintrag; (eintrag = this.naechster(aufgabeId));) {
          this.entscheidenLassen(eintrag);
        }
      }
      return null;
    }
  }
}

const aufgabeIdOf = ({ formular }: Eintrag) => formular.split('::')[1];
