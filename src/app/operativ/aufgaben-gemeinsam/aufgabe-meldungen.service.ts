import { computed, inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { TranslateService } from '@ngx-translate/core';
import { catchError, firstValueFrom, of } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { CommandService, type Lage } from 'app/shared/formular/command.service';
import { Eintraege, type Eintrag, gleich } from 'app/shared/formular/eintraege.service';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { AufgabeIds, aufgabeUrl, meldung } from './aufgabe-ids';
import { istErledigt } from './ist-erledigt';

/** What a report rests on: how the task stood when the user made it. */
interface NichtOk {
  aufgabe: AufgabeIds & { titel: string };
  stand: Stand;
}

type Stand = Pick<op.Aufgabe, 'status' | 'bearbeitet_zeitpunkt_utc'>;

/** The forms that hold the words for a task. */
export type AufgabeFormular = 'fehlerbeschreibung' | 'aufgabebemerkung';

/** So long a text or a photo counts as the user's word of this very moment. */
const FRISCH = 60_000;

const NICHT_OK = 'nichtOk::';
export const formularOf = (formular: AufgabeFormular, aufgabeId?: string) => `${formular}::${aufgabeId}`;
const standOf = ({ status, bearbeitet_zeitpunkt_utc }: op.Aufgabe): Stand => ({ status, bearbeitet_zeitpunkt_utc });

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
  private readonly translate = inject(TranslateService);

  /** What is being found out or reported about a task: the next one about it waits for that. */
  private readonly laufende = new Map<string, Promise<unknown>>();
  /** How a task stood before the server took our report. While it still shows that, it is only late. */
  private readonly gemeldete = new Map<string, Stand>();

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
      ({ fehlerbeschreibungHinzufuegenRequest: teil }: op.PostFehlerbeschreibungHinzufuegenAction) =>
        this.vorFehler(teil, ({ fehler }) => fehler?.beschreibung === teil.fehlerbeschreibung),
    );
    this.commands.bedingen(
      op.POST_FEHLERBILD_HINZUFUEGEN,
      ({ aufgabeBildRequest: teil }: op.PostFehlerbildHinzufuegenAction) =>
        this.vorFehler(teil, ({ fehler }) => !!fehler?.fehler_bilder_ids?.includes(teil.bild_id)),
    );
    // The photo of a remark that did not get through would stand alone at an open task.
    this.commands.bedingen(
      op.POST_AUFGABE_BILD_HINZUFUEGEN,
      async ({ aufgabeBildRequest: { aufgabe_id } }: op.PostAufgabeBildHinzufuegenAction) =>
        this.eintraege.offener(formularOf('aufgabebemerkung', aufgabe_id))?.versuch === undefined ? 'frei' : 'wartet',
    );

    inject(NeuerVersuch).anlass$.subscribe(() => {
      for (const { wert, weg, istAbgelehnt } of this.eintraege.mitAnfang<NichtOk>(NICHT_OK)) {
        if (!weg && !istAbgelehnt) {
          void this.nacheinander(wert.aufgabe.aufgabe_id, () => this.nachmelden(wert.aufgabe.aufgabe_id, false));
        }
      }
    });

    const actions$ = inject(Actions);
    actions$.pipe(ofType(APP_RESET_ACTION)).subscribe(() => this.gemeldete.clear());
    actions$
      .pipe(
        ofType<
          | op.PostAufgabeOkErfassenErfolgreichAction
          | op.PostAufgabeBemerkungErfassenErfolgreichAction
          | op.PostAufgabeFreigebenErfolgreichAction
        >(
          op.POST_AUFGABE_OK_ERFASSEN_ERFOLGREICH,
          op.POST_AUFGABE_BEMERKUNG_ERFASSEN_ERFOLGREICH,
          op.POST_AUFGABE_FREIGEBEN_ERFOLGREICH,
        ),
      )
      .subscribe((action) => this.fehlerVerwerfen(aufgabeIdOf(action)!));
  }

  /** The user says that a task is not OK. That is on the device from here on, and at the server as soon as it can be. */
  nichtOk(aufgabe: op.Aufgabe): Promise<boolean> {
    const eintrag = this.merken(aufgabe);
    return this.nacheinander(aufgabe.aufgabe_id, () => this.senden(eintrag));
  }

  /** Somebody else has reported the task since: the user decides whose word counts. */
  istUeberholt(aufgabe: op.Aufgabe): boolean {
    const stand = this.eintraege.offener<NichtOk>(NICHT_OK + aufgabe.aufgabe_id)?.wert.stand;
    return istErledigt(aufgabe.status) && !gleich(standOf(aufgabe), stand);
  }

  /** The report on which the words and photos of a fault wait. */
  istNichtOkOffen(aufgabeId: string): boolean {
    return !!this.eintraege.offener(NICHT_OK + aufgabeId);
  }

  /** The user gives up what is not sent of a fault, or has reported the task otherwise: it must not open it again. */
  fehlerVerwerfen(aufgabeId: string): void {
    const formulare = [NICHT_OK + aufgabeId, formularOf('fehlerbeschreibung', aufgabeId)];
    this.eintraege
      .ungesendete()
      .filter(({ formular }) => formulare.includes(formular))
      .forEach(({ id }) => this.eintraege.verwerfen(id));
    this.fotos.verwerfen(
      this.fotos
        .wartende()
        .filter(({ befehl }) => befehl?.type === op.POST_FEHLERBILD_HINZUFUEGEN && aufgabeIdOf(befehl) === aufgabeId)
        .map(({ bildId }) => bildId),
    );
  }

  private merken(aufgabe: op.Aufgabe): Eintrag<NichtOk> {
    const { funktionsbereich_id, checkliste_id, aufgabe_id, veranstaltung_id, titel } = aufgabe;
    const ids = { funktionsbereich_id, checkliste_id, aufgabe_id, veranstaltung_id };
    const wert = { aufgabe: { ...ids, titel }, stand: standOf(aufgabe) };
    return this.eintraege.setzen<NichtOk>({
      formular: NICHT_OK + aufgabe_id,
      wert,
      anfang: wert,
      titel: [this.translate.instant('fehlerbeschreibung.titel'), titel].join(': '),
      seite: `${aufgabeUrl(aufgabe)}/fehler`,
    });
  }

  private async senden(eintrag: Eintrag<NichtOk>): Promise<boolean> {
    const { aufgabe, stand } = eintrag.wert;
    const gesendeter = this.eintraege.abschicken(eintrag);
    const betreff = { titel: aufgabe.titel, wartet: true };
    const ausgang = await this.commands.ausgang(new op.PostAufgabeNichtOkErfassenAction(meldung(aufgabe), betreff));
    if (ausgang === 'angenommen') {
      this.gemeldete.set(aufgabe.aufgabe_id, stand);
    }
    // Not awaited: a refusal that comes later brings it back, and the next part reports it again.
    void this.eintraege.beantworten(gesendeter, ausgang === 'angenommen', ausgang === 'abgelehnt');
    return ausgang === 'angenommen';
  }

  /** Reports what was left over, unless it is known by now or overtaken. Tells whether nothing is left. */
  private async nachmelden(aufgabeId: string, istFrisch: boolean): Promise<boolean> {
    const eintrag = this.eintraege.offener<NichtOk>(NICHT_OK + aufgabeId);
    if (!eintrag) {
      return true;
    }
    if (eintrag.istAbgelehnt && !istFrisch) {
      return false; // what the server does not want is not sent again and again
    }
    const aufgabe = (await this.frage(aufgabeId))?.aufgabe;
    if (aufgabe?.status === 'NICHT_OK') {
      this.eintraege.angekommen(eintrag);
      return true;
    }
    return !!aufgabe && !this.istUeberholt(aufgabe) && this.senden(eintrag);
  }

  private vorFehler(teil: op.AufgabeRequest, istDa: (detail: op.AufgabeDetail) => boolean): Promise<Lage> {
    const aufgabeId = teil.aufgabe_id;
    return this.nacheinander(aufgabeId, async () => {
      const istFrisch = Date.now() - Date.parse(teil.zeitpunkt_utc) < FRISCH;
      if (!(await this.nachmelden(aufgabeId, istFrisch))) {
        return 'wartet';
      }
      const detail = await this.frage(aufgabeId);
      if (!detail?.aufgabe) {
        return 'wartet';
      }
      const { aufgabe } = detail;
      if (aufgabe.status === 'NICHT_OK') {
        return istDa(detail) ? 'schonDa' : 'frei';
      }
      if (gleich(standOf(aufgabe), this.gemeldete.get(aufgabeId))) {
        return 'frei';
      }
      // Somebody has set it right, or seems to have: what the user says now counts, what they said long ago does not.
      return (istFrisch || !istErledigt(aufgabe.status)) && (await this.senden(this.merken(aufgabe)))
        ? 'frei'
        : 'wartet';
    });
  }

  private frage(aufgabeId: string): Promise<op.AufgabeDetail | null> {
    return firstValueFrom(this.aufgaben.getAufgabeDetail(aufgabeId).pipe(catchError(() => of(null))));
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

/** Each command about a task has one body, and names the task there. */
const aufgabeIdOf = (befehl: object = {}): string | undefined =>
  Object.values(befehl).find((wert) => wert?.aufgabe_id)?.aufgabe_id;
