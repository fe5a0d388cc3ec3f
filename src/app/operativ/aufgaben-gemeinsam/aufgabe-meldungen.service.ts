import { computed, inject, Injectable, signal } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { catchError, firstValueFrom, of } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { getBenutzer } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { type Betreff, nichtUebertragen } from 'app/failed-command.effects';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { CommandService } from 'app/shared/formular/command.service';
import { BEDENKZEIT, Eintraege, type Eintrag, gleich } from 'app/shared/formular/eintraege.service';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { type OperationState, operationOf } from 'vrek/store';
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

/** The commands that report a task, and how it stands then. */
const MELDUNGEN: Record<string, op.Aufgabe['status']> = {
  [op.POST_AUFGABE_NICHT_OK_ERFASSEN]: 'NICHT_OK',
  [op.POST_AUFGABE_OK_ERFASSEN]: 'OK',
  [op.POST_AUFGABE_BEMERKUNG_ERFASSEN]: 'OK',
  [op.POST_AUFGABE_FREIGEBEN]: 'FREIGEGEBEN',
};

/** What the command of a remark is about: the task as the user has seen it. */
export interface KommentarBetreff {
  titel: string;
  gezeigte?: op.Aufgabe;
}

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
  /** The last attempt, whether the server has taken it or its answer was lost: it may be about to show it. */
  versuch?: { um: number; istGenommen: boolean };
  /** The user has reported the task done since. */
  istZurueckgenommen?: boolean;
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
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);

  private readonly laufende = new Map<string, Promise<void>>();
  /** When the user has said last that there is no fault, and until when the server may still be about to show that. */
  private readonly anders = new Map<string, { um: number; bis: number }>();
  /** What the user has reported of each task last, until the server has to have shown it. */
  private readonly berichte = signal<ReadonlyMap<string, { status: op.Aufgabe['status']; um: number }>>(new Map());
  /** What the server has shown. Else what is gone was given up, or taken back. */
  private readonly angekommene = new Set<string>();

  /** What was entered here about a task and the server does not have, by the task. */
  readonly ungesendete = computed(() => nachAufgabe(this.eintraege.ungesendete().filter(({ weg }) => !weg)));
  /** The same of what is being brought there. */
  private readonly kommende = computed(() => nachAufgabe(this.eintraege.ungesendete().filter(({ weg }) => weg)));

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

    this.commands.bedingen(
      op.POST_AUFGABE_BEMERKUNG_ERFASSEN,
      async ({ aufgabeBemerkungRequest: request, optPayload }: op.PostAufgabeBemerkungErfassenAction) => {
        const { titel, gezeigte } = optPayload as KommentarBetreff;
        this.zuruecknehmen(request, Infinity);
        const aufgabe = (await this.frage(request.aufgabe_id))?.aufgabe;
        const istUngesehen =
          aufgabe?.status === 'NICHT_OK' &&
          (aufgabe.bearbeitet_benutzer?.benutzer_id ?? '') !== this.benutzer()?.benutzer_id &&
          !gleich(standOf(aufgabe), gezeigte && standOf(gezeigte));
        if (aufgabe && !istUngesehen) {
          return 'frei';
        }
        this.zuruecknehmen(request, Date.now() + BEDENKZEIT); // an "OK" before it may still be about to be shown
        void this.bringen(request.aufgabe_id);
        const grund = istUngesehen ? this.translate.instant('aufgabebemerkung.neuerFehler') : nichtUebertragen;
        void this.notifications.showError(grund, titel);
        return 'wartet';
      },
    );

    inject(NeuerVersuch).anlass$.subscribe(() => {
      const aufgabeIds = this.eintraege.mitAnfang(FEHLER).map(({ formular }) => FORMULARE.exec(formular)![2]);
      new Set(aufgabeIds).forEach((aufgabeId) => this.bringen(aufgabeId));
    });

    const actions$ = inject(Actions);
    actions$.pipe(ofType(APP_RESET_ACTION)).subscribe(() => {
      this.anders.clear();
      this.berichte.set(new Map());
    });
    actions$.pipe(ofType(WS_COMMAND_FAILED)).subscribe(() => this.berichte.set(new Map()));
    actions$.subscribe((action: Action & { optPayload?: Betreff | null }) => {
      const operation = operationOf(action);
      const status = operation && MELDUNGEN[operation.request];
      if (!status) {
        return;
      }
      if (operation.state === 'requested' && action.optPayload) {
        // Whoever follows the notice of an earlier report that failed would undo this one.
        this.notifications.withdrawError(action.optPayload.titel);
      }
      const request: op.AufgabeRequest = Object.values(action).find((wert) => wert?.aufgabe_id);
      this.berichten(request, status, operation.state);
      if (status !== 'NICHT_OK') {
        const istUnterwegs = operation.state === 'requested';
        this.zuruecknehmen(request, istUnterwegs ? Infinity : Date.now() + BEDENKZEIT);
        if (!istUnterwegs) {
          void this.bringen(request.aufgabe_id);
        }
      }
    });
  }

  /** How the user has reported a task, where what a screen shows of it is older. */
  kommenderStatus(aufgabe: op.Aufgabe): op.Aufgabe['status'] {
    const bericht = this.berichte().get(aufgabe.aufgabe_id);
    return bericht && gemeldetUm(aufgabe) < bericht.um && bericht.status !== aufgabe.status ? bericht.status : null;
  }

  /** Something that the user has said of the task is being brought to the server just now. */
  wirdUebertragen(aufgabe: op.Aufgabe): boolean {
    return !!this.kommenderStatus(aufgabe) || this.kommende().has(aufgabe.aufgabe_id);
  }

  /** The user says that a task is not OK. What they had taken back of the fault counts again. */
  nichtOk(aufgabe: op.Aufgabe): void {
    // The fault that their own "OK" is about to end is not the one they report now.
    const stand = { ...standOf(aufgabe), status: this.kommenderStatus(aufgabe) ?? aufgabe.status };
    this.merken(aufgabe, { stand, versuch: undefined }, aufgabe.titel);
    this.notifications.withdrawError(aufgabe.titel); // its command may leave much later
    // A photo that was sent may have been in a fault before.
    this.erneuern(
      this.teile(aufgabe.aufgabe_id).filter(({ wert }) => wert.istZurueckgenommen && !wert.versuch),
      stand,
    );
    void this.bringen(aufgabe.aufgabe_id, aufgabe);
  }

  /** The user says what is wrong. Tells whether the server has it by now: if not, it goes on waiting, or is in its form. */
  async beschreiben(
    aufgabe: AufgabeIds,
    { beschreibung, vorher = '' }: { beschreibung: string; vorher?: string },
    gezeigte?: op.Aufgabe,
  ): Promise<boolean> {
    const bisherige = this.teile(aufgabe.aufgabe_id).find(istMeldung);
    const { bekannt = [], beschreibung: fruehere = '', istZurueckgenommen } = bisherige?.wert ?? {};
    const worte = { beschreibung, bekannt: [...bekannt, fruehere, vorher] };
    // Words alone say nothing new of the task: the report before them counts from when it was made.
    const um = istZurueckgenommen ? undefined : bisherige?.um;
    const stand = this.standDesFehlers(aufgabe.aufgabe_id, gezeigte);
    const { id } = this.merken(aufgabe, { ...worte, stand }, gezeigte?.titel, um);
    // The photos that lie beside the words in the form go with them.
    this.erneuern(this.teile(aufgabe.aufgabe_id).filter((teil) => !istMeldung(teil)));
    await this.bringen(aufgabe.aufgabe_id);
    return this.angekommene.delete(id) && !this.entwurf(aufgabe.aufgabe_id);
  }

  /** The user shows what is wrong. */
  zeigen(aufgabeId: string, foto: Eintrag<Teil>, gezeigte?: op.Aufgabe): void {
    const wert = { ...foto.wert, stand: this.standDesFehlers(aufgabeId, gezeigte) };
    this.eintraege.aendern(foto, { ...losgeschickt, wert });
    void this.bringen(aufgabeId);
  }

  /** Something of a fault was sent, and the server does not show it. */
  hatFehler(aufgabeId: string): boolean {
    return this.teile(aufgabeId).length > 0;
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

  /** It was the user who has reported the task done since. */
  istZurueckgenommen(aufgabeId: string): boolean {
    return this.teile(aufgabeId).some(({ wert }) => wert.istZurueckgenommen);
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
    const vorher = this.laufende.get(aufgabeId);
    // A failed run must not hold up the next.
    const lauf = (vorher ? vorher.then(() => this.laufen(aufgabeId)) : this.laufen(aufgabeId, gezeigte)).catch(
      (error) => reportError(error),
    );
    this.laufende.set(aufgabeId, lauf);
    void lauf.then(() => {
      if (this.laufende.get(aufgabeId) === lauf) {
        this.laufende.delete(aufgabeId);
        this.liegenLassen(aufgabeId);
      }
    });
    return lauf;
  }

  private async laufen(aufgabeId: string, gezeigte?: op.Aufgabe): Promise<void> {
    const versuchte = new Set<string>();
    let detail: Detail | null = gezeigte && !this.anders.has(aufgabeId) ? { aufgabe: gezeigte } : null;
    while (!this.wartetAufOk(aufgabeId) && (this.hatFehler(aufgabeId) || this.entwurf(aufgabeId))) {
      const anders = this.anders.get(aufgabeId);
      detail ??= await this.frage(aufgabeId);
      if (!detail) {
        return;
      }
      const { aufgabe } = detail;
      const istGezeigt = istErledigt(aufgabe.status) && gemeldetUm(aufgabe) >= (anders?.um ?? 0);
      if (!istGezeigt && Date.now() < (anders?.bis ?? 0)) {
        await warten();
      } else if (this.anders.get(aufgabeId) === anders) {
        // Else it is from before the user's last word.
        this.abgleichen(detail);
        this.anders.delete(aufgabeId);
        const offene = this.offene(aufgabe);
        const schritt = ({ id }: Eintrag) => id + aufgabe.status;
        const naechster = offene.find((teil) => !istUngewiss(teil) && !versuchte.has(schritt(teil)));
        if (naechster) {
          versuchte.add(schritt(naechster));
          await this.senden(naechster, aufgabe);
        } else if (offene.some(istUngewiss)) {
          await warten();
        } else {
          return;
        }
      }
      detail = null;
    }
  }

  /** The answer to the user's own "OK" begins the next run. */
  private wartetAufOk(aufgabeId: string): boolean {
    return this.anders.get(aufgabeId)?.bis === Infinity;
  }

  /** What did not get through is on its way no more. */
  private liegenLassen(aufgabeId: string): void {
    if (!this.laufende.has(aufgabeId) && !this.wartetAufOk(aufgabeId)) {
      this.teile(aufgabeId)
        .filter(({ weg, wert }) => weg && !wert.bild_ids?.some((bildId) => this.fotos.wirdHochgeladen(bildId)))
        .forEach((teil) => this.eintraege.aendern(teil, { weg: undefined }));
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
          .then((uploadId) => (uploadId ? this.bringen(aufgabe.aufgabe_id) : this.liegenLassen(aufgabe.aufgabe_id)));
        return;
      }
      befehl = new op.PostFehlerbildHinzufuegenAction({ ...request, bild_id }, betreff);
    }
    const versuchen = ({ wert }: Eintrag<Teil>, istGenommen: boolean) => ({
      wert: { ...wert, versuch: { um: Date.now(), istGenommen } },
    });
    this.eintraege.aendern(teil, { ...losgeschickt, ...versuchen(teil, false) });
    const ausgang = await this.commands.ausgang(befehl);
    const danach = this.eintraege.finde<Teil>(id);
    // The hub may have refused it by now, or the user has given it up.
    if (danach?.weg) {
      this.eintraege.aendern(
        danach,
        ausgang === 'abgelehnt'
          ? { weg: undefined, istAbgelehnt: true }
          : // Without the hub nobody hears whether it is refused after all.
            versuchen(danach, ausgang === 'angenommen' && !!this.hub.verbundenSeit()),
      );
    }
  }

  /** Takes away what the server shows, and leaves to the user what somebody else's report has overtaken. */
  private abgleichen({ aufgabe, fehler }: Detail): void {
    const stand = standOf(aufgabe);
    const istNichtOk = stand.status === 'NICHT_OK';
    const istFertig = istErledigt(stand.status);
    const teile = this.teile(aufgabe.aufgabe_id);
    // A report that the server has taken meanwhile may be about to change that.
    const istErledigtSeit = (um: number) => istFertig && (gemeldetUm(stand) >= um || !teile.some(istUngewiss));
    const entwurf = this.entwurf(aufgabe.aufgabe_id);
    if (entwurf && entwurf.um <= (this.anders.get(aufgabe.aufgabe_id)?.um ?? 0) && istErledigtSeit(entwurf.um)) {
      this.eintraege.verwerfen(entwurf.id);
    }
    for (const teil of teile) {
      const { versuch, stand: vorher, istZurueckgenommen } = teil.wert;
      const istUnveraendert = gleich(vorher, stand);
      const warNichtOk = vorher?.status === 'NICHT_OK';
      // Two people may report the same fault. Its end counts whatever was written for it since.
      const istSpaeter = gemeldetUm(stand) > (teile.find(istMeldung) ?? teil).um && (!istNichtOk || warNichtOk);
      const istUeberholt = !istUnveraendert && (istSpaeter || (istFertig && warNichtOk));
      const warDa = istGenommen(teil.wert);
      const istVorbei = istZurueckgenommen && (istErledigtSeit(teil.um) || (warDa && !istUngewiss(teil)));
      if (istVorbei) {
        this.eintraege.verwerfen(teil.id);
      } else if (istNichtOk ? this.istGezeigt(teil, fehler) : warDa && istUeberholt) {
        this.eintraege.verwerfen(teil.id);
        this.angekommene.add(teil.id);
      } else if (istUeberholt || (istUnveraendert && versuch?.istGenommen && !istUngewiss(teil))) {
        const wert = { ...teil.wert, versuch: inZweifel(versuch) };
        this.eintraege.aendern(teil, { wert, weg: undefined, istAbgelehnt: true });
      } else if (!istUnveraendert) {
        // The report has arrived: its words are next.
        this.eintraege.aendern(teil, {
          wert: { ...teil.wert, stand, versuch: istMeldung(teil) ? undefined : versuch },
        });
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

  /** What is only typed. */
  private entwurf(aufgabeId: string): Eintrag | undefined {
    return this.eintraege.offener(formularOf('fehlerbeschreibung', aufgabeId));
  }

  /** Takes the place of the report before, also of one that is on its way. */
  private merken(aufgabe: AufgabeIds, teil: Teil, titel?: string, um?: number): Eintrag<Teil> {
    const bisherige = this.teile(aufgabe.aufgabe_id).find(istMeldung);
    if (bisherige) {
      this.eintraege.verwerfen(bisherige.id);
    }
    const wert = {
      ...bisherige?.wert,
      ...teil,
      stand: teil.stand ?? bisherige?.wert.stand,
      istZurueckgenommen: undefined,
    };
    // Only a report that the server is about to show need not be sent with them.
    if (bisherige?.istAbgelehnt || bisherige?.wert.stand?.status === 'NICHT_OK') {
      wert.versuch = undefined;
    }
    const eintrag = this.eintraege.setzen<Teil>({
      formular: `${FEHLER}${aufgabe.aufgabe_id}::meldung`,
      wert,
      anfang: wert,
      titel: [this.translate.instant('fehlerbeschreibung.titel'), titel].filter(Boolean).join(': '),
      seite: `${aufgabeUrl(aufgabe)}/fehler`,
    });
    return this.eintraege.aendern(eintrag, { ...losgeschickt, um: um ?? eintrag.um });
  }

  /** What the user has to say is about: a report that is still to arrive, or the fault that is there. */
  private standDesFehlers(aufgabeId: string, gezeigte?: op.Aufgabe): Stand | undefined {
    const meldung = this.teile(aufgabeId).find(istMeldung);
    return meldung ? meldung.wert.stand : { ...(gezeigte && standOf(gezeigte)), status: 'NICHT_OK' };
  }

  /** The user says that there is no fault: nothing older of one leaves by itself any more. */
  private zuruecknehmen({ aufgabe_id, zeitpunkt_utc }: op.AufgabeRequest, bis: number): void {
    const um = Date.parse(zeitpunkt_utc);
    this.anders.set(aufgabe_id, { um, bis });
    for (const teil of this.teile(aufgabe_id).filter((each) => each.um <= um)) {
      const wert = { ...teil.wert, istZurueckgenommen: true };
      this.eintraege.aendern(teil, { wert, weg: undefined, istAbgelehnt: true });
    }
  }

  /** Keeps in mind what the user has reported until the server has to have shown it. */
  private berichten(
    { aufgabe_id, zeitpunkt_utc }: op.AufgabeRequest,
    status: op.Aufgabe['status'],
    stand: OperationState['state'],
  ): void {
    const um = Date.parse(zeitpunkt_utc);
    const vergessen = () =>
      this.berichte.update((alle) => new Map([...alle].filter(([id, each]) => id !== aufgabe_id || each.um !== um)));
    if (stand === 'requested') {
      this.berichte.update((alle) => new Map([...alle, [aufgabe_id, { status, um }]]));
    } else if (stand === 'failed') {
      vergessen();
    } else {
      setTimeout(vergessen, 2 * BEDENKZEIT); // on a weak network the list that shows it takes as long again
    }
  }

  /** The user's word for them is that of now. */
  private erneuern(teile: Eintrag<Teil>[], stand?: Stand): void {
    for (const teil of teile) {
      const { wert } = teil;
      this.eintraege.aendern(teil, {
        ...losgeschickt,
        wert: {
          ...wert,
          stand: stand ?? wert.stand,
          versuch: inZweifel(wert.versuch),
          istZurueckgenommen: undefined,
        },
        um: Date.now(),
      });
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
const gemeldetUm = ({ bearbeitet_zeitpunkt_utc }: Stand) => Date.parse(bearbeitet_zeitpunkt_utc ?? '') || 0;
const istMeldung = ({ wert }: Eintrag<Teil>) => !wert.bild_ids;
/** Not only the report before it. */
const istGenommen = ({ beschreibung, versuch, stand }: Teil) =>
  !!versuch?.istGenommen && (stand?.status === 'NICHT_OK' || beschreibung === undefined);
/** What was refused may have been taken all the same: the server does not say which of several it means. */
const inZweifel = (versuch: Teil['versuch']) => versuch && { ...versuch, istGenommen: false };
/** The server may be about to show it. */
const istUngewiss = ({ wert: { versuch } }: Eintrag<Teil>) => !!versuch && Date.now() < versuch.um + BEDENKZEIT;
/** It is on its way at once, and whatever happens it leaves by itself. */
const losgeschickt = {
  weg: 'unterwegs',
  istAbgelehnt: false,
  befehl: { type: op.POST_AUFGABE_NICHT_OK_ERFASSEN },
} as const;
const warten = () => new Promise((resolve) => setTimeout(resolve, 1000));

function nachAufgabe(eintraege: readonly Eintrag[]): ReadonlyMap<string, ReadonlySet<string>> {
  const arten = new Map<string, Set<string>>();
  for (const { formular } of eintraege) {
    const [, art, aufgabeId] = FORMULARE.exec(formular) ?? [];
    if (art) {
      arten.set(aufgabeId, (arten.get(aufgabeId) ?? new Set()).add(art));
    }
  }
  return arten;
}
