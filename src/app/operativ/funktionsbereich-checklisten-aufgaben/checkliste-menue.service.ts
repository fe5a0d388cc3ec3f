/*
 * Opens a menu for a checklist, with a release command per phase that still allows one and a
 * command for the report. The choice leads either to a prompt for the reason, from whose text the
 * release action is built, or to the document viewer with a PDF.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { documentTextOutline, lockOpenOutline } from 'ionicons/icons';
import * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';

/** The rarer commands for a checklist. */
@Injectable({ providedIn: 'root' })
export class ChecklisteMenue {
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly freigabePrompt = inject(FreigabePrompt);
  private readonly texte = inject(TranslateService);

  /** Offers the release for the phases in which something is left to release. */
  oeffnen({ checkliste, phasen }: op.PhasenChecklistenAufgaben): Promise<void> {
    // A phase is offered if it is not done and holds at least one task that the user may edit. A
    // missing benutzer_darf_bearbeiten counts as permission, only an explicit false forbids; a
    // phase without tasks drops out.
    const offenePhasen = phasen.filter(
      ({ checkliste_status, aufgaben }) =>
        !istErledigt(checkliste_status?.status) && aufgaben.some((each) => each.benutzer_darf_bearbeiten !== false),
    );
    // The report stands last and does not depend on the phases, so the menu has a command even
    // when nothing can be released.
    return this.befehleMenue.oeffnen(
      [
        ...offenePhasen.map(({ phase }) => ({
          text: this.texte.instant('funktionsbereichChecklistenAufgaben.freigeben', phase),
          icon: lockOpenOutline,
          // Each command carries its own phase, so a release concerns that phase alone and not the
          // whole checklist.
          ausfuehren: () => this.checklisteFreigeben(checkliste, phase),
        })),
        {
          text: this.texte.instant('funktionsbereichChecklistenAufgaben.pruefbericht'),
          icon: documentTextOutline,
          ausfuehren: () => this.checklisteBerichtOeffnen(checkliste),
        },
      ],
      checkliste.titel,
    );
  }

  /**
   * The action is built in a callback, because the reason is known only after the prompt. The time
   * is taken there as well and thus does not date from the opening of the menu. The title goes
   * beside the request, not in it.
   */
  async checklisteFreigeben(checkliste: op.Checkliste, { phase_id }: op.Phase): Promise<void> {
    const { checkliste_id, veranstaltung_id, funktionsbereich_id, titel } = checkliste;
    await this.freigabePrompt.freigeben(
      'Checkliste freigeben',
      'Bitte nenne den Grund für die Freigabe der Checkliste ',
      titel,
      { checkliste_id },
      (freigabe_text) =>
        new op.PostChecklisteFreigebenAction(
          {
            checkliste_id,
            veranstaltung_id,
            freigabe_text,
            funktionsbereich_id,
            zeitpunkt_utc: new Date().toISOString(),
            phase_id,
          },
          { titel },
        ),
    );
  }

  /**
   * The three ids make up the request path; the title serves only for the file name and the
   * loading message.
   */
  checklisteBerichtOeffnen(checkliste: op.Checkliste): Promise<void> {
    const { checkliste_id, veranstaltung_id, funktionsbereich_id, titel } = checkliste;
    return this.documents.open(
      apiPath`/api/query/veranstaltungen/${veranstaltung_id}/pruefbericht/funktionsbereiche/${funktionsbereich_id}/checklisten/${checkliste_id}`,
      `Pruefbericht_Checkliste_${titel}.pdf`,
      `Prüfbericht für Checkliste ${titel} wird geladen`,
    );
  }
}
