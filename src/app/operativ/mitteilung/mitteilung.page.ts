/*
 * Lets the user write a message for one event, by hand or from a template, choose its recipients
 * and send it. Everything entered lives in eingabe: the templates and the group choices write into
 * it, mitteilungSenden checks it and hands over to its senden. The callbacks given to eingabe
 * build the request, recognise a message that has already arrived and lead back to the list.
 * Loading, sending and the way back all depend on the event id, which stays fixed once it is
 * known.
 */
import { Component, computed, inject, linkedSignal, viewChild } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { createOutline, documentTextOutline } from 'ionicons/icons';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { fuellePlatzhalter } from 'app/shared/platzhalter';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import {
  getAktuelleVeranstaltungZuletztGewaehlt,
  getVeranstaltungBerechtigung,
  getVeranstaltungDeckblatt,
  getVeranstaltungDeckblattFehler,
  getVeranstaltungMitteilungBerechtigung,
} from '../app-state/app.state.reducer';
import {
  getMitteilungsVorlagen,
  getMitteilungsVorlagenFehler,
  getMitteilungsVorlagenLaden,
} from './mitteilung.reducer';

/**
 * One shape for areas and roles alike, which lets umschalten serve all three groups.
 */
interface Empfaenger {
  id: string;
  titel: string;
}

interface Nachricht {
  mitteilungstext: string;
  istMitteilungAnAlle: boolean;
  istMitteilungAnAlleFbFreigeber: boolean;
  /** A group to pick from is null while it is switched off. */
  ausgewaehlteFunktionsbereiche: Empfaenger[] | null;
  ausgewaehlteFreigeberFunktionsbereiche: Empfaenger[] | null;
  ausgewaehlteRollen: Empfaenger[] | null;
}

/**
 * Both the start of a new form and the base a template is laid over.
 */
export const leer: Nachricht = {
  mitteilungstext: '',
  istMitteilungAnAlle: false,
  istMitteilungAnAlleFbFreigeber: false,
  ausgewaehlteFunktionsbereiche: null,
  ausgewaehlteFreigeberFunktionsbereiche: null,
  ausgewaehlteRollen: null,
};

