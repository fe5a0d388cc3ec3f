/*
 * Shows the head of an incident from a single input and changes nothing itself. An open incident
 * shows its status, a closed one the lock; a closed one keeps its status beside the lock only if
 * that is `OK` or `NICHT_OK`. Place and description are left out when empty, while title and
 * origin are always drawn.
 */
import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { locationOutline, lockClosedOutline } from 'ionicons/icons';
import type { IncidentDetail } from '@lumra-app/clients/incidents';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { herkunft } from '../herkunft';

/** What happened, where, and who has reported it. */
@Component({
  selector: 'app-incident-kopf',
  template: `
    @let incident = this.incident();
    <div class="marken">
      @if (!incident.ist_abgeschlossen || incident.status === 'OK' || incident.status === 'NICHT_OK') {
        <vrek-status-bubble [status]="incident.status" />
      }
      @if (incident.ist_abgeschlossen) {
        <span class="state"
          ><ion-icon aria-hidden="true" [icon]="icons.lockClosedOutline" />{{
            'incidents.abgeschlossen' | translate
          }}</span
        >
      }
    </div>
    <h2>{{ incident.titel }}</h2>
    @if (incident.ort) {
      <span class="ort"><ion-icon aria-hidden="true" [icon]="icons.locationOutline" />{{ incident.ort }}</span>
    }
    @if (incident.beschreibung) {
      <p class="text">{{ incident.beschreibung }}</p>
    }
    <span class="due">{{ herkunft(incident, incident.veranstaltung_titel) }}</span>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      justify-items: start;
      gap: var(--space-s);
      padding: var(--space-s) 4px 4px;
      overflow-wrap: anywhere;
    }
    .marken {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-s);
    }
    .ort {
      display: flex;
      gap: 4px;
      align-items: center;
      font-size: min(1em, 7vw);
      font-weight: 600;
    }
    .ort ion-icon {
      flex: none;
    }
    p {
      margin: 0;
    }
  `,
  imports: [IonIcon, TranslatePipe, VrekStatusBubbleComponent],
})
export class IncidentKopfComponent {
  readonly incident = input.required<IncidentDetail>();

  /**
   * A template reaches only members of its class, so the imported function has to be a field.
   */
  protected readonly herkunft = herkunft;
  /**
   * The icons are handed over as data through `[icon]`, so none has to be registered by name
   * first.
   */
  protected readonly icons = { locationOutline, lockClosedOutline };
}
