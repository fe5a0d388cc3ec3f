/*
 * Opens the menus for a phase and for a function area and carries out what is chosen there.
 * Releasing the event and ending a phase go through a yes-or-no question, releasing a function
 * area through a prompt for the reason, and only then is an action dispatched to the store. The
 * report is opened as a document without any question. The commands to the store take their event
 * from the last current one, not from the menu entry, and do nothing while there has been none.
 */
import { inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { documentTextOutline, flagOutline, lockOpenOutline } from 'ionicons/icons';
import { filter } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';

/** The rarer commands for a phase of the event and for a function area. */
@Injectable({ providedIn: 'root' })
export class FunktionsbereicheMenue {
  private readonly store = inject(Store);
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly freigabePrompt = inject(FreigabePrompt);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly texte = inject(TranslateService);

  /** The last event that was current: the commands still count for it when it has just left the list. */
  private readonly veranstaltung = toSignal(
    this.store.select(getAktuelleVeranstaltung).pipe(filter((veranstaltung) => veranstaltung !== null)),
  );

  /**
   * Both commands are offered whatever the state of the phase; the question that follows is the
   * only barrier. A phase without a title gives a menu without a heading.
   */
  phaseMenueOeffnen(phase: op.Phase): Promise<void> {
    return this.befehleMenue.oeffnen(
      [
        {
          text: this.texte.instant('funktionsbereicheChecklisten.veranstaltungFreigeben'),
          icon: lockOpenOutline,
          ausfuehren: () => this.veranstaltungFreigeben(phase),
        },
        {
          text: this.texte.instant('funktionsbereicheChecklisten.phaseBeenden'),
          icon: flagOutline,
          ausfuehren: () => this.veranstaltungPhaseBeenden(phase),
        },
      ],
      phase.titel ?? undefined,
    );
  }

  /** Offers the release only where something is left to release. */
  funktionsbereichMenueOeffnen(
    { veranstaltung_status, phase }: op.PhasenVeranstaltungFunktionsbereiche,
    { funktionsbereich, funktionsbereich_status: { status } }: op.PhaseFunktionsbereichChecklisten,
  ): Promise<void> {
    const freigeben = {
      text: this.texte.instant('funktionsbereicheChecklisten.funktionsbereichFreigeben'),
      icon: lockOpenOutline,
      // Area and phase are bound when the menu is built, so the command concerns the entry for
      // which it was opened.
      ausfuehren: () => this.funktionsbereichFreigeben(funktionsbereich, phase),
    };
    // Either reason is enough to leave out the release. With an event that has ended only the
    // report remains, even if the area is still open; without an event status the state of the
    // area alone decides.
    const nichtsFreizugeben = veranstaltung_status?.ist_beendet || istErledigt(status);
    return this.befehleMenue.oeffnen(
      [
        ...(nichtsFreizugeben ? [] : [freigeben]),
        {
          text: this.texte.instant('funktionsbereicheChecklisten.pruefbericht'),
          icon: documentTextOutline,
          ausfuehren: () => this.funktionsbereichBerichtOeffnen(funktionsbereich),
        },
      ],
      funktionsbereich.titel,
    );
  }

  async veranstaltungFreigeben(phase: op.Phase): Promise<void> {
    // Null means that the user declined or that no event was current; in both cases nothing is
    // dispatched.
    const veranstaltung_id = await this.bestaetigt('Veranstaltung freigeben', ' freigegeben werden?', phase);
    if (veranstaltung_id) {
      // The time is taken after the question was answered, so it marks the confirmation and not
      // the opening of the menu. toISOString gives it in UTC, as the field name demands.
      const kopf = { veranstaltung_id, zeitpunkt_utc: new Date().toISOString(), phase_id: phase.phase_id };
      this.store.dispatch(new op.PostVeranstaltungFreigebenAction(kopf, { titel: phase.titel }));
    }
  }

  async veranstaltungPhaseBeenden(phase: op.Phase): Promise<void> {
    // Same course as the release: the question first, then the time, then the action for exactly
    // this phase.
    const veranstaltung_id = await this.bestaetigt('Veranstaltung beenden', ' beendet werden?', phase);
    if (veranstaltung_id) {
      const kopf = { veranstaltung_id, zeitpunkt_utc: new Date().toISOString(), phase_id: phase.phase_id };
      this.store.dispatch(new op.PostVeranstaltungPhaseBeendenAction(kopf, { titel: phase.titel }));
    }
  }

  async funktionsbereichFreigeben(
    { funktionsbereich_id, titel }: op.Funktionsbereich,
    { phase_id }: op.Phase,
  ): Promise<void> {
    // Read before the prompt opens. If another event becomes current while the reason is being
    // typed, the release still goes to the event for which it was begun.
    const veranstaltung_id = this.veranstaltung()?.veranstaltung_id;
    if (!veranstaltung_id) {
      return;
    }
    // The prompt is given a function that builds the action, because the reason is known only
    // after it has been entered. The time is also taken only when that function runs.
    await this.freigabePrompt.freigeben(
      'Funktionsbereich freigeben',
      'Bitte nenne den Grund für die Freigabe des Funktionsbereichs ',
      titel,
      { funktionsbereich_id },
      (freigabe_text) =>
        new op.PostFunktionsbereichFreigebenAction(
          { veranstaltung_id, freigabe_text, funktionsbereich_id, zeitpunkt_utc: new Date().toISOString(), phase_id },
          { titel },
        ),
    );
  }

  /** The report belongs to the event of the function area, whichever event is current by now. */
  funktionsbereichBerichtOeffnen({ veranstaltung_id, funktionsbereich_id, titel }: op.Funktionsbereich): Promise<void> {
    return this.documents.open(
      apiPath`/api/query/veranstaltungen/${veranstaltung_id}/pruefbericht/funktionsbereiche/${funktionsbereich_id}`,
      `Pruefbericht_Funktionsbereich_${titel}.pdf`,
      `Prüfbericht für Funktionsbereich ${titel} wird geladen`,
    );
  }

  /** Asks whether the current event is meant, and in which phase; gives its id if so. */
  private async bestaetigt(header: string, frage: string, { titel }: op.Phase): Promise<string | null> {
    // Read once, so the id returned belongs to the event named in the question, even if the
    // current one changes before the answer.
    const veranstaltung = this.veranstaltung();
    if (!veranstaltung) {
      return null;
    }
    // For the event "Sommerfest", the phase "Aufbau" and the ending " beendet werden?" the pieces
    // are "Soll die Veranstaltung ", "Sommerfest", the ending with two line breaks, and "Aufbau".
    // A phase without a title adds an empty last piece.
    const text = ['Soll die Veranstaltung ', veranstaltung.titel, `${frage}\n\n`, titel ?? ''];
    const ja = await this.rueckfrage.bestaetigt(header, ...text);
    return ja ? veranstaltung.veranstaltung_id : null;
  }
}
