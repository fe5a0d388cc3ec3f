import { computed, inject, Injectable, signal } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { catchError, firstValueFrom, of } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { CommandService } from 'app/shared/formular/command.service';
import { Eintraege, type Eintrag, gleich } from 'app/shared/formular/eintraege.service';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { operationOf } from 'vrek/store';
import { type AufgabeIds, aufgabeUrl, meldung } from './aufgabe-ids';
import { istErledigt } from './ist-erledigt';

/** The forms that hold the words for a task. */
export type AufgabeFormular = 'fehlerbeschreibung' | 'aufgabebemerkung';
export const formularOf = (formular: AufgabeFormular, aufgabeId?: string) => `${formular}::${aufgabeId}`;
/** With this begins the name of all that the user has sent of a fault. */
const FEHLER = 'fehler::';
/** With these begin the names of photos: those of a fault are a part of it. */
export const fotosOf = (formular: AufgabeFormular, aufgabeId?: string) =>
  formular === 'fehlerbeschreibung' ? `${FEHLER}${aufgabeId}::foto::` : `aufgabefoto::${aufgabeId}::`;
const FORMULARE = /^(fehler|fehlerbeschreibung|aufgabebemerkung|aufgabefoto)::(.+?)(::|$)/;

/** The commands that report a task. */
const MELDUNGEN: string[] = [
  op.POST_AUFGABE_NICHT_OK_ERFASSEN,
  op.POST_AUFGABE_OK_ERFASSEN,
  op.POST_AUFGABE_BEMERKUNG_ERFASSEN,
  op.POST_AUFGABE_FREIGEBEN,
];

/** So long the server may take to show what it has taken. */
const GEDULD = 5000;

type Detail = op.AufgabeDetail & { aufgabe: op.Aufgabe };

/** How a task was reported last. */
export type Stand = Pick<op.Aufgabe, 'status' | 'bearbeitet_zeitpunkt_utc'>;

/** The report that a task is not OK, with the words if there are any, or a photo of what is wrong. */
interface Teil {
  /** As the user has seen the task, or this device since. */
  stand?: Stand;
  beschreibung?: string;
  /** The words that the user knew when they wrote theirs: their own former ones, and last those of the server. */
  bekannt?: string[];
  bild_ids?: string[];
  /** When the server has taken it. */
  genommenUm?: number;
}

/**
 * Brings what this user says of a fault to the server: the report, the words and the photos are one thing for the user
 * and three kinds of commands. The report with its words is an entry until the server shows them, and so is each photo.
 * One loop for each task asks how it stands there and sends what comes next, so a lost answer, a restart or a faster
 * colleague need no rules of their own.
 */
