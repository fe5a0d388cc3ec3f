import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { calendarOutline, locationOutline, lockClosedOutline, personOutline } from 'ionicons/icons';
import type { IncidentDetail } from '@lumra-app/clients/incidents';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { wann } from 'vrek/wann';

/** What happened, where, and who has reported it. */
@Component({
  selector: 'app-incident-kopf',
  template: `
    @let incident = this.incident();
    <div class="marken">
      <vrek-status-bubble [status]="incident.status" />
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
      <span class="due"><ion-icon aria-hidden="true" [icon]="icons.locationOutline" />{{ incident.ort }}</span>
    }
    @if (incident.veranstaltung_titel) {
      <span class="due"
        ><ion-icon aria-hidden="true" [icon]="icons.calendarOutline" />{{ incident.veranstaltung_titel }}</span
      >
    }
    @if (incident.angelegt_benutzer; as benutzer) {
      <span class="due"
        ><ion-icon aria-hidden="true" [icon]="icons.personOutline" />{{
          benutzer.benutzer_id | displaybenutzer: benutzer
        }}
        · {{ wann(incident.angelegt_zeitpunkt_utc) }}</span
      >
    }
    @if (incident.beschreibung) {
      <p class="text">{{ incident.beschreibung }}</p>
    }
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
    .due ion-icon {
      flex: none;
    }
    p {
      margin: 0;
    }
  `,
  imports: [DisplayBenutzerPipe, IonIcon, TranslatePipe, VrekStatusBubbleComponent],
})
export class IncidentKopfComponent {
  readonly incident = input.required<IncidentDetail>();

  protected readonly wann = wann;
  protected readonly icons = { calendarOutline, locationOutline, lockClosedOutline, personOutline };
}
