import { Component, input, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { close, createOutline, send } from 'ionicons/icons';
import type { VerlaufEintrag } from '@lumra-app/clients/incidents';
import { InzwischenComponent } from 'app/shared/formular/inzwischen.component';
import { UngesendeteComponent } from 'app/shared/formular/ungesendete.component';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { SystemMeldungComponent } from 'app/shared/system-meldung/system-meldung.component';
import { wann } from 'vrek/wann';
import type { IncidentDetailPage } from './incident-detail.page';

/** What has been written about an incident, the newest first, and the field to write more. */
@Component({
  selector: 'app-incident-verlauf',
  templateUrl: './incident-verlauf.component.html',
  styleUrl: './incident-verlauf.component.scss',
  imports: [
    DisplayBenutzerPipe,
    InzwischenComponent,
    IonButton,
    IonIcon,
    IonTextarea,
    SystemMeldungComponent,
    TranslatePipe,
    UngesendeteComponent,
  ],
})
export class IncidentVerlaufComponent {
  readonly seite = input.required<IncidentDetailPage>();

  protected readonly wann = wann;
  protected readonly icons = { close, createOutline, send };
  private readonly eingabe = viewChild(IonTextarea);

  /** The field stands above all messages, perhaps far away: the focus brings it back into sight. */
  protected aendern(meldung: VerlaufEintrag): void {
    this.seite().selectMeldung(meldung);
    void this.eingabe()?.setFocus();
  }

  /**
   * The command locks itself with the empty field, and whoever types on means the next message. After a tap the keyboard
   * of a phone closes: it would cover what was sent.
   */
  protected senden({ pointerType }: PointerEvent): void {
    void this.seite().meldungSetzen();
    if (pointerType !== 'touch') {
      void this.eingabe()?.setFocus();
    }
  }
}
