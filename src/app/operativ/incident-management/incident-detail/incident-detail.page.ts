import { computed, DestroyRef, Directive, effect, inject, OnInit, Signal, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { Action, Selector, Store } from '@ngrx/store';
import { downloadOutline } from 'ionicons/icons';
import { filter, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { apiPath, ImageService } from '@lumra-app/providers';
import { Befehl, BefehleMenue } from 'app/shared/befehle-menue.service';
import { EinzelFotos } from 'app/shared/bilder/einzel-fotos';
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Befehlsfolge } from 'app/shared/formular/befehlsfolge';
import { Eingabe } from 'app/shared/formular/eingabe';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import type { Eintrag } from 'app/shared/formular/eintrag';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { replaceSpecialCharacter } from 'app/shared/wrapper/stringWrapper';
import { incidentFotosOf, IncidentFotos } from './incident-fotos.service';
import type { MeldungZiel } from './incident-handler';

/** What a detail screen dispatches. */
interface DetailActions {
  reset: new () => Action;
  incidentSetzen: new (incidentId: string) => Action;
  meldungAusgewaehlt: new (meldung: op.VerlaufEintrag | null) => Action;
  meldungErfassen: new (text: string, ziel: MeldungZiel) => Action;
  bildEntfernen: new (bildId: string) => Action;
}

/**
 * One incident, as the control room and the worker see it: messages, photos and report are alike. The kit makes a page
 * of its own for each address, so a page never sees a second incident; but all pages of a screen share its slice.
 */
@Directive({ host: { '(ionViewWillEnter)': 'viewWillEnterPage()' } })
export abstract class IncidentDetailPage extends FotoSeite implements OnInit {
  protected readonly store = inject(Store);
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly destroyRef = inject(DestroyRef);
  private readonly documents = inject(DocumentOpener);
  private readonly eintraege = inject(Eintraege);
  private readonly images = inject(ImageService);
  private readonly fotos = inject(IncidentFotos);

  protected abstract readonly actions: DetailActions;
  protected abstract readonly selectedIncidentId: Signal<string>;
  /** What commands are about; while it is missing there are none. */
  abstract readonly geladen: Signal<op.IncidentDetail | null>;
  /** The same as the server last sent it, without what the user has chosen since. */
  protected abstract readonly stand: Signal<op.IncidentDetail | null>;
  /** What is on screen, also while it is loaded anew. */
  abstract readonly incident: Signal<op.IncidentDetail | null>;
  abstract readonly laden: Signal<boolean>;
  abstract readonly ladefehler: Signal<boolean>;
  abstract readonly selectedMeldung: Signal<op.VerlaufEintrag | null>;
  protected abstract readonly bildIds$: Observable<op.IncidentBildsIds | null>;

  protected readonly incidentId: string = inject(ActivatedRoute).snapshot.params['incident_id'];
  readonly incidentBilder = new EinzelFotos({
    name: () => incidentFotosOf(this.incidentId),
    ordner: () => 'incidents',
    titel: () => this.incident()?.titel ?? '',
    senden: (foto) => this.fotos.senden(foto),
    entfernen: (bildId) => this.store.dispatch(new this.actions.bildEntfernen(bildId)),
  });
  readonly bilder = this.incidentBilder;
  private readonly befehle = new Befehlsfolge(() => new op.GetIncidentDetailAction(this.incidentId));
  readonly befehlLaeuft = this.befehle.laeuft;

  /** The new message; it waits while an older one is corrected. */
  readonly neueMeldung = new Eingabe<string>(() => `incidentMeldung::${this.incidentId}`, '', {
    titel: () => this.incident()?.titel ?? '',
    senden: (eintrag) => this.meldungErfassen(eintrag, eintrag.id, true),
    sofortFrei: true,
  });
  private readonly korrekturen = `incidentKorrektur::${this.incidentId}::`;
  readonly korrektur = new Eingabe<string>(() => this.korrekturen + this.selectedMeldung()?.meldung_id, '', {
    titel: () => this.incident()?.titel ?? '',
    senden: (eintrag) => this.meldungErfassen(eintrag, this.korrigierte(eintrag), false),
    beweis: (eintrag) => ({ meldung_id: this.korrigierte(eintrag), text: eintrag.wert }),
  });
  /** The messages of which a correction lies here that was not sent, or did not arrive. */
  readonly mitKorrektur = computed(() => this.eintraege.offeneMitPraefix(this.korrekturen));
  readonly incidentDetailsSegment = signal(
    this.neueMeldung.istOffen() || this.neueMeldung.ungesendete().length || this.mitKorrektur().length
      ? 'verlauf'
      : 'klassifizierung',
  );
  private readonly meldung = computed(() => (this.selectedMeldung() ? this.korrektur : this.neueMeldung));
  readonly meldungsText = computed(() => this.meldung().wert());
  /** What is in the field stays there when somebody closes the incident. */
  readonly schreibt = computed(() => this.meldung().istOffen());

  constructor() {
    super();
    ladeNachLuecke(() => this.datenLaden());
    this.destroyRef.onDestroy(() => this.incidentBilder.beenden());
    effect(() => {
      const gewaehlte = this.selectedMeldung();
      const meldung =
        this.stand()?.verlauf?.find(({ meldung_id }) => meldung_id === gewaehlte?.meldung_id) ?? gewaehlte;
      if (meldung) {
        untracked(() => this.korrektur.geladen(meldung.text));
      }
    });
  }

  ngOnInit(): void {
    this.bildIds$
      .pipe(
        filter((ids) => ids?.incident_id === this.incidentId),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe((ids) => this.incidentBilder.laden(ids!.bild_ids, (bildId) => this.getIncidentBild(bildId)));
  }

  /** The slice may still hold this incident, or that of another page of this screen. */
  viewWillEnterPage(): void {
    if (this.selectedIncidentId() === this.incidentId) {
      this.wiederLaden();
    } else {
      this.store.dispatch(new this.actions.incidentSetzen(this.incidentId));
    }
    this.incidentBilder.beginnen();
  }

  protected wiederLaden(): void {
    this.datenLaden();
  }

  /** Begins anew; what is on screen stays until the answer has come. */
  neuLaden(): void {
    this.store.dispatch(new this.actions.reset());
  }

  /** Only brings up to date; nothing that the user has chosen or written is dropped before the answer has come. */
  datenLaden(): void {
    this.store.dispatch(new op.GetIncidentDetailAction(this.incidentId));
  }

  selectMeldung(meldung: op.VerlaufEintrag | null): void {
    if (!meldung) {
      this.korrektur.verlassen();
    }
    this.store.dispatch(new this.actions.meldungAusgewaehlt(meldung));
  }

  meldungsTextSetzen(text: string): void {
    this.meldung().setzen(text);
  }

  /** The field is free for the next message at once. */
  async meldungSetzen(): Promise<void> {
    const [incident, meldung] = [this.geladen(), this.selectedMeldung()];
    if (!incident || !this.meldungsText().trim()) {
      return;
    }
    const gesendet = this.meldung().senden();
    const danach = this.meldungsText();
    // Whoever is typing the next message goes on with that: the correction waits where it was begun.
    const istFrei = () => !this.selectedMeldung() && this.meldungsText() === danach;
    if (!(await gesendet) && meldung && istFrei() && this.selectedIncidentId() === this.incidentId) {
      this.selectMeldung(meldung);
    }
  }

  downloadPdf({ incident_id, titel }: op.IncidentDetail): Promise<void> {
    return this.documents.open(
      apiPath`/api/incidents/query/reporting/incident/${incident_id}/pdf`,
      `Incident_${replaceSpecialCharacter(titel)}.pdf`,
      `Prüfbericht für Incident ${titel} wird geladen`,
      { spinner: 'dots' },
    );
  }

  showMore(incident: op.IncidentDetail): void {
    void this.befehleMenue.oeffnen(this.weitereBefehle(incident), 'Incident Optionen');
  }

  /** The incident of this very page: another page of the screen may have put its own into the slice. */
  protected eigener(getIncidentDetail: Selector<object, op.IncidentDetail | null>) {
    return (state: object) => {
      const incident = getIncidentDetail(state);
      return incident?.incident_id === this.incidentId ? incident : null;
    };
  }

  protected weitereBefehle(incident: op.IncidentDetail): Befehl[] {
    return [{ text: 'PDF-Export', icon: downloadOutline, ausfuehren: () => this.downloadPdf(incident) }];
  }

  /** Gives a command for the incident, and tells whether the server has taken it. */
  protected async befehlGeben(befehl: Action): Promise<boolean> {
    return !!this.geladen() && this.befehle.geben(befehl);
  }

  private meldungErfassen({ wert, titel }: Eintrag<string>, meldung_id: string, istNeu: boolean): Action {
    return new this.actions.meldungErfassen(wert, { incident_id: this.incidentId, meldung_id, istNeu, titel });
  }

  private korrigierte({ formular }: Eintrag): string {
    return formular.slice(this.korrekturen.length);
  }

  private getIncidentBild(bildId: string): Observable<Blob> {
    return this.images.getIncidentBildScaledWithHttpInfo(this.incidentId, bildId, 1000, 1000);
  }
}
