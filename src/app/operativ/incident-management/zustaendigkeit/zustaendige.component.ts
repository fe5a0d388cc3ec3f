/*
 * Shows in up to three rows who takes care of one incident: the body that answers for it, the role
 * it is delegated to and the user working on it. The first name comes from zustaendigeStelle, fed
 * by the incident input and the tenant's text in the store, so a change to either recomputes it.
 * Projected content sits in the last row and vanishes with it, once the incident is closed and has
 * no current user.
 */
import { Component, computed, inject, input } from '@angular/core';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import type { IncidentDetail } from '@lumra-app/clients/incidents';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { zustaendigeStelle } from './verantwortung';
import { getZentraleText } from './zentrale-text';

/** Who takes care of an incident, to read. What can be done about that goes inside, beside the name. */
@Component({
  selector: 'app-zustaendige',
  template: `
    @if (stelle(); as stelle) {
      <div class="row">
        <div class="grow">
          <span>{{ 'incident.verantwortlich' | translate }}</span>
          <b>{{ stelle }}</b>
        </div>
      </div>
    }
    @if (incident().delegation_rolle; as rolle) {
      <div class="row">
        <div class="grow">
          <span>{{ 'incident.delegiert' | translate }}</span>
          <b>{{ rolle.titel }}</b>
        </div>
      </div>
    }
    @if (incident().aktueller_benutzer || !incident().ist_abgeschlossen) {
      <div class="row bearbeiter">
        <div class="grow">
          <span>{{ 'incident.inArbeitBei' | translate }}</span>
          <b>{{
            (incident().aktueller_benutzer?.benutzer_id | displaybenutzer: incident().aktueller_benutzer) ||
              ('incident.niemand' | translate)
          }}</b>
        </div>
        <ng-content />
      </div>
    }
  `,
  // In large type the command moves below the name.
  styles: `
    .bearbeiter {
      flex-wrap: wrap;
    }
    .bearbeiter .grow {
      flex-basis: 6rem;
    }
  `,
  imports: [DisplayBenutzerPipe, TranslatePipe],
})
export class ZustaendigeComponent {
  readonly incident = input.required<IncidentDetail>();

  private readonly zentraleText = inject(Store).selectSignal(getZentraleText);
  /**
   * Undefined when no department of the incident matches its funktionsbereich id, and the template
   * then leaves out the first row.
   */
  protected readonly stelle = computed(() => zustaendigeStelle(this.incident(), this.zentraleText()));
}
