/*
 * Shows the control room one incident, lets the user choose who answers for it, and gives the
 * commands to save, close or reactivate it. The loaded incident lives in the NgRx slice, the
 * unsaved choice in the `entscheidung` form, and `incident` lays the second over the first for
 * display. A choice travels from the form into the slice, is worked out there by the reducer and
 * is read back into the form. Saving hands the form's decision to the slice again before the
 * command is dispatched. Newly loaded originals are reported to the form, so that it can tell a
 * decision made elsewhere from the user's own.
 */
import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { NavController } from '@ionic/angular/nav-controller';
import { Action } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { add, createOutline } from 'ionicons/icons';
import * as op from '@lumra-app/clients/incidents';
import { NotificationService } from '@lumra-app/providers';
import { getAktuelleVeranstaltung } from '../../app-state/app.state.reducer';
import { selectKept } from '../../app-state/select-kept';
import { Befehl } from 'app/shared/befehle-menue.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { InzwischenComponent } from 'app/shared/formular/inzwischen.component';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { IncidentDetailComponent } from '../incident-detail/incident-detail.component';
import { IncidentDetailPage } from '../incident-detail/incident-detail.page';
import { NeuerIncident } from '../incident/neuer-incident.service';
import {
  delegationRollen,
  Entscheidung,
  entscheidungVon,
  verantwortlicheAbteilung,
  zustaendigeStelle,
} from '../zustaendigkeit/verantwortung';
import { getZentraleText } from '../zustaendigkeit/zentrale-text';
import { ZustaendigeComponent } from '../zustaendigkeit/zustaendige.component';
import { ZustaendigkeitComponent } from '../zustaendigkeit/zustaendigkeit.component';
import * as ui from './leitstelle-detail.actions.ui';
import * as selectors from './leitstelle-detail.selectors';

