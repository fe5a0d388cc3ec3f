import { Component, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { GetMandantClientConfigAction } from '@lumra-app/clients/api';
import * as op from '@lumra-app/clients/kommunikation';
import { getPageState as getMandantState, getTroubleTicketMandantOptions } from '@lumra-app/mandant/reducer';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { BilderListe } from 'app/shared/bilder/bilder-liste';
import { FotoService } from 'app/shared/bilder/foto.service';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { nachErfolg } from 'app/shared/formular/nach-erfolg';
import { TextFotoFormularComponent } from 'app/shared/formular/text-foto-formular.component';
import type { AnzeigeBild } from 'vrek/components/bild-vorschau';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { getUiZeigeTicketSendefehler, getUiZeigeTicketSenden } from './ticket.reducer';

const ORDNER = 'troubletickets';

@Component({
  selector: 'app-ticket',
  templateUrl: './ticket.page.html',
  imports: [IonSelect, IonSelectOption, ListFaceComponent, TextFotoFormularComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export class TicketPage {
  private readonly store = inject(Store);
  private readonly commands = inject(CommandService);
  private readonly fotos = inject(FotoService);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly uuids = inject(UuidService);

  readonly troubleTicketMandantOptions = this.store.selectSignal(getTroubleTicketMandantOptions);
  readonly mandant = this.store.selectSignal(getMandantState);
  readonly wirdGesendet = this.store.selectSignal(getUiZeigeTicketSenden);
  readonly sendefehler = this.store.selectSignal(getUiZeigeTicketSendefehler);
  readonly empfaengerInterfaceOptions = { header: 'Empfänger' };
  readonly eingabe = new Eingabe(() => `ticket::${this.mandant().mandant?.mandant_id}`, {
    empfaenger: '',
    beschreibung: '',
    /** Stays with every attempt: one whose answer was lost must not make a second ticket. */
    troubleticket_id: '',
  });
  readonly bilder = new BilderListe();
  private istSichtbar = false;

  constructor() {
    nachErfolg<op.PostTroubleTicketSendenErfolgreichAction>(
      op.POST_TROUBLE_TICKET_SENDEN_ERFOLGREICH,
      ({ troubleTicketSendenRequest: { text } }) => {
        if (!this.eingabe.wirdGesendet() && text === this.eingabe.wert().beschreibung) {
          this.leeren();
        }
      },
    );
  }

  viewWillEnterPage(): void {
    this.istSichtbar = true;
    this.eingabe.beginnen();
    void this.fotos.fotoNachNeustart(ORDNER).then((bild) => this.bildHinzufuegen(bild));
  }

  viewWillLeavePage(): void {
    this.istSichtbar = false;
  }

  empfaengerErneutLaden(): void {
    this.store.dispatch(new GetMandantClientConfigAction(this.mandant().mandant?.mandant_id));
  }

  setzen(feld: Partial<ReturnType<typeof this.eingabe.wert>>): void {
    this.eingabe.setzen({ ...this.eingabe.wert(), ...feld });
  }

  async fotoErstellen(): Promise<void> {
    this.bildHinzufuegen(await this.fotos.fotoErstellen(ORDNER));
  }

  async fotoAuswaehlen(): Promise<void> {
    this.bildHinzufuegen(await this.fotos.fotoAuswaehlen(ORDNER));
  }

  async troubleTicketSenden(): Promise<void> {
    const optionen = this.troubleTicketMandantOptions();
    const { empfaenger: name, beschreibung: text } = this.eingabe.wert();
    const empfaenger = optionen?.recipients?.filter((each) => each.name === name) ?? [];
    if (!optionen || !text || empfaenger.length !== 1) {
      return this.notifications.showAlertWarnung(
        'Fehlende Angaben',
        null,
        name && !text ? 'Bitte eine Nachricht angeben.' : 'Bitte einen Empfänger auswählen.',
      );
    }
    const troubleticket_id = this.eingabe.wert().troubleticket_id || this.uuids.generateUUID();
    this.setzen({ troubleticket_id });
    const ticket = {
      betreff: optionen.betreff,
      empfaenger: empfaenger[0].empfaenger,
      text,
      troubleticket_id,
      zeitpunkt_utc: new Date().toISOString(),
    };
    const betreff = { titel: this.translate.instant('ticket.titel') };
    const senden = async () => {
      const image_upload_ids = await this.fotos.hochladen(this.bilder.bildIds);
      return (
        !!image_upload_ids &&
        this.commands.send(new op.PostTroubleTicketSendenAction({ ...ticket, image_upload_ids }, betreff))
      );
    };
    if (await this.eingabe.senden(senden)) {
      this.leeren();
      void this.notifications.showMessageWithOk('Trouble Ticket versendet.');
      setTimeout(() => this.istSichtbar && void this.navController.navigateBack('/tickets'), 500);
    }
  }

  private leeren(): void {
    this.eingabe.leeren();
    this.bilder.bildIds.forEach((bildId) => this.bilder.entfernen(bildId));
  }

  private bildHinzufuegen(bild: AnzeigeBild | null): void {
    if (bild) {
      this.bilder.hinzufuegen(bild);
    }
  }
}
