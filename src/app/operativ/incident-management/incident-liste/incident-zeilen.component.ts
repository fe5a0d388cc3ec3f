import { Component, computed, inject, input, signal, ViewEncapsulation } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { lockClosedOutline, personOutline } from 'ionicons/icons';
import type { IncidentKopf } from '@lumra-app/clients/incidents';
import { getAktuelleVeranstaltung } from 'app/operativ/app-state/app.state.reducer';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { ScrollAnchorDirective } from 'app/shared/scroll-anchor.directive';
import { SichtbarDirective } from 'app/shared/sichtbar.directive';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { herkunft } from '../herkunft';
import type { IncidentListePage } from './incident-liste.page';
import { IncidentVorschaubildComponent } from './incident-vorschaubild.component';

/** More than a screen full; the next ones are added before the user gets there. */
const PORTION = 20;

/** Incidents as rows: what and where, who sees to it, what was said last; and in grey when and from where it came. */
@Component({
  selector: 'app-incident-zeilen',
  templateUrl: './incident-zeilen.component.html',
  styleUrl: './incident-zeilen.component.scss',
  // The markup of the server's messages stands outside the template.
  encapsulation: ViewEncapsulation.None,
  hostDirectives: [ScrollAnchorDirective],
  imports: [
    DisplayBenutzerPipe,
    IncidentVorschaubildComponent,
    IonIcon,
    SichtbarDirective,
    TranslatePipe,
    VrekStatusBubbleComponent,
  ],
})
export class IncidentZeilenComponent {
  readonly incidents = input.required<readonly IncidentKopf[]>();
  readonly seite = input.required<IncidentListePage>();

  private readonly aktuelle = inject(Store).selectSignal(getAktuelleVeranstaltung);
  protected readonly anzahl = signal(PORTION);
  protected readonly gezeigte = computed(() => this.incidents().slice(0, this.anzahl()));
  protected readonly icons = { lockClosedOutline, personOutline };

  /** Most are of the event that the user works for: only another one is named. */
  protected herkunft(incident: IncidentKopf): string {
    const { veranstaltung_titel: veranstaltung } = incident;
    const nennen = this.seite().selectedVeranstaltungsIds().length !== 1 && veranstaltung !== this.aktuelle()?.titel;
    return herkunft(incident, nennen ? veranstaltung : null);
  }

  protected mehrZeigen(): void {
    this.anzahl.update((anzahl) => anzahl + PORTION);
  }
}