/** An incident for the control room: who answers for it, and what is to become of it. */
@Component({
  selector: 'app-leitstelle-detail',
  templateUrl: './leitstelle-detail.page.html',
  styleUrl: './leitstelle-detail.page.scss',
  imports: [
    DisplayBenutzerPipe,
    IncidentDetailComponent,
    InzwischenComponent,
    IonButton,
    IonFooter,
    IonIcon,
    IonToggle,
    TranslatePipe,
    ZustaendigeComponent,
    ZustaendigkeitComponent,
  ],
})
export class LeitstelleDetailPage extends IncidentDetailPage {
  private readonly navController = inject(NavController);
  private readonly neuerIncident = inject(NeuerIncident);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);

  protected readonly actions = {
    reset: ui.PageStateResetAction,
    incidentSetzen: ui.SetzeIncidentDetailIdAction,
    meldungAusgewaehlt: ui.MeldungAusgewaehltAction,
    meldungErfassen: ui.PostMeldungErfassenUiAction,
    bildEntfernen: ui.BildIdEntfernenAction,
  };
  protected readonly selectedIncidentId = this.store.selectSignal(selectors.getSelectedIncidentId);
  readonly geladen = this.store.selectSignal(this.eigener(selectors.getIncidentDetail));
  /**
   * The slice holds the incident twice: `geladen` reads the copy into which choices are worked,
   * `stand` the original that saving compares against.
   */
  protected readonly stand = this.store.selectSignal(this.eigener(selectors.getIncidentDetailOriginal));
  private readonly gezeigter = selectKept(this.eigener(selectors.getIncidentDetail));
  readonly laden = this.store.selectSignal(selectors.getLaden);
  readonly ladefehler = this.store.selectSignal(selectors.getLadefehler);
  readonly selectedMeldung = this.store.selectSignal(selectors.getSelectedMeldung);
  protected readonly bildIds$ = this.store.select(selectors.getIncidentBildIds);

  /** Whose the incident is to be: one choice follows from another, so they count together. */
  readonly entscheidung = new Eingabe<{ entscheidung?: Entscheidung }>(
    () => `incidentEntscheidung::${this.incidentId}`,
    {},
    {
      titel: () => this.gezeigter()?.titel ?? '',
      // The save action carries no payload, so the decision has to be in the slice first; in the
      // other order the command would be built from whatever the slice held before.
      senden: ({ wert: { entscheidung } }) => {
        this.store.dispatch(new ui.EntscheidungUebergebenAction(entscheidung!));
        return this.befehlGeben(new ui.PostIncidentSpeichernUiAction());
      },
    },
  );
  /**
   * While the form holds no decision, spreading undefined adds nothing and the incident shows as
   * loaded. Once there is one, its fields win over the loaded ones. Without an incident the result
   * stays empty and no half-filled object is built.
   */
  readonly incident = computed(() => {
    const incident = this.gezeigter();
    return incident && { ...incident, ...this.entscheidung.wert().entscheidung };
  });
  readonly abteilungen = computed(() => this.incident()?.abteilungen?.map(({ abteilung }) => abteilung) ?? []);
  readonly rollen = computed(() => delegationRollen(this.incident()));
  readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  private readonly zentraleText = this.store.selectSignal(getZentraleText);
  /** What another control room has decided since the user began to choose. */
  readonly inzwischen = computed(() => {
    // Laying the other decision over the whole incident gives `beschreibung` the departments and
    // roles it needs to turn ids into names. The result is null as long as nobody else has decided
    // or no incident is there.
    const [incident, andere] = [this.incident(), this.entscheidung.inzwischen()?.entscheidung];
    return incident && andere ? this.beschreibung({ ...incident, ...andere }, incident) : null;
  });

  readonly icons = { add };

  constructor() {
    super();
    // At once, not after the next rendering: a choice made before it would pass for somebody else's.
    this.store
      .select(this.eigener(selectors.getIncidentDetailOriginal))
      .pipe(takeUntilDestroyed())
      .subscribe((incident) => {
        // An empty original, as after a page reset, is skipped, so the form keeps its choice while
        // the incident is loaded again.
        if (incident) {
          this.entscheidung.geladen({ entscheidung: entscheidungVon(incident) });
        }
        if (incident?.ist_abgeschlossen) {
          this.entscheidung.verwerfen(); // nobody decides about it any more
        }
      });
  }

  /** No command before the present state is there: another control room may have had the incident meanwhile. */
  protected override wiederLaden(): void {
    this.neuLaden();
  }

  /**
   * The pictures have a request of their own, with separate loading and error flags in the slice.
   * The id goes along because the reducer drops what belongs to another incident.
   */
  override datenLaden(): void {
    super.datenLaden();
    this.store.dispatch(new op.GetIncidentBildIdsAction(this.incidentId));
  }

  setzeVeranstaltungrelevanz(relevant: boolean): void {
    this.entscheiden(new ui.SetzeVeranstaltungsrelevantAction(relevant));
  }

  /**
   * True leaves department and delegation as they were; false, coming from the control room's or a
   * department's responsibility, still needs a department to be chosen through
   * `setzeVerantwortungAbteilung`.
   */
  setzeVerantwortungZentral(zentral: boolean): void {
    this.entscheiden(new ui.SetzeVerantwortungZentralAction(zentral));
  }

  /**
   * Moving to another department ends an existing delegation, so a role has to be chosen after the
   * department and not before it.
   */
  setzeVerantwortungAbteilung(funktionsbereichId: string): void {
    this.entscheiden(new ui.SetzeVerantwortungAbteilungAction(funktionsbereichId));
  }

  setzeDelegationRolle(rolle: op.Rolle): void {
    this.entscheiden(new ui.SetzeDelegationRolleAction(rolle));
  }

  /**
   * Asks first if the change would take an already delegated case from its department, then sends
   * the form and reports success only if sending succeeded. The message is built from the
   * `incident` passed in, not from the state after saving.
   */
  async incidentSpeichern(incident: op.IncidentDetail): Promise<void> {
    const original = this.stand();
    const abteilungId = original && entscheidungVon(original).verantwortlichkeit_funktionsbereich_id;
    // Both conditions are needed for the question. If the original is delegated to a role in
    // Technik and the choice is now Sanität, the ids differ and the user is asked; if only the
    // control room takes over, the department stays Technik and saving goes on without a question.
    // An incident without a delegated role is not asked about either.
    if (
      original?.delegation_rolle_id &&
      incident.verantwortlichkeit_funktionsbereich_id !== abteilungId &&
      !(await this.rueckfrage.bestaetigt('ACHTUNG', ...frage(original)))
    ) {
      return;
    }
    // Somebody else may have decided while the question stood: then the screen asks which of the two counts.
    if (!this.geladen() || this.entscheidung.inzwischen()) {
      return;
    }
    if (await this.entscheidung.senden()) {
      void this.notifications.showMessageParts(gespeichert(incident), 2000);
    }
  }

  incidentAbschliessen(): void {
    void this.befehlGeben(new ui.PostIncidentAbschliessenUiAction());
  }

  incidentReaktivieren(): void {
    void this.befehlGeben(new ui.PostIncidentReaktivierenUiAction());
  }

  neuenIncidentAnlegen(): Promise<void> {
    return this.neuerIncident.melden();
  }

  veranstaltungWechseln(): void {
    void this.navController.navigateForward(['/veranstaltung-auswaehlen'], { preserveFragment: true });
  }

  /** Only the way back drops a choice that is not saved. The form for the incident's texts leads back here. */
  async darfVerlassen(ziel: string): Promise<boolean> {
    // The lookahead excludes the text form: `/incident-management` counts as the way back and
    // leads to the question, `/incident-management/incident/42` does not. Targets outside this
    // area, such as `/veranstaltung-auswaehlen`, do not match either and are let through with the
    // choice kept.
    const istRueckweg = /^\/incident-management(?!\/incident\/)/.test(ziel);
    return !istRueckweg || this.rueckfrage.verwerfen(this.entscheidung);
  }

  protected override weitereBefehle(incident: op.IncidentDetail): Befehl[] {
    const bearbeiten = {
      text: 'Incident bearbeiten',
      icon: createOutline,
      ausfuehren: () => this.navController.navigateForward(['/incident-management/incident', incident.incident_id]),
    };
    // A closed incident can be edited by a manager only; an open one by everybody who sees this
    // page. If `berechtigung` is missing, the closed state alone decides.
    const darf = incident.berechtigung?.benutzer_ist_manager || !incident.ist_abgeschlossen;
    return [...(darf ? [bearbeiten] : []), ...super.weitereBefehle(incident)];
  }

  /** What follows from a choice is for the slice to say; what comes of it lies in the form. */
  private entscheiden(wahl: Action): void {
    const { entscheidung } = this.entscheidung.wert();
    // Before an original has been loaded the form holds no decision, and a choice made then is
    // ignored.
    if (entscheidung) {
      // The reducer works on the slice's incident, not on the form. Handing over the form's
      // decision first makes the next choice build on the earlier ones: after Sanität was chosen,
      // a role is set on Sanität and not on the department the slice may still hold from loading.
      this.store.dispatch(new ui.EntscheidungUebergebenAction(entscheidung));
      this.store.dispatch(wahl);
      // Read directly after the dispatch, so this relies on the reducer having run by then. The
      // whole decision is taken over, because one choice can change several fields, such as
      // department and delegation together.
      this.entscheidung.setzen({ entscheidung: entscheidungVon(this.geladen()!) });
    }
  }

  /**
   * Puts a decision into words: who answers for the incident, with the delegated role after a
   * comma, and on a second line the relevance for the event, but only if it differs from `eigene`.
   * The control room with the role Einsatzleitung and the same relevance gives a single line.
   */
  private beschreibung(neu: op.IncidentDetail, eigene: Entscheidung): string {
    const stelle = zustaendigeStelle(neu, this.zentraleText()) ?? this.translate.instant('incident.niemand');
    // The role's title is looked up among the roles open to the new decision; an id not found
    // there leaves the role out.
    const rolle = delegationRollen(neu).find(({ rolle_id }) => rolle_id === neu.delegation_rolle_id)?.titel;
    const { ist_veranstaltungsrelevant: relevant } = neu;
    const relevanz =
      relevant !== eigene.ist_veranstaltungsrelevant &&
      this.translate.instant(relevant ? 'incident.veranstaltungsrelevant' : 'incident.nichtVeranstaltungsrelevant');
    // An unchanged relevance is `false` here and is filtered out, so no empty line remains.
    return [rolle ? `${stelle}, ${rolle}` : stelle, relevanz].filter(Boolean).join('\n');
  }
}

/** Plain and bold parts in turn. */
function frage({ delegation_rolle, aktueller_benutzer }: op.IncidentDetail): string[] {
  const weiter = ' Soll die Speicherung trotzdem durchgeführt werden?';
  return [
    `Der Fall wurde bereits delegiert${delegation_rolle ? ': ' : ''}`,
    delegation_rolle?.titel ?? '',
    ...(aktueller_benutzer
      ? [' und ist dem Benutzer ', aktueller_benutzer.display_vorname_nachname ?? '', ` zugewiesen.${weiter}`]
      : [weiter]),
  ];
}

/**
 * Built in the same alternation as `frage`, so the receiver of the delegation stands second. The
 * control room is tested before the department; if neither is responsible, a single plain sentence
 * remains.
 */
function gespeichert(incident: op.IncidentDetail): string[] {
  const text = 'Der Incident wurde gespeichert';
  if (incident.ist_verantwortlichkeit_zentrale) {
    return [`${text} und an die `, 'Zentrale', ' delegiert'];
  }
  return incident.ist_verantwortlichkeit_abteilung
    ? [`${text} und an Abteilung `, verantwortlicheAbteilung(incident)?.bezeichnung ?? '', ' delegiert']
    : [text];
}
