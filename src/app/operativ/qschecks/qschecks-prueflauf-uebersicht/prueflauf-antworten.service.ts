import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { Actions, ofType } from '@ngrx/effects';
import { TranslateService } from '@ngx-translate/core';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/qschecks';
import { NotificationService } from '@lumra-app/providers';
import { type Betreff, CommandService } from 'app/shared/formular/command.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { type Eintrag, istWeg } from 'app/shared/formular/eintrag';
import { ZEIGEFRIST } from 'app/shared/zeigefrist';
import { adresseDerWahl } from '../wahl-der-adresse';
import { PRUEFLAUF_GELOESCHT, type PrueflaufGeloeschtAction } from './qschecks-prueflauf-uebersicht.actions.ui';

/** What was answered to one check item since the app was opened. */
interface Verlauf {
  gegeben: number;
  /** The commands that were sent beside each other, and how many of them are still open. */
  zugleich: number;
  offen: number;
  /** When the last outcome came. */
  beendet: number;
  /** Sends the answer given last again, if the server has taken it. */
  nochmal?: () => Promise<void>;
}

const formularOf = (prueflaufId: string, aufgabeId = '') => `qschecksAntwort::${prueflaufId}::${aufgabeId}`;

/** The id of the words that say that an answer has not arrived. */
export const verlorenId = (aufgabeId: string) => `verloren::${aufgabeId}`;

/** The answers of check runs on their way to the server. One that has not arrived waits until it is given again. */
@Injectable({ providedIn: 'root' })
export class PrueflaufAntworten {
  private readonly eintraege = inject(Eintraege);
  private readonly commands = inject(CommandService);
  private readonly router = inject(Router);
  private readonly verlaeufe = new Map<string, Verlauf>();

  constructor() {
    const actions$ = inject(Actions);
    actions$.pipe(ofType(APP_RESET_ACTION)).subscribe(() => this.verlaeufe.clear());
    const [notifications, translate] = [inject(NotificationService), inject(TranslateService)];
    actions$.pipe(ofType<PrueflaufGeloeschtAction>(PRUEFLAUF_GELOESCHT)).subscribe(({ prueflaufId }) => {
      for (const eintrag of this.eintraege.mitPraefix(formularOf(prueflaufId))) {
        this.eintraege.verwerfen(eintrag.id);
        // The user may have left the run, and nobody else has ever seen this answer.
        if (!istWeg(eintrag)) {
          void notifications.showError(translate.instant('qschecksPrueflauf.geloescht'), eintrag.titel);
        }
      }
    });
  }

  /** The answers that have not arrived, by the check items of the run. */
  fehlende(prueflaufId: string): Record<string, string | undefined> {
    const anfang = formularOf(prueflaufId);
    return Object.fromEntries(
      this.eintraege
        .mitPraefix<op.PrueflaufAntwort>(anfang)
        .filter((eintrag) => !istWeg(eintrag))
        .map(({ formular, wert }) => [formular.slice(anfang.length), wert.antwort_id]),
    );
  }

  /**
   * Nobody knows yet what became of an answer of the run: it was lost, or has been taken while the hub, which tells of a
   * refusal, did not listen.
   */
  istUngewiss(prueflaufId: string): boolean {
    const eintraege = this.eintraege.mitPraefix(formularOf(prueflaufId));
    return eintraege.some(({ lage }) => ['ungewiss', 'unterbrochen', 'verloren'].includes(lage));
  }

  async geben(request: op.PrueflaufAufgabeAntwortRequest, titel: string): Promise<void> {
    const formular = formularOf(request.prueflauf_id, request.pruefaufgabe_id);
    const verlauf = this.verlaeufe.get(formular) ?? { gegeben: 0, zugleich: 0, offen: 0, beendet: 0 };
    this.verlaeufe.set(formular, verlauf);
    this.antwortenAuf(formular).forEach(({ id }) => this.eintraege.verwerfen(id));
    const antwort: op.PrueflaufAntwort = { antwort_id: request.antwort_id };
    // The address of the run itself could begin another one.
    const seite = adresseDerWahl(this.router, request.veranstaltung_id);
    const eintrag = this.eintraege.abschicken(
      this.eintraege.setzen({ formular, wert: antwort, anfang: antwort, titel, seite }),
    );

    const nummer = ++verlauf.gegeben;
    verlauf.zugleich = verlauf.offen ? verlauf.zugleich + 1 : 1;
    verlauf.offen++;
    verlauf.nochmal = undefined;
    const betreff: Betreff = { titel, gesagtIn: verlorenId(request.pruefaufgabe_id) };
    const gesendet = this.commands.ausgang(new op.PostAufgabePruefenAction(request, betreff));
    void this.eintraege.verfolgen(eintrag, gesendet);
    const ausgang = await gesendet;
    verlauf.offen--;
    verlauf.beendet = Date.now();
    if (ausgang === 'angenommen' && nummer === verlauf.gegeben) {
      const jetzt = { ...request, zeitpunkt_utc: new Date().toISOString() };
      verlauf.nochmal = () => this.geben(jetzt, titel);
    }
    // They can have reached the server in any order, and it has to keep the one given last.
    if (!verlauf.offen && verlauf.zugleich > 1 && this.verlaeufe.get(formular) === verlauf) {
      await verlauf.nochmal?.();
    }
  }

  /** What the server shows has arrived. Where somebody else has answered meanwhile, both stay: the next tap decides. */
  gezeigt({ prueflauf_id, checklisten }: op.PrueflaufDetail, gefragtUm: string): void {
    for (const { pruefaufgabe_id, antwort_id } of checklisten?.flatMap(({ aufgaben }) => aufgaben ?? []) ?? []) {
      const formular = formularOf(prueflauf_id, pruefaufgabe_id);
      const { offen = 0, beendet = 0 } = this.verlaeufe.get(formular) ?? {};
      for (const eintrag of offen ? [] : this.antwortenAuf(formular)) {
        // The user may have given the same before, and another one since.
        const istNeu = Date.parse(gefragtUm) > beendet + (istWeg(eintrag) ? 0 : ZEIGEFRIST);
        if (istNeu && eintrag.wert.antwort_id === antwort_id) {
          this.eintraege.verwerfen(eintrag.id);
        } else if (istNeu && !istWeg(eintrag)) {
          // Whoever went on asking could begin the run anew when the office deletes it.
          this.eintraege.aendern(eintrag, { lage: 'abgelehnt' });
        }
      }
    }
  }

  private antwortenAuf(formular: string): Eintrag<op.PrueflaufAntwort>[] {
    return [
      this.eintraege.offener<op.PrueflaufAntwort>(formular),
      this.eintraege.gesendeter<op.PrueflaufAntwort>(formular),
    ].filter((each) => each !== undefined);
  }
}