@Component({
  selector: 'app-mitteilung',
  templateUrl: './mitteilung.page.html',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    IonSpinner,
    IonTextarea,
    IonToggle,
    PageHeaderComponent,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class MitteilungPage {
  private readonly store = inject(Store);
  private readonly alerts = inject(AlertController);
  private readonly commands = inject(CommandService);
  private readonly menue = inject(BefehleMenue);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  private readonly berechtigung = this.store.selectSignal(getVeranstaltungMitteilungBerechtigung);
  private readonly deckblattFehler = this.store.selectSignal(getVeranstaltungDeckblattFehler);
  private readonly leitung = this.store.selectSignal(getVeranstaltungBerechtigung);
  private readonly mitteilungstextInput = viewChild(IonTextarea);

  /** That of the address, also when another one is chosen above. */
  readonly aktuelleVeranstaltungId = linkedSignal<string | undefined, string | undefined>({
    // A value once held wins over a new id: with 'A' held and 'B' chosen, it stays 'A'. Only while
    // nothing is held does an id get in, so the page may be created before the event is known.
    source: () => this.veranstaltung()?.veranstaltung_id,
    computation: (id, vorher) => vorher?.value ?? id,
  });
  /**
   * darfVerlassen compares the target with this exact string to recognise the way back, so it has
   * to match the address of the list.
   */
  readonly zurueck = computed(() => `/veranstaltung/${this.aktuelleVeranstaltungId()}/mitteilungen`);
  /** Fills the templates: without it they would go out with their placeholders. */
  readonly deckblatt = this.store.selectSignal(getVeranstaltungDeckblatt);
  readonly vorlagen = this.store.selectSignal(getMitteilungsVorlagen);
  readonly vorlagenLaden = this.store.selectSignal(getMitteilungsVorlagenLaden);
  private readonly vorlagenLadefehler = this.store.selectSignal(getMitteilungsVorlagenFehler);
  /**
   * A failed Deckblatt counts only while none is in the store; one that is there can still fill
   * the templates.
   */
  readonly vorlagenFehler = computed(() => this.vorlagenLadefehler() || (!this.deckblatt() && this.deckblattFehler()));
  /**
   * The event id is part of the key, so the entries for different events stay apart. The time um
   * goes into the request through requestOf and into beweis as the same ISO string. If the two
   * formats drifted apart, a message that has arrived would no longer be recognised in the list.
   */
  readonly eingabe = new Eingabe(() => `mitteilung::${this.aktuelleVeranstaltungId()}`, leer, {
    titel: () => this.translate.instant('mitteilung.titel'),
    senden: ({ wert, titel, um }) =>
      new op.PostMitteilungSenden2Action(requestOf(wert, this.aktuelleVeranstaltungId()!, um), { titel }),
    // The server chooses the message's id.
    beweis: ({ wert: { mitteilungstext: text }, um }) => ({ text, zeitpunkt_utc: new Date(um).toISOString() }),
    // The object of its own tells the answer to this question from an older one.
    nachfragen: () =>
      this.commands.ausgang(new op.GetMitteilungenGesendetGruppiertAction(this.aktuelleVeranstaltungId()!, {})),
    schliessen: () => void this.navController.navigateBack(this.zurueck()),
  });
  /** The groups to pick from, and what opens their choice. */
  readonly gruppen = [
    { feld: 'ausgewaehlteFunktionsbereiche', zeigeAuswahl: 'zeigeFunktionsbereichsAuswahl' },
    { feld: 'ausgewaehlteFreigeberFunktionsbereiche', zeigeAuswahl: 'zeigeFreigeberFunktionsbereichsAuswahl' },
    { feld: 'ausgewaehlteRollen', zeigeAuswahl: 'zeigeRollenAuswahl' },
  ] as const;

  readonly createOutline = createOutline;
  readonly documentTextOutline = documentTextOutline;

  /**
   * Empty until the rights have arrived.
   */
  private readonly funktionsbereiche = computed(() =>
    (this.berechtigung()?.funktionsbereiche ?? []).map(({ funktionsbereich_id: id, titel }) => ({ id, titel })),
  );

  constructor() {
    ladeNachLuecke(() => this.datenLaden());
  }

  /**
   * Ionic can keep a page alive and show it again without running its constructor, so the data is
   * requested on each entry.
   */
  viewWillEnterPage(): void {
    this.datenLaden();
  }

  /** Only the way back drops the message: the menu, or a session that ends, may just interrupt the user. */
  async darfVerlassen(ziel: string): Promise<boolean> {
    // With a failed message even the way back neither asks nor discards anything.
    if (ziel !== this.zurueck() || this.eingabe.istGescheitert()) {
      return true;
    }
    if (!this.eingabe.wert().mitteilungstext) {
      this.eingabe.verwerfen(); // whom it would have gone to is not worth a question
    }
    // Also reached after the discard above, so that the result still comes from one place.
    return this.rueckfrage.verwerfen(this.eingabe);
  }

  datenLaden(): void {
    const id = this.aktuelleVeranstaltungId();
    if (id) {
      this.store.dispatch(new op.GetVeranstaltungFunktionsbereicheAction(id));
      this.store.dispatch(new op.GetVeranstaltungMitteilungsVorlagenAction(id));
      // The areas and templates are requested on each call, the Deckblatt only as long as it is
      // missing.
      if (!this.deckblatt()) {
        this.store.dispatch(new op.GetVeranstaltungDeckblattAction(id));
      }
    }
  }

  zeigeFunktionsbereichsAuswahl(istAn: boolean): void {
    // Whoever leads the event is offered each area, others just those whose ids the rights list.
    // Without such a list nothing is on offer, and the alert shows a message in place of the
    // checkboxes.
    const darfAlle = this.leitung()?.benutzer_ist_veranstaltungsleiter;
    const erlaubte = this.berechtigung()?.senden_an_benutzer_funktionsbereich_ids;
    const angebot = this.funktionsbereiche().filter(({ id }) => darfAlle || erlaubte?.includes(id));
    void this.umschalten('ausgewaehlteFunktionsbereiche', istAn, 'Auswahl Funktionsbereiche der Mitglieder', angebot);
  }

  zeigeFreigeberFunktionsbereichsAuswahl(istAn: boolean): void {
    const header = 'Auswahl Funktionsbereiche der Freigeber';
    void this.umschalten('ausgewaehlteFreigeberFunktionsbereiche', istAn, header, this.funktionsbereiche());
  }

  zeigeRollenAuswahl(istAn: boolean): void {
    const angebot = empfaengerOf(this.berechtigung()?.rollen);
    void this.umschalten('ausgewaehlteRollen', istAn, 'Auswahl Rollen der Mitglieder', angebot);
  }

  vorlageAuswaehlen(): Promise<void> {
    return this.menue.oeffnen(
      this.vorlagen().map((vorlage) => ({
        text: vorlage.titel ?? vorlage.beschreibung ?? '',
        icon: documentTextOutline,
        ausfuehren: () => this.nachrichtenTemplateSenden(vorlage),
      })),
      this.translate.instant('mitteilung.vorlage'),
    );
  }

  nachrichtenTemplateSenden({ beschreibung, empfaenger_rollen }: op.VeranstaltungMitteilungsVorlage): void {
    // setzen changes only the fields it is given, so leer is spread first to drop earlier
    // recipients. A template with roles switches on the role group alone; one without any goes to
    // all.
    const rollen = empfaengerOf(empfaenger_rollen);
    this.eingabe.setzen({
      ...leer,
      mitteilungstext: fuellePlatzhalter(beschreibung, this.deckblatt(), 'wert'),
      istMitteilungAnAlle: !rollen.length,
      ausgewaehlteRollen: rollen.length ? rollen : null,
    });
    // The textarea is missing as long as the view has not been rendered.
    void this.mitteilungstextInput()?.setFocus();
  }

  /**
   * A group to pick from counts only with at least one entry, so null and an empty list both fail
   * the check. When recipients and text are both missing, the warning is about the recipients.
   */
  async mitteilungSenden(): Promise<void> {
    const nachricht = this.eingabe.wert();
    const anGruppe =
      nachricht.istMitteilungAnAlle ||
      nachricht.istMitteilungAnAlleFbFreigeber ||
      this.gruppen.some(({ feld }) => nachricht[feld]?.length);
    if (!anGruppe || !nachricht.mitteilungstext) {
      return this.notifications.showAlertWarnung(
        'Fehlende Angaben',
        null,
        anGruppe ? 'Bitte eine Nachricht angeben.' : 'Bitte mindestens eine Empfängergruppe auswählen.',
      );
    }
    // Thanks only for a message that went through; the navigation back is left to the schliessen
    // callback.
    if (await this.eingabe.senden()) {
      void this.notifications.showMessage(this.translate.instant('mitteilung.danke'));
    }
  }

  /** A group that is on already keeps whom the user has chosen, and offers the choice again. */
  private async umschalten(
    feld: MitteilungPage['gruppen'][number]['feld'],
    istAn: boolean,
    header: string,
    angebot: Empfaenger[],
  ): Promise<void> {
    // Has to be read before the group is set. Switching off stores null and so forgets the choice,
    // and switching on again starts from an empty list. The group is on before the alert is
    // answered, so Abbrechen leaves it on with the previous choice.
    const gewaehlte = this.eingabe.wert()[feld] ?? [];
    this.eingabe.setzen({ [feld]: istAn ? gewaehlte : null });
    if (!istAn) {
      return;
    }
    // Each checkbox carries its whole Empfaenger as value, so Fertig receives complete entries,
    // and they replace the former list. Ticks are matched by id, because a choice taken from a
    // template is not the same object as the one on offer.
    const alert = await this.alerts.create({
      header,
      message: angebot.length ? undefined : this.translate.instant('mitteilung.keineAuswahl'),
      inputs: angebot.map((value) => ({
        type: 'checkbox',
        label: value.titel,
        value,
        checked: ids(gewaehlte).includes(value.id),
      })),
      buttons: [
        { text: 'Abbrechen', role: 'cancel' },
        { text: 'Fertig', handler: (auswahl: Empfaenger[]) => this.eingabe.setzen({ [feld]: auswahl }) },
      ],
    });
    await alert.present();
  }
}

/**
 * Each group to pick from becomes a flag and a list of ids: null gives false and an empty list, an
 * entry for Technik gives true and ['Technik']. The time um is in milliseconds and goes out as a
 * UTC string.
 */
function requestOf(nachricht: Nachricht, veranstaltung_id: string, um: number): op.MitteilungenSendenRequest2 {
  return {
    fb_benutzer_funktionsbereich_ids: ids(nachricht.ausgewaehlteFunktionsbereiche),
    fb_freigeber_funktionsbereich_ids: ids(nachricht.ausgewaehlteFreigeberFunktionsbereiche),
    rolle_benutzer_rollen_ids: ids(nachricht.ausgewaehlteRollen),
    veranstaltung_id,
    zeitpunkt_utc: new Date(um).toISOString(),
    text: nachricht.mitteilungstext,
    senden_an_dienstplan: nachricht.istMitteilungAnAlle,
    senden_an_fb_benutzer: !!nachricht.ausgewaehlteFunktionsbereiche,
    senden_an_fb_freigeber: !!nachricht.ausgewaehlteFreigeberFunktionsbereiche,
    senden_an_alle_fb_freigeber: nachricht.istMitteilungAnAlleFbFreigeber,
    senden_an_rolle_benutzer: !!nachricht.ausgewaehlteRollen,
  };
}

/**
 * Takes null for a group that is switched off, as the request needs a list in either case.
 */
const ids = (empfaenger: readonly Empfaenger[] | null) => (empfaenger ?? []).map(({ id }) => id);

/**
 * Used for the roles of the rights and for those of a template, so the ids of both can be compared
 * when the ticks are set.
 */
const empfaengerOf = (rollen: readonly op.RolleBenutzer[] | null | undefined) =>
  (rollen ?? []).map(({ rolle: { rolle_id: id, titel } }) => ({ id, titel }));
