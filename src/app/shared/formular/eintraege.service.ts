import { computed, effect, inject, Injectable, untracked } from '@angular/core';
import { Router } from '@angular/router';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { Subject } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { holdsRecord } from 'vrek/json';
import { fotosIn } from '../bilder/foto-ids';
import { ZEIGEFRIST } from '../zeigefrist';
import type { Ausgang } from './command.service';
import { EintraegeSpeicher } from './eintraege-speicher.service';
import { type Eintrag, fehlt, gleich, istWeg, worum } from './eintrag';

/** So long after its answer the server may still refuse a command. What it does not show by then, it has refused. */
export const BEDENKZEIT = 5000;

/** What a form says of an entry. */
export type Entwurf<T> = Pick<Eintrag<T>, 'formular' | 'wert' | 'anfang' | 'titel'> & { seite?: string };

/** Whether an entry was written on top of this one, which had been sent by then: it holds that already. */
const enthaelt = (naechster: Eintrag, vorheriger: Eintrag) =>
  naechster.formular === vorheriger.formular &&
  naechster.um > vorheriger.um &&
  gleich(naechster.anfang, vorheriger.wert);

/** All that is entered into forms, and what becomes of it: an entry leaves once its fate is known, or comes back. */
@Injectable({ providedIn: 'root' })
export class Eintraege {
  private readonly uuids = inject(UuidService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly router = inject(Router);
  private readonly hub = inject(WebsocketService);
  private readonly mandant = inject(Store).selectSignal(getMandant);
  private readonly speicher = inject(EintraegeSpeicher);

  /** Those of the tenant that the user works for, the one typed last first. */
  private readonly eigene = computed(() =>
    this.speicher
      .hiesige()
      .filter(({ lage, mandant }) => lage !== 'verworfen' && mandant === this.mandant()?.mandant_id)
      .sort(neuesteZuerst),
  );
  /** All that the server does not have, as far as one knows, whatever the tenant and the window. */
  readonly ungesendete = computed(() => this.speicher.alle().filter(fehlt).sort(neuesteZuerst));
  /** The form of an entry that had seemed lost. */
  readonly dochAngekommen = new Subject<string>();
  /** Tells who follows an entry that the server has shown it, or refused it. */
  private readonly entscheidungen = new Map<string, (istAngekommen: boolean) => void>();
  /** What the server has shown before its answer, by what a notice would be about: that this got lost is no failure. */
  readonly schonGezeigte = new Set<string>();
  private letzterMoment = 0;

  constructor() {
    this.speicher.beginnen((eintraege) => eintraege.forEach(({ id }) => this.uebernehmen(id)));
    effect(() => {
      if (this.hub.verbundenSeit()) {
        untracked(() => this.speicher.hiesige().forEach((eintrag) => this.spaeterKlaeren(eintrag)));
      }
    });
  }

  /** What lies in a form. An entry that came back while the next one was being written waits for its turn. */
  offener<T>(formular: string): Eintrag<T> | undefined {
    return this.eigene().find((each) => each.formular === formular && !istWeg(each)) as Eintrag<T> | undefined;
  }

  /** What has left a form and may still come back. */
  gesendeter<T>(formular: string): Eintrag<T> | undefined {
    return this.eigene().find((each) => each.formular === formular && istWeg(each)) as Eintrag<T> | undefined;
  }

  /** What belongs to the forms whose names begin so, the one typed last first. */
  mitPraefix<T>(praefix: string): Eintrag<T>[] {
    return this.eigene().filter(({ formular }) => formular.startsWith(praefix)) as Eintrag<T>[];
  }

  /** The ends of the names of those of them in which something lies that is not on its way: the ids of their records. */
  offeneMitPraefix(praefix: string): string[] {
    return this.mitPraefix(praefix)
      .filter((each) => !istWeg(each))
      .map(({ formular }) => formular.slice(praefix.length));
  }

  finde<T>(id: string): Eintrag<T> | undefined {
    return this.speicher.hiesige().find((each) => each.id === id) as Eintrag<T> | undefined;
  }

  /** The ids of all photos on this device that belong to an entry. */
  fotos(): string[] {
    return fotosIn(this.speicher.alle());
  }

  setzen<T>(entwurf: Entwurf<T>): Eintrag<T> {
    const { anfang, ...stand } = entwurf;
    const neuer = { id: this.uuids.generateUUID(), anfang };
    const offener = this.offener<T>(entwurf.formular);
    this.widerrufen(offener);
    return this.speicher.merken({
      mandant: this.mandant()?.mandant_id,
      seite: this.router.url,
      ...(offener ?? neuer),
      ...stand,
      lage: offener?.versuche ? 'verloren' : 'entwurf', // whoever goes on with it need not be told what became of it
      um: this.jetzt(),
    });
  }

  aendern<T>(eintrag: Eintrag<T>, aenderung: Partial<Eintrag<T>>): Eintrag<T> {
    return this.speicher.merken({ ...eintrag, ...aenderung });
  }

  verwerfen(id: string): void {
    this.widerrufen(this.finde(id));
    this.speicher.verwerfen(id);
  }

  /** Whoever signs in next on this device must not find them. */
  alleVerwerfen(): void {
    this.speicher.alle().forEach(({ id }) => this.verwerfen(id));
  }

  /**
   * Takes an entry out of its form, into a place of its own if it must never return there. What was changed after an
   * attempt is another record than the one attempted.
   */
  abschicken<T>(eintrag: Eintrag<T>, ablage?: string): Eintrag<T> {
    const { wert, versuche = [] } = eintrag;
    const istGeaendert = versuche.length > 0 && !gleich(versuche.at(-1), wert);
    this.verwerfen(eintrag.id);
    const id = istGeaendert ? this.uuids.generateUUID() : eintrag.id;
    return this.speicher.merken({
      ...eintrag,
      id,
      formular: ablage === undefined ? eintrag.formular : `${ablage}::${id}`,
      lage: 'unterwegs',
      um: this.jetzt(),
      versuche: istGeaendert || !versuche.length ? [...versuche, wert] : versuche,
    });
  }

  /** Follows what was sent until the server shows it, or has answered. Tells whether it has arrived, as far as one knows. */
  async verfolgen(gesendeter: Eintrag, antwort: Promise<Ausgang>): Promise<boolean> {
    const { id, um } = gesendeter;
    const entscheidung = new Promise<boolean>((entscheide) => this.entscheidungen.set(id, entscheide));
    const ausgang = await Promise.race([antwort, entscheidung]);
    if (ausgang === true) {
      this.schonGezeigte.add(worum(gesendeter));
      void antwort.then(() => this.schonGezeigte.delete(worum(gesendeter)));
      return true;
    } else if (ausgang === false) {
      return false;
    }
    // It may have been refused and sent again meanwhile, or its user has signed out.
    const eintrag = this.finde(id);
    if (eintrag?.lage !== 'unterwegs' || eintrag.um !== um) {
      return false;
    } else if (ausgang !== 'angenommen') {
      this.zurueck(eintrag, ausgang);
      return false;
    }
    const verbundenSeit = this.hub.verbundenSeit();
    const lage = verbundenSeit && verbundenSeit < um ? 'angenommen' : 'ungewiss';
    this.spaeterKlaeren(this.aendern(eintrag, { lage }));
    const geduld = new Promise<boolean>((resolve) => setTimeout(() => resolve(true), ZEIGEFRIST));
    return !verbundenSeit || Promise.race([entscheidung, geduld]);
  }

  /** The user has deleted its record. It comes back if the server refuses that after all. */
  mitgeben(eintrag: Eintrag): void {
    this.widerrufen(eintrag);
    this.spaeterKlaeren(this.aendern(eintrag, { lage: 'verworfen' }));
  }

  /** The server refuses something without saying what. Gives the names of all that it may mean. */
  ablehnen(): string[] {
    const betroffene = this.speicher.hiesige().filter(istWeg);
    for (const { id } of betroffene.filter(({ lage }) => lage !== 'inZustellung')) {
      this.zurueck(this.finde(id)!, 'abgelehnt');
      this.entscheidungen.get(id)?.(false);
    }
    // Of what was to go with its record, the record itself.
    return [...new Set(betroffene.map((each) => (each.lage === 'verworfen' ? each.titel : worum(each))))];
  }

  /** The server has shown this. An entry whose id is in it has arrived, whatever became of the answer. */
  gesehen(datensaetze: unknown): void {
    const versuchte = this.speicher.hiesige().filter(({ versuche, wert }) => versuche && gleich(versuche.at(-1), wert));
    const text = versuchte.length ? JSON.stringify(datensaetze) : '';
    versuchte
      .filter(({ id, beweis }) => text?.includes(id) || (beweis && holdsRecord(datensaetze, beweis)))
      .forEach((eintrag) => this.angekommen(eintrag));
  }

  /** The server has just this, from whomever, and with it what it was written on. */
  angekommen(eintrag: Eintrag): void {
    const fruehere = this.speicher.hiesige().filter((each) => enthaelt(eintrag, each));
    fruehere.forEach((each) => this.angekommen(each));
    this.verwerfen(eintrag.id);
    this.entscheidungen.get(eintrag.id)?.(true);
    if (eintrag.lage === 'verloren' || eintrag.lage === 'abgelehnt') {
      // What was to follow it, as the entries of a new case, has not left.
      const wartende = this.mitPraefix(`${eintrag.formular}::`).filter((each) => each.versuche && !istWeg(each));
      wartende.forEach((each) => this.melden(each));
      if (!wartende.length) {
        const text = this.translate.instant('formular.dochAngekommen', { titel: worum(eintrag) });
        void this.notifications.showMessage(text);
      }
      this.dochAngekommen.next(eintrag.formular);
    }
  }

  /** Nobody can say now whether it has arrived. */
  melden(eintrag: Eintrag): void {
    const text = this.translate.instant('formular.vielleichtNichtAngekommen');
    void this.notifications.showError(text, worum(eintrag));
  }

  /** Whoever was told that it did not arrive, and goes on with it or drops it, has read that. */
  widerrufen(eintrag?: Eintrag): void {
    if (eintrag?.lage === 'verloren' || eintrag?.lage === 'abgelehnt') {
      this.notifications.withdrawError(worum(eintrag));
    }
  }

  /** The window has closed, or the phone has ended the app. */
  private uebernehmen(id: string): void {
    const eintrag = this.finde(id)!;
    if (eintrag.lage === 'unterwegs') {
      this.zurueck(eintrag, 'unterbrochen');
    } else if (eintrag.lage === 'inZustellung') {
      this.aendern(eintrag, { lage: 'verloren' });
    }
    this.spaeterKlaeren(this.finde(id));
  }

  /** Once the hub has been listening for a while, it is known what the server has refused. */
  private spaeterKlaeren(eintrag?: Eintrag): void {
    if (!eintrag || !['angenommen', 'verworfen', 'ungewiss', 'unterbrochen'].includes(eintrag.lage)) {
      return;
    }
    const verbundenSeit = this.hub.verbundenSeit();
    setTimeout(() => {
      const jetziger = this.finde(eintrag.id);
      if (jetziger?.lage !== eintrag.lage || jetziger.um !== eintrag.um) {
        return; // it came back, and may have been sent again
      } else if (jetziger.lage === 'angenommen' || jetziger.lage === 'verworfen') {
        this.verwerfen(eintrag.id);
      } else if (verbundenSeit && verbundenSeit === this.hub.verbundenSeit()) {
        this.zurueck(jetziger, 'verloren');
        this.melden(jetziger);
      } // without the hub nobody knows: the next connection asks again
    }, BEDENKZEIT);
  }

  /** Into its form, unless what is written there by now holds it already. */
  private zurueck(eintrag: Eintrag, lage: Eintrag['lage']): void {
    const naechster = this.speicher.hiesige().find((each) => enthaelt(each, eintrag));
    if (naechster) {
      this.verwerfen(eintrag.id);
      this.aendern(naechster, { anfang: eintrag.anfang });
    } else {
      this.aendern(eintrag, { lage });
    }
  }

  /** No two are of the same moment: they would change places at the next attempt. */
  private jetzt(): number {
    this.letzterMoment = Math.max(Date.now(), this.letzterMoment + 1);
    return this.letzterMoment;
  }
}

const neuesteZuerst = (a: Eintrag, b: Eintrag) => b.um - a.um;
