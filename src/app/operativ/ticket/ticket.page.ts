/*
 * Lets the user write a trouble ticket with photos to a recipient of the tenant, and sends it. The
 * form state in eingabe is the centre: the template and the photos fill it, and it builds the
 * command from its values when it is sent. A tap on send first checks recipient and text here,
 * then hands over to eingabe, whose schliessen leads back to the list of tickets.
 */
import { Component, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { GetMandantClientConfigAction } from '@lumra-app/clients/api';
import * as op from '@lumra-app/clients/kommunikation';
import { getPageState as getMandantState, getTroubleTicketMandantOptions } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { aufDerSeite } from 'app/shared/auf-der-seite';
import { AuswahlDirective } from 'app/shared/auswahl.directive';
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { FormularFotos } from 'app/shared/bilder/formular-fotos';
import { Eingabe } from 'app/shared/formular/eingabe';
import { TextFotoFormularComponent } from 'app/shared/formular/text-foto-formular.component';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';

@Component({
  selector: 'app-ticket',
  templateUrl: './ticket.page.html',
  imports: [AuswahlDirective, IonSelect, IonSelectOption, ListFaceComponent, TextFotoFormularComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export class TicketPage extends FotoSeite {
  private readonly store = inject(Store);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly istAufDerSeite = aufDerSeite();

  readonly troubleTicketMandantOptions = this.store.selectSignal(getTroubleTicketMandantOptions);
  readonly mandant = this.store.selectSignal(getMandantState);
  readonly empfaengerInterfaceOptions = { header: 'Empfänger' };
  /**
   * The functions given here run later, so the title and the tenant's options are those of the
   * moment of sending. The assertions that options and recipient exist rest on the check in
   * troubleTicketSenden, which comes before eingabe.senden.
   */
  readonly eingabe = new Eingabe(
    () => 'ticket',
    { empfaenger: '', beschreibung: '', bild_ids: [] as string[] },
    {
      titel: () => this.translate.instant('ticket.titel'),
      senden: ({ wert: { empfaenger, beschreibung: text, bild_ids }, id, titel, um }) =>
        new op.PostTroubleTicketSendenAction(
          {
            betreff: this.troubleTicketMandantOptions()!.betreff,
            empfaenger: this.empfaengerOf(empfaenger)!,
            image_upload_ids: bild_ids,
            text,
            troubleticket_id: id,
            zeitpunkt_utc: new Date(um).toISOString(),
          },
          { titel },
        ),
      // Whether the user is still here is asked when the 500 ms are over, not when they begin, so
      // that leaving in between does not cause a second navigation.
      schliessen: () =>
        setTimeout(() => this.istAufDerSeite() && void this.navController.navigateBack('/tickets'), 500),
    },
  );
  /**
   * Must stand below eingabe, since fields are initialised in order and this one takes it over.
   */
  readonly bilder = new FormularFotos('troubletickets', this.eingabe);

  /**
   * Tied to entering the view and not to the constructor, because Ionic can keep a page alive and
   * enter it again. The counterpart is viewWillLeavePage.
   */
  viewWillEnterPage(): void {
    this.bilder.beginnen();
  }

  viewWillLeavePage(): void {
    this.bilder.beenden();
  }

  /**
   * The recipients are part of the tenant's client config, so loading them again means loading
   * that.
   */
  empfaengerErneutLaden(): void {
    this.store.dispatch(new GetMandantClientConfigAction());
  }

  async troubleTicketSenden(): Promise<void> {
    const { empfaenger: name, beschreibung: text } = this.eingabe.wert();
    // A known name without a text asks for the message. If the name is missing too, or fits no
    // single recipient, the recipient is asked for first.
    if (!text || !this.empfaengerOf(name)) {
      return this.notifications.showAlertWarnung(
        'Fehlende Angaben',
        null,
        name && !text ? 'Bitte eine Nachricht angeben.' : 'Bitte einen Empfänger auswählen.',
      );
    }
    if (await this.eingabe.senden()) {
      void this.notifications.showMessageWithOk('Trouble Ticket versendet.');
    }
  }

  /** Null unless the tenant has exactly one of that name. */
  private empfaengerOf(name: string) {
    // With Technik, IT and IT, the name Technik finds its one recipient, while IT finds two and
    // gives null. As long as no options are loaded the list is empty, which gives null as well.
    const empfaenger = this.troubleTicketMandantOptions()?.recipients?.filter((each) => each.name === name) ?? [];
    return empfaenger.length === 1 ? empfaenger[0].empfaenger : null;
  }
}