@Injectable({ providedIn: 'root' })
export class AufgabeMeldungen {
  private readonly aufgaben = inject(op.AufgabenQueryService);
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);
  private readonly hub = inject(WebsocketService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  private readonly laufende = signal<ReadonlyMap<string, Promise<void>>>(new Map());
  /** When the user has said last that there is no fault, and until when the server may still be about to show that. */
  private readonly anders = new Map<string, { um: number; bis: number }>();

  /** The tasks whose report is on its way to the server. */
  readonly unterwegs = signal<readonly string[]>([]);
  /** What was entered here about a task and the server does not have, by the task. */
  readonly ungesendete = computed(() => {
    const ungesendete = new Map<string, Set<string>>();
    for (const { formular } of this.eintraege.ungesendete()) {
      const [, art, aufgabeId] = FORMULARE.exec(formular) ?? [];
      if (art) {
        ungesendete.set(aufgabeId, (ungesendete.get(aufgabeId) ?? new Set()).add(art));
      }
    }
    return ungesendete;
  });

  constructor() {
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

    inject(NeuerVersuch).anlass$.subscribe(() => {
      const aufgabeIds = this.eintraege.mitAnfang(FEHLER).map(({ formular }) => FORMULARE.exec(formular)![2]);
      new Set(aufgabeIds).forEach((aufgabeId) => this.bringen(aufgabeId));
    });

    const actions$ = inject(Actions);
    actions$.pipe(ofType(APP_RESET_ACTION)).subscribe(() => {
      this.anders.clear();
      this.unterwegs.set([]);
    });
    actions$.pipe(ofType(WS_COMMAND_FAILED)).subscribe(() => this.anders.forEach((wort) => (wort.bis = 0)));
    actions$.subscribe((action: Action) => {
      const operation = operationOf(action);
      if (!operation || !MELDUNGEN.includes(operation.request)) {
        return;
      }
      const { aufgabe_id, zeitpunkt_utc } = Object.values(action).find((wert) => wert?.aufgabe_id);
      const istUnterwegs = operation.state === 'requested';
      this.unterwegs.update((ids) => (istUnterwegs ? [...ids, aufgabe_id] : ids.filter((id) => id !== aufgabe_id)));
      if (operation.request !== op.POST_AUFGABE_NICHT_OK_ERFASSEN) {
        this.anders.set(aufgabe_id, {
          um: Date.parse(zeitpunkt_utc),
          bis: istUnterwegs ? Infinity : Date.now() + GEDULD,
        });
        if (!istUnterwegs) {
          void this.bringen(aufgabe_id);
        }
      }
    });
  }

  /** Something that the user has said of the task is being brought to the server just now. */
  wirdUebertragen(aufgabeId: string): boolean {
    return this.unterwegs().includes(aufgabeId) || this.laufende().has(aufgabeId);
  }

  /** The user says that a task is not OK. */
  nichtOk(aufgabe: op.Aufgabe): void {
    this.merken(aufgabe, { stand: standOf(aufgabe) }, aufgabe.titel);
    void this.bringen(aufgabe.aufgabe_id, aufgabe);
  }

  /** The user says what is wrong. Tells whether the server has it by now: if not, it goes on waiting, or is in its form. */
  async beschreiben(
    aufgabe: AufgabeIds,
    { beschreibung, vorher = '' }: { beschreibung: string; vorher?: string },
    gezeigte?: op.Aufgabe,
  ): Promise<boolean> {
    const { bekannt = [], beschreibung: fruehere = '' } = this.teile(aufgabe.aufgabe_id).find(istMeldung)?.wert ?? {};
    const worte = { beschreibung, bekannt: [...bekannt, fruehere, vorher] };
    const { id } = this.merken(aufgabe, { ...worte, stand: gezeigte && standOf(gezeigte) }, gezeigte?.titel);
    // The photos that lie beside the words in the form go with them.
    this.erneuern(this.teile(aufgabe.aufgabe_id).filter(({ istAbgelehnt }) => istAbgelehnt));
    await this.bringen(aufgabe.aufgabe_id);
    return !this.eintraege.finde(id) && !this.eintraege.offener(formularOf('fehlerbeschreibung', aufgabe.aufgabe_id));
  }

  /** The user shows what is wrong. */
  zeigen(aufgabeId: string, foto: Eintrag<Teil>, gezeigte?: op.Aufgabe): void {
    const wert = { ...foto.wert, stand: gezeigte && standOf(gezeigte) };
    this.eintraege.aendern(foto, { wert, istAbgelehnt: false });
    void this.bringen(aufgabeId);
  }

  /** The words that were sent and have not arrived. */
  worte(aufgabeId: string): string | undefined {
    return this.teile(aufgabeId).find(istMeldung)?.wert.beschreibung;
  }

  /** The report has not got through, and will be sent again by itself: photos wait for it. */
  istNichtOkOffen(aufgabeId: string): boolean {
    return this.teile(aufgabeId).some((teil) => istMeldung(teil) && !teil.weg && !teil.istAbgelehnt);
  }

  /** The server does not want it, or somebody has reported the task since: the user decides. */
  brauchtEntscheidung(aufgabeId: string): boolean {
    return this.teile(aufgabeId).some(({ istAbgelehnt }) => istAbgelehnt);
  }

  /** The user wants what did not arrive of a fault to be sent, however the task stands by now. */
  nochmalSenden(aufgabe: op.Aufgabe): void {
    this.erneuern(this.teile(aufgabe.aufgabe_id), standOf(aufgabe));
    void this.bringen(aufgabe.aufgabe_id);
  }

  /** The user gives up what is not sent of a fault. */
  fehlerVerwerfen(aufgabeId: string): void {
    this.teile(aufgabeId).forEach(({ id }) => this.eintraege.verwerfen(id));
  }

  /** Sends what waits of a fault, one run after the other. A task just reported is known: that leaves at the tap. */
  bringen(aufgabeId: string, gezeigte?: op.Aufgabe): Promise<void> {
    const vorher = this.laufende().get(aufgabeId);
    // A failed run must not hold up the next.
    const lauf = (vorher ? vorher.then(() => this.laufen(aufgabeId)) : this.laufen(aufgabeId, gezeigte)).catch(
      (error) => reportError(error),
    );
    this.laufende.update((laufende) => new Map([...laufende, [aufgabeId, lauf]]));
    void lauf.then(() =>
      this.laufende.update((laufende) => new Map([...laufende].filter(([, each]) => each !== lauf))),
    );
    return lauf;
  }

  private async laufen(aufgabeId: string, gezeigte?: op.Aufgabe): Promise<void> {
    const versuchte = new Set<string>();
    // The answer to the user's own "OK" begins the next run.
    const istFrei = () => this.anders.get(aufgabeId)?.bis !== Infinity && !!this.ungesendetes(aufgabeId).length;
    let detail: Detail | null = gezeigte && !this.anders.has(aufgabeId) ? { aufgabe: gezeigte } : null;
    while (istFrei()) {
      const anders = this.anders.get(aufgabeId);
      detail ??= await this.frage(aufgabeId);
      if (!detail) {
        return;
      }
      const { aufgabe } = detail;
      const wirdErwartet = !istErledigt(aufgabe.status) && Date.now() < (anders?.bis ?? 0);
      if (wirdErwartet) {
        await warten();
      } else if (this.anders.get(aufgabeId) === anders) {
        // Else it is from before the user's last word.
        this.abgleichen(detail);
        this.anders.delete(aufgabeId);
        const offene = this.offene(aufgabe);
        const schritt = ({ id }: Eintrag) => id + aufgabe.status;
        const naechster = offene.find((teil) => !teil.wert.genommenUm && !versuchte.has(schritt(teil)));
        if (naechster) {
          versuchte.add(schritt(naechster));
          await this.senden(naechster, aufgabe);
        } else if (offene.some(({ wert }) => wert.genommenUm)) {
          await warten();
        } else {
          return;
        }
      }
      detail = null;
    }
  }

  /** What can go to the server now: nothing of a fault before that knows that the task is not OK. */
  private offene(aufgabe: op.Aufgabe): Eintrag<Teil>[] {
    const offene = this.teile(aufgabe.aufgabe_id).filter(({ istAbgelehnt }) => !istAbgelehnt);
    if (aufgabe.status === 'NICHT_OK' || !offene.length) {
      return offene;
    }
    // A report that was refused waits for the user's next word.
    const um = Math.max(...offene.map((teil) => teil.um));
    const bisherige = this.teile(aufgabe.aufgabe_id).find(istMeldung);
    return bisherige && (!bisherige.istAbgelehnt || bisherige.um >= um)
      ? offene.filter(istMeldung)
      : [this.merken(aufgabe, { stand: standOf(aufgabe) }, aufgabe.titel, um)];
  }

  private async senden({ id }: Eintrag<Teil>, aufgabe: op.Aufgabe): Promise<void> {
    const teil = this.eintraege.finde<Teil>(id)!;
    const { beschreibung, bild_ids } = teil.wert;
    const request = meldung(aufgabe, teil.um);
    const betreff = { titel: teil.titel, wartet: true };
    let befehl: Action = new op.PostAufgabeNichtOkErfassenAction(request, { ...betreff, titel: aufgabe.titel });
    if (aufgabe.status === 'NICHT_OK' && beschreibung !== undefined) {
      befehl = new op.PostFehlerbeschreibungHinzufuegenAction(
        { fehlerbeschreibung: beschreibung, ...request },
        betreff,
      );
    } else if (bild_ids) {
      const bild_id = this.fotos.finde(bild_ids[0])?.uploadId;
      if (!bild_id) {
        // Nothing else waits for a slow upload.
        void this.fotos
          .hochladen(bild_ids[0])
          .then((uploadId) => (uploadId ? this.bringen(aufgabe.aufgabe_id) : undefined));
        return;
      }
      befehl = new op.PostFehlerbildHinzufuegenAction({ ...request, bild_id }, betreff);
    }
    this.eintraege.aendern(teil, { weg: 'unterwegs', befehl });
    const ausgang = await this.commands.ausgang(befehl);
    const danach = this.eintraege.finde<Teil>(id);
    // The hub may have refused it by now, or the user has given it up.
    if (danach?.weg) {
      this.eintraege.aendern(
        danach,
        // Without the hub nobody hears whether it is refused after all.
        ausgang === 'angenommen' && this.hub.verbundenSeit()
          ? { wert: { ...danach.wert, genommenUm: Date.now() } }
          : { weg: undefined, istAbgelehnt: ausgang === 'abgelehnt' },
      );
    }
  }

  /** Takes away what the server shows, and leaves to the user what somebody else's report has overtaken. */
  private abgleichen({ aufgabe, fehler }: Detail): void {
    const stand = standOf(aufgabe);
    const istNichtOk = stand.status === 'NICHT_OK';
    const gemeldetUm = Date.parse(stand.bearbeitet_zeitpunkt_utc ?? '') || 0;
    const andersUm = istErledigt(stand.status) ? (this.anders.get(aufgabe.aufgabe_id)?.um ?? 0) : 0;
    const ungesendete = this.ungesendetes(aufgabe.aufgabe_id);
    ungesendete.filter(({ um }) => um <= andersUm).forEach(({ id }) => this.eintraege.verwerfen(id));
    for (const teil of this.teile(aufgabe.aufgabe_id)) {
      const { genommenUm, stand: vorher } = teil.wert;
      const istUnveraendert = gleich(vorher, stand);
      // Two people may report the same fault.
      const istNeuerFehler = !istNichtOk || vorher?.status === 'NICHT_OK';
      const istUeberholt = gemeldetUm > teil.um && !istUnveraendert && istNeuerFehler;
      if ((istNichtOk && this.istGezeigt(teil, fehler)) || (istUeberholt && istGenommen(teil.wert) && !istNichtOk)) {
        this.eintraege.verwerfen(teil.id);
      } else if (istUeberholt || (istUnveraendert && genommenUm && Date.now() > genommenUm + GEDULD)) {
        const wert = { ...teil.wert, genommenUm: undefined };
        this.eintraege.aendern(teil, { wert, weg: undefined, istAbgelehnt: true });
      } else if (!istUnveraendert) {
        this.eintraege.aendern(teil, { wert: { ...teil.wert, stand, genommenUm: undefined } });
      }
    }
  }

  private istGezeigt(teil: Eintrag<Teil>, fehler: op.Fehler | null | undefined): boolean {
    const { beschreibung, bild_ids, bekannt = [] } = teil.wert;
    if (beschreibung !== undefined) {
      const gezeigte = fehler?.beschreibung?.trim() ?? '';
      // What the user has not seen is not to be replaced unseen: their words go back into the form, which shows both.
      const istFremd = !['', beschreibung, ...bekannt].some((worte) => worte.trim() === gezeigte);
      if (istFremd && !istGenommen(teil.wert)) {
        this.zurueckInsFormular(teil);
      }
      return istFremd || gezeigte === beschreibung.trim();
    }
    return (
      !bild_ids || bild_ids.some((id) => fehler?.fehler_bilder_ids?.includes(this.fotos.finde(id)?.uploadId ?? ''))
    );
  }

  private zurueckInsFormular({ formular, titel, seite, wert }: Eintrag<Teil>): void {
    const entwurf = formularOf('fehlerbeschreibung', FORMULARE.exec(formular)![2]);
    if (!this.eintraege.offener(entwurf)) {
      const { beschreibung, bekannt } = wert;
      const anfang = bekannt?.at(-1) ?? '';
      const eintrag = this.eintraege.setzen({ formular: entwurf, wert: beschreibung!, anfang, titel, seite });
      this.eintraege.aendern(eintrag, { versuch: beschreibung });
    }
    void this.notifications.showError(this.translate.instant('fehlerbeschreibung.geaendert'), titel);
  }

  /** All that was sent of a fault and is not shown, the report first. */
  private teile(aufgabeId: string): Eintrag<Teil>[] {
    const teile = this.eintraege.mitAnfang<Teil>(`${FEHLER}${aufgabeId}::`).reverse();
    return [...teile.filter(istMeldung), ...teile.filter((teil) => !istMeldung(teil))];
  }

  /** The same with what is only typed: no fault, no words for it. */
  private ungesendetes(aufgabeId: string): Eintrag[] {
    const entwurf = this.eintraege.offener(formularOf('fehlerbeschreibung', aufgabeId));
    return [...this.teile(aufgabeId), ...(entwurf ? [entwurf] : [])];
  }

  /** Takes the place of the report before, also of one that is on its way. */
  private merken(aufgabe: AufgabeIds, teil: Teil, titel?: string, um?: number): Eintrag<Teil> {
    const bisherige = this.teile(aufgabe.aufgabe_id).find(istMeldung);
    if (bisherige) {
      this.eintraege.verwerfen(bisherige.id);
    }
    const wert = { ...bisherige?.wert, ...teil, stand: teil.stand ?? bisherige?.wert.stand };
    // Only a report that the server is about to show need not be sent with them.
    if (bisherige?.istAbgelehnt || bisherige?.wert.stand?.status === 'NICHT_OK') {
      wert.genommenUm = undefined;
    }
    const eintrag = this.eintraege.setzen<Teil>({
      formular: `${FEHLER}${aufgabe.aufgabe_id}::meldung`,
      wert,
      anfang: wert,
      titel: [this.translate.instant('fehlerbeschreibung.titel'), titel].filter(Boolean).join(': '),
      seite: `${aufgabeUrl(aufgabe)}/fehler`,
    });
    return um ? this.eintraege.aendern(eintrag, { um }) : eintrag;
  }

  /** The user's word for them is that of now. */
  private erneuern(teile: Eintrag<Teil>[], stand?: Stand): void {
    for (const teil of teile) {
      const wert = { ...teil.wert, stand: stand ?? teil.wert.stand, genommenUm: undefined };
      this.eintraege.aendern(teil, { wert, istAbgelehnt: false, um: Date.now() });
    }
  }

  private async frage(aufgabeId: string): Promise<Detail | null> {
    const antwort$ = this.aufgaben.getAufgabeDetail(aufgabeId).pipe(catchError(() => of(null)));
    // Whoever leaves the tenant gets no answer.
    const detail = await firstValueFrom(antwort$, { defaultValue: null });
    return detail?.aufgabe ? { ...detail, aufgabe: detail.aufgabe } : null;
  }
}

const standOf = ({ status, bearbeitet_zeitpunkt_utc }: Stand): Stand => ({ status, bearbeitet_zeitpunkt_utc });
const istMeldung = ({ wert }: Eintrag<Teil>) => !wert.bild_ids;
/** Not only the report before it. */
const istGenommen = ({ beschreibung, genommenUm, stand }: Teil) =>
  !!genommenUm && (stand?.status === 'NICHT_OK' || beschreibung === undefined);
const warten = () => new Promise((resolve) => setTimeout(resolve, 1000));
