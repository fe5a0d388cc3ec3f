import { computed, inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { TranslateService } from '@ngx-translate/core';
import { catchError, firstValueFrom, of } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { type Foto, FotoAblage } from 'app/shared/bilder/foto-ablage';
import { CommandService, type Lage } from 'app/shared/formular/command.service';
import { Eintraege, type Eintrag, GEDULD, gleich } from 'app/shared/formular/eintraege.service';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { operationOf, type OperationState } from 'vrek/store';
import { aufgabeUrl, meldung } from './aufgabe-ids';
import { istErledigt } from './ist-erledigt';

/** The forms that hold the words for a task. */
export type AufgabeFormular = 'fehlerbeschreibung' | 'aufgabebemerkung';

/** So long a text or a photo counts as the user's word of this very moment. */
const FRISCH = 60_000;

/** What the user can say of a task in place of "Nicht OK". */
const ANDERE_MELDUNGEN: string[] = [
  op.POST_AUFGABE_OK_ERFASSEN,
  op.POST_AUFGABE_BEMERKUNG_ERFASSEN,
  op.POST_AUFGABE_FREIGEBEN,
];

const NICHT_OK = 'nichtOk::';
export const formularOf = (formular: AufgabeFormular, aufgabeId?: string) => `${formular}::${aufgabeId}`;

/**
 * The one owner of what this user has to say about tasks. "Nicht OK", the words and the photos are one act for the user
 * and three kinds of commands for the server: it gets no text and no photo of a fault before it knows that the task is not
 * OK, whoever sends them, and all parts of a fault share one report. What does not get through waits on the device and
 * leaves by itself; only where somebody else has reported the task since, the user decides.
 */
@Injectable({ providedIn: 'root' })
export class AufgabeMeldungen {
  private readonly aufgaben = inject(op.AufgabenQueryService);
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);
  private readonly neuerVersuch = inject(NeuerVersuch);
  private readonly translate = inject(TranslateService);

  /** What is being found out or reported about a task: the next one about it waits for that. */
  private readonly laufende = new Map<string, Promise<unknown>>();
  /** How a task stood before the server took our report. While it still shows that, it is only late. */
  private readonly gemeldete = new Map<string, op.Aufgabe>();
  /** When the user has said last that there is no fault: what they said of one before does not count any more. */
  private readonly anders = new Map<string, { um: number; stand: OperationState['state']; istAbgelehnt?: boolean }>();

  /** What was entered here about a task and the server does not have, by the task. */
  readonly ungesendete = computed(() => {
    const ungesendete = new Map<string, Set<'fehler' | 'kommentar'>>();
    const merken = (aufgabeId: string, was: 'fehler' | 'kommentar') =>
      ungesendete.set(aufgabeId, (ungesendete.get(aufgabeId) ?? new Set()).add(was));
    for (const { formular } of this.eintraege.ungesendete()) {
      const [, art, aufgabeId] = /^(nichtOk|fehlerbeschreibung|aufgabebemerkung)::(.+)$/.exec(formular) ?? [];
      if (art) {
        merken(aufgabeId, art === 'aufgabebemerkung' ? 'kommentar' : 'fehler');
      }
    }
    for (const { befehl } of this.fotos.wartende()) {
      const aufgabeId = aufgabeIdOf(befehl);
      if (aufgabeId) {
        merken(aufgabeId, befehl?.type === op.POST_FEHLERBILD_HINZUFUEGEN ? 'fehler' : 'kommentar');
      }
    }
    return ungesendete;
  });

  constructor() {
    this.commands.bedingen(
      op.POST_FEHLERBESCHREIBUNG_HINZUFUEGEN,
      ({ fehlerbeschreibungHinzufuegenRequest: teil }: op.PostFehlerbeschreibungHinzufuegenAction) => {
        const { aufgabe_id, fehlerbeschreibung, zeitpunkt_utc } = teil;
        // It takes the place of older words: those must not come back over it.
        this.eintraege
          .mitAnfang(formularOf('fehlerbeschreibung', aufgabe_id))
          .filter((each) => gesagtUm(each) < Date.parse(zeitpunkt_utc))
          .forEach(({ id }) => this.eintraege.verwerfen(id));
        return this.vorFehler(teil, ({ fehler }) => fehler?.beschreibung === fehlerbeschreibung);
      },
    );
    this.commands.bedingen(
      op.POST_FEHLERBILD_HINZUFUEGEN,
      ({ aufgabeBildRequest: teil }: op.PostFehlerbildHinzufuegenAction) =>
        this.vorFehler(teil, ({ fehler }) => !!fehler?.fehler_bilder_ids?.includes(teil.bild_id)),
    );
    this.commands.bedingen(
      op.POST_AUFGABE_BILD_HINZUFUEGEN,
      async ({ aufgabeBildRequest: { aufgabe_id, bild_id } }: op.PostAufgabeBildHinzufuegenAction) => {
        // The photo of a remark that did not get through would stand alone at an open task.
        if (this.eintraege.offener(formularOf('aufgabebemerkung', aufgabe_id))?.versuch !== undefined) {
          return 'wartet';
        }
        const aufgabe = (await this.frage(aufgabe_id))?.aufgabe;
        return !aufgabe ? 'wartet' : aufgabe.bilder_ids?.includes(bild_id) ? 'schonDa' : 'frei';
      },
    );

    this.neuerVersuch.anlass$.subscribe(() => {
      for (const aufgabeId of this.eintraege.offeneMitAnfang(NICHT_OK)) {
        void this.nacheinander(aufgabeId, () => this.nachmelden(aufgabeId, false));
      }
    });

    const actions$ = inject(Actions);
    actions$.pipe(ofType(APP_RESET_ACTION)).subscribe(() => {
      this.gemeldete.clear();
      this.anders.clear();
    });
    actions$.pipe(ofType(WS_COMMAND_FAILED)).subscribe(() => {
      this.anders.forEach((wort) => (wort.istAbgelehnt = true));
    });
    actions$.subscribe((action) => {
      const operation = operationOf(action);
      if (operation && ANDERE_MELDUNGEN.includes(operation.request)) {
        const { aufgabe_id, zeitpunkt_utc } = teilOf(action)!;
        const um = Date.parse(zeitpunkt_utc);
        const { state: stand } = operation;
        const wort = { um, stand, istAbgelehnt: stand !== 'requested' && this.anders.get(aufgabe_id)?.istAbgelehnt };
        this.anders.set(aufgabe_id, wort);
        if (stand === 'succeeded') {
          // If the hub tells just before or after the answer that it was refused, the fault still counts.
          setTimeout(() => !wort.istAbgelehnt && this.fehlerVerwerfen(aufgabe_id, um), GEDULD);
        }
      }
    });
  }

  /** The user says that a task is not OK. That is on the device from here on, and at the server as soon as it can be. */
  nichtOk(aufgabe: op.Aufgabe): Promise<boolean> {
    const { aufgabe_id } = aufgabe;
    const eintrag = this.merken(aufgabe);
    // Whoever had to wait asks first: somebody may have reported the task meanwhile.
    const mussWarten = this.laufende.has(aufgabe_id);
    return this.nacheinander(aufgabe_id, () => (mussWarten ? this.nachmelden(aufgabe_id, true) : this.senden(eintrag)));
  }

  /** Somebody else has reported the task since: the user decides whose word counts. */
  istUeberholt(aufgabe: op.Aufgabe): boolean {
    const gemeldete = this.eintraege.offener<op.Aufgabe>(NICHT_OK + aufgabe.aufgabe_id)?.wert;
    return istErledigt(aufgabe.status) && !istUnveraendert(aufgabe, gemeldete);
  }

  /** The report on which the words and photos of a fault wait. */
  istNichtOkOffen(aufgabeId: string): boolean {
    return !!this.eintraege.offener(NICHT_OK + aufgabeId);
  }

  /** The user wants what did not arrive of a fault to be sent now, also what the server has refused. */
  nochmalSenden(aufgabe: op.Aufgabe): void {
    if (aufgabe.status !== 'NICHT_OK') {
      void this.nichtOk(aufgabe);
    }
    const { eintraege, fotos } = this.fehlerOf(aufgabe.aufgabe_id);
    eintraege.forEach((eintrag) => eintrag.istAbgelehnt && this.eintraege.aendern(eintrag, { istAbgelehnt: false }));
    fotos.forEach(({ bildId }) => this.fotos.aendern(bildId, { istAbgelehnt: false }));
    this.neuerVersuch.jetzt();
  }

  /** The user gives up what is not sent of a fault, or has reported the task otherwise: it must not open it again. */
  fehlerVerwerfen(aufgabeId: string, um = Date.now()): void {
    if (um > (this.anders.get(aufgabeId)?.um ?? 0)) {
      this.anders.set(aufgabeId, { um, stand: 'succeeded' });
    }
    const { eintraege, fotos } = this.fehlerOf(aufgabeId);
    eintraege.forEach((each) => gesagtUm(each) <= um && this.eintraege.verwerfen(each.id));
    this.fotos.verwerfen(fotos.filter((each) => gesagtUm(each) <= um).map(({ bildId }) => bildId));
  }

  /** What the server does not have of a fault. */
  private fehlerOf(aufgabeId: string): { eintraege: Eintrag[]; fotos: Foto[] } {
    const formulare = [NICHT_OK + aufgabeId, formularOf('fehlerbeschreibung', aufgabeId)];
    return {
      eintraege: this.eintraege.ungesendete().filter(({ formular }) => formulare.includes(formular)),
      fotos: this.fotos
        .wartende()
        .filter(({ befehl }) => befehl?.type === op.POST_FEHLERBILD_HINZUFUEGEN && aufgabeIdOf(befehl) === aufgabeId),
    };
  }

  /** A report rests on the task as the user has seen it. */
  private merken(aufgabe: op.Aufgabe): Eintrag<op.Aufgabe> {
    return this.eintraege.setzen({
      formular: NICHT_OK + aufgabe.aufgabe_id,
      wert: aufgabe,
      anfang: aufgabe,
      titel: [this.translate.instant('fehlerbeschreibung.titel'), aufgabe.titel].join(': '),
      seite: `${aufgabeUrl(aufgabe)}/fehler`,
    });
  }

  private async senden(eintrag: Eintrag<op.Aufgabe>): Promise<boolean> {
    const aufgabe = eintrag.wert;
    const beweis = { aufgabe_id: aufgabe.aufgabe_id, status: 'NICHT_OK' };
    const gesendeter = this.eintraege.abschicken({ ...eintrag, beweis });
    const betreff = { titel: aufgabe.titel, wartet: true };
    const ausgang = await this.commands.ausgang(new op.PostAufgabeNichtOkErfassenAction(meldung(aufgabe), betreff));
    // A refusal may follow the answer: no part of the fault leaves before that is known.
    const istAngekommen = await this.eintraege.beantworten(gesendeter, ausgang);
    if (istAngekommen && this.eintraege.gesendeter(gesendeter.formular)?.sicher) {
      this.gemeldete.set(aufgabe.aufgabe_id, aufgabe);
    }
    return istAngekommen;
  }

  /** Reports what was left over, unless it is known by now or overtaken. Tells whether nothing is left. */
  private async nachmelden(aufgabeId: string, istFrisch: boolean): Promise<boolean> {
    const offener = () => this.eintraege.offener<op.Aufgabe>(NICHT_OK + aufgabeId);
    const gilt = this.giltNoch(aufgabeId);
    const wartender = offener();
    if (wartender?.istAbgelehnt && !istFrisch) {
      return false; // what the server does not want is not sent again and again
    }
    if (wartender && this.istHinfaellig(aufgabeId, gesagtUm(wartender))) {
      return false;
    }
    const aufgabe = wartender && (await this.frage(aufgabeId))?.aufgabe;
    const eintrag = offener();
    if (!eintrag) {
      return true;
    }
    if (aufgabe?.status === 'NICHT_OK') {
      this.eintraege.angekommen(eintrag);
      return true;
    }
    return !!aufgabe && !this.istUeberholt(aufgabe) && gilt() && this.senden(eintrag);
  }

  private vorFehler(teil: op.AufgabeRequest, istDa: (detail: op.AufgabeDetail) => boolean): Promise<Lage> {
    const aufgabeId = teil.aufgabe_id;
    return this.nacheinander(aufgabeId, async () => {
      if (this.istHinfaellig(aufgabeId, Date.parse(teil.zeitpunkt_utc))) {
        return 'wartet';
      }
      const gilt = this.giltNoch(aufgabeId);
      const istGesagt = await this.nachmelden(aufgabeId, this.istFrisch(teil));
      const detail = istGesagt ? await this.frage(aufgabeId) : null;
      const aufgabe = detail?.aufgabe;
      if (!aufgabe || !gilt()) {
        return 'wartet';
      }
      if (this.istGemeldet(aufgabe)) {
        return istDa(detail) ? 'schonDa' : 'frei';
      }
      // Somebody has set it right, or seems to have: what the user says now counts, what they said before does not.
      const zaehlt = !istErledigt(aufgabe.status) || this.istFrisch(teil, aufgabe);
      const istGemeldet =
        zaehlt && (await this.senden(this.merken(aufgabe))) && this.istGemeldet((await this.frage(aufgabeId))?.aufgabe);
      return istGemeldet && gilt() ? 'frei' : 'wartet';
    });
  }

  /** Tells later whether the user has said meanwhile that there is no fault. */
  private giltNoch(aufgabeId: string): () => boolean {
    const anders = this.anders.get(aufgabeId);
    return () => this.anders.get(aufgabeId) === anders && anders?.stand !== 'requested';
  }

  /** The server has taken the user's later word that there is no fault, though it may not show that yet. */
  private istHinfaellig(aufgabeId: string, um: number): boolean {
    const anders = this.anders.get(aufgabeId);
    return anders?.stand === 'succeeded' && !anders.istAbgelehnt && um <= anders.um;
  }

  private istGemeldet(aufgabe: op.Aufgabe | null | undefined): boolean {
    return (
      !!aufgabe && (aufgabe.status === 'NICHT_OK' || istUnveraendert(aufgabe, this.gemeldete.get(aufgabe.aufgabe_id)))
    );
  }

  private istFrisch({ aufgabe_id, zeitpunkt_utc }: op.AufgabeRequest, aufgabe?: op.Aufgabe): boolean {
    const um = Date.parse(zeitpunkt_utc);
    const danach = [this.anders.get(aufgabe_id)?.um ?? 0, Date.parse(aufgabe?.bearbeitet_zeitpunkt_utc ?? '')];
    return Date.now() - um < FRISCH && !danach.some((each) => each >= um);
  }

  private frage(aufgabeId: string): Promise<op.AufgabeDetail | null> {
    // Whoever leaves the tenant gets no answer.
    const antwort$ = this.aufgaben.getAufgabeDetail(aufgabeId).pipe(catchError(() => of(null)));
    return firstValueFrom(antwort$, { defaultValue: null });
  }

  private nacheinander<T>(aufgabeId: string, tue: () => Promise<T>): Promise<T> {
    const vorher = this.laufende.get(aufgabeId);
    const lauf = vorher ? vorher.then(tue, tue) : tue();
    this.laufende.set(aufgabeId, lauf);
    void lauf.finally(() => {
      if (this.laufende.get(aufgabeId) === lauf) {
        this.laufende.delete(aufgabeId);
      }
    });
    return lauf;
  }
}

/** Nobody has reported the task since. */
const istUnveraendert = (jetzt: op.Aufgabe, vorher?: op.Aufgabe) =>
  jetzt.status === vorher?.status && jetzt.bearbeitet_zeitpunkt_utc === vorher?.bearbeitet_zeitpunkt_utc;

/** Each command about a task has one body, and names the task there. */
const teilOf = (befehl: object = {}): op.AufgabeRequest | undefined =>
  Object.values(befehl).find((wert) => wert?.aufgabe_id);
const aufgabeIdOf = (befehl?: object) => teilOf(befehl)?.aufgabe_id;

/** When the user has said something, however often it was sent since. */
const gesagtUm = ({ befehl, um, versuch, wert }: Partial<Eintrag> & { um: number }) =>
  (gleich(versuch, wert) && Date.parse(teilOf(befehl)?.zeitpunkt_utc ?? '')) || um;
