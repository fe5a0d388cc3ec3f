import { computed, DestroyRef, ElementRef, inject, linkedSignal, signal, Signal } from '@angular/core';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { catchError, firstValueFrom, map, of, timeout } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { Eintraege, type Eintrag } from 'app/shared/formular/eintraege.service';
import { ErinnerungService } from '../funkprotokollierung-liste/erinnerung-popover/erinnerung.service';
import * as ui from './funkprotokollierung-detail.actions.ui';
import { type Fall, getAktuellerProtokollFall, type Meldung, neuerFall } from './funkprotokollierung-detail.reducer';

/** What is typed about a case as a whole. */
interface Kopf {
  titel: string;
  erinnerung_in_minuten: number;
  /** The server does not have the case: by this it is found again when the user begins a new one. */
  istNeu?: boolean;
}

/** What is typed of one entry. The time is that of the first letter, unless the user says otherwise. */
export interface Text {
  melder: string;
  text: string;
  melde_zeitpunkt_utc: string | null;
  /** It was begun for a case that was open. */
  fuerOffenen?: boolean;
}

const ohneText: Text = { melder: '', text: '', melde_zeitpunkt_utc: null };

/** So long an entry waits to hear whether its case is still there. */
const NACHFRAGE = 5000;

/**
 * What is written for one case after the other, and how it is saved. A case has its id from the first letter on, so that
 * all that is meant for it finds it; its entries wait until it is stored, and go with it if it has to be sent again.
 */
export class FallEingabe {
  private readonly commands = inject(CommandService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly eintraege = inject(Eintraege);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly erinnerungen = inject(ErinnerungService);
  private readonly notifications = inject(NotificationService);
  private readonly protokoll = inject(op.FunkprotokollQueryService);
  private readonly store = inject(Store);
  private readonly translate = inject(TranslateService);
  private readonly uuids = inject(UuidService);

  readonly fallId = signal('');
  private readonly istBegonnen = signal(false);
  private readonly bereich = computed(() => `funkprotokoll::${this.veranstaltungId()}::`);
  private readonly name = () => this.bereich() + this.fallId();
  private readonly titel = () => this.kopf.wert().titel || this.translate.instant('funkprotokollierungDetail.meldung');
  private readonly seite = () => `/funkprotokollierung/funkprotokollierung-detail/${encodeURIComponent(this.fallId())}`;
  /** The ids of new cases that were left unsaved, or refused, the latest first. */
  readonly entwuerfe = computed(() =>
    this.eintraege
      .mitAnfang<Kopf>(this.bereich())
      .filter(({ wert, weg }) => !weg && wert.istNeu)
      .map(({ formular }) => formular.slice(this.bereich().length)),
  );

  /** The server does not have the case on screen: not yet, or not after all. */
  readonly istNeu = computed(() => this.istBegonnen() || this.entwuerfe().includes(this.fallId()));

  readonly kopf = new Eingabe<Kopf>(
    this.name,
    { titel: '', erinnerung_in_minuten: 5 },
    {
      titel: ({ titel }) => titel || this.translate.instant('funkprotokollierungDetail.neuerFall'),
      senden: ({ wert }) => this.kopfSenden(wert),
      beweis: ({ wert: { titel, erinnerung_in_minuten } }) => ({
        fall_id: this.fallId(),
        ...(!this.istNeu() && { titel, erinnerung_in_minuten }),
      }),
      seite: this.seite,
    },
  );
  /** The entry that is open for correction. */
  readonly korrigierte = signal<Meldung | null>(null);
  readonly neueMeldung = new Eingabe<Text>(() => `${this.name()}::meldung`, ohneText, {
    titel: this.titel,
    senden: ({ wert, id }) => this.meldungSenden(wert, id),
    seite: this.seite,
    sofortFrei: true,
  });
  private readonly korrekturen = () => `${this.name()}::korrektur::`;
  readonly korrektur = new Eingabe<Text>(() => this.korrekturen() + this.korrigierte()?.eintrag_id, ohneText, {
    titel: this.titel,
    senden: ({ wert }) => this.meldungSenden(wert, this.korrigierte()!.eintrag_id!),
    beweis: ({ wert: { melder, text } }) => ({ eintrag_id: this.korrigierte()!.eintrag_id, melder, text }),
    seite: this.seite,
  });
  /** The entries of which a correction lies here that was not sent, or did not arrive. */
  readonly mitKorrektur = computed(() => this.eintraege.offeneMitAnfang(this.korrekturen()));
  readonly meldung = computed(() => (this.korrigierte() ? this.korrektur : this.neueMeldung));
  readonly istLeer = computed(() => {
    const { melder, text } = this.meldung().wert();
    return !(melder + text).trim();
  });
  readonly istOffen = computed(() => this.kopf.istOffen() || this.meldung().istOffen());
  /** Also after a lost answer there is one incident for a hand-over. */
  readonly uebergabe = new Eingabe(() => `${this.name()}::uebergabe`, true, {
    titel: this.titel,
    senden: ({ id }) => new ui.NeuerIncidentAction(id),
    seite: this.seite,
  });

  private readonly protokollFall = this.store.selectSignal(getAktuellerProtokollFall);
  /** What the server has of the case; a reload that fails takes nothing off the screen. */
  readonly fall = linkedSignal<[string, boolean, Fall | null], Fall | null>({
    source: () => [this.fallId(), this.istNeu(), this.protokollFall()],
    computation: ([fallId, istNeu, fall], vorher) => {
      if (istNeu) {
        return { ...neuerFall(), fall_id: fallId };
      }
      return fall?.fall_id === fallId ? fall : vorher?.source[0] === fallId ? vorher.value : null;
    },
  });

  /** The new case on screen, on its way. */
  private sicherung = Promise.resolve(true);
  private zuletztGesendete: Meldung | null = null;
  /** The entries whose writers know by now that the case has been closed. */
  private readonly trotzdem = new Set<string>();

  constructor(private readonly veranstaltungId: Signal<string | undefined>) {}

  /** Goes on with a new case that was left unsaved, with what was written for it, or begins another. */
  neuerFall(fallId = this.entwuerfe().at(0) ?? this.uuids.generateUUID()): void {
    this.beginnen(fallId, true);
  }

  oeffnen(fallId: string): void {
    this.beginnen(fallId, this.entwuerfe().includes(fallId));
  }

  /** All pages share a slice: whoever comes back to this one may find another case there, or an old state of this one. */
  laden(): void {
    this.store.dispatch(new ui.PageStateResetAction(this.istNeu() ? '' : this.fallId()));
  }

  kopfSetzen(aenderung: Partial<Kopf>): void {
    this.kopf.setzen({ ...aenderung, istNeu: this.istNeu() || undefined });
    this.leerenVergessen();
  }

  /** An entry is as old as its first letter. */
  meldungSetzen(aenderung: Partial<Text>): void {
    const meldung = this.meldung();
    const { melde_zeitpunkt_utc } = meldung.wert();
    if (this.istNeu() && !this.kopf.istOffen()) {
      this.kopf.setzen({ istNeu: true });
    }
    meldung.setzen({
      ...(!melde_zeitpunkt_utc && {
        melde_zeitpunkt_utc: new Date().toISOString(),
        fuerOffenen: !this.fall()?.ist_abgeschlossen,
      }),
      ...aenderung,
    });
    if (this.istLeer() && !this.korrigierte() && !meldung.istGescheitert()) {
      meldung.verwerfen();
    }
    this.leerenVergessen();
  }

  /** What is written on this screen and not saved; of a new case all of it, which would belong to nothing. */
  verwerfen(): void {
    this.liegengebliebene().forEach((eintrag) => this.neueMeldung.verwerfen(eintrag));
    this.kopf.verwerfen();
    this.meldung().verwerfen();
  }

  korrigieren(eintrag: Meldung | null): void {
    this.korrigierte.set(eintrag);
    if (eintrag) {
      const { melder, text, melde_zeitpunkt_utc } = eintrag;
      this.korrektur.geladen({ melder, text, melde_zeitpunkt_utc });
    }
  }

  /**
   * Sends what the user has changed, and nothing else: somebody may have changed the rest. The fields are free before it
   * returns. Gives the entry, if it has been stored.
   */
  async speichern(): Promise<Meldung | null> {
    const uebrige = this.liegengebliebene().filter((eintrag) => !this.neueMeldung.korrigiert(eintrag));
    if (this.istNeu()) {
      void this.neuenFallSichern();
    } else if (this.kopf.istOffen()) {
      void this.kopf.senden();
    }
    uebrige.forEach((eintrag) => void this.neueMeldung.senden(eintrag));
    if (this.istLeer()) {
      return null;
    }
    const gesendet = this.meldung().senden();
    const meldung = this.zuletztGesendete;
    return (await gesendet) ? meldung : null;
  }

  erinnerungZeigen(fall_id: string, erinnerung: Partial<Fall> | null): void {
    const fall = this.protokollFall();
    if (erinnerung && fall?.fall_id === fall_id) {
      this.store.dispatch(new ui.ProtokollFallEingabeAction({ ...fall, ...erinnerung }));
    }
  }

  private beginnen(fallId: string, istNeu: boolean): void {
    this.fallId.set(fallId);
    this.istBegonnen.set(istNeu);
    this.korrigierte.set(null);
    this.laden();
  }

  /** The entries of a new case that wait for it. */
  private liegengebliebene(): Eintrag<Text>[] {
    return this.istNeu() ? this.neueMeldung.ungesendete().filter(({ weg }) => !weg) : [];
  }

  /** A new case of which nothing is left was none. */
  private leerenVergessen(): void {
    const { titel } = this.kopf.wert();
    if (this.istNeu() && !titel && this.istLeer() && !this.neueMeldung.ungesendete().length) {
      this.kopf.verwerfen();
    }
  }

  private neuenFallSichern(): Promise<boolean> {
    if (!this.kopf.wirdGesendet()) {
      const fallId = this.fallId();
      const { titel, erinnerung_in_minuten } = this.kopf.wert();
      this.istBegonnen.set(true); // it may have been refused, or deleted
      this.sicherung = this.kopf.senden().then((angekommen) => {
        if (angekommen && this.fallId() === fallId) {
          this.istBegonnen.set(false);
          this.kopf.geladen({ titel, erinnerung_in_minuten });
          if (this.istAufDemBildschirm()) {
            this.laden();
          }
        }
        return angekommen;
      });
    }
    return this.sicherung;
  }

  private istAufDemBildschirm(): boolean {
    return !this.destroyRef.destroyed && !this.element.closest('.ion-page-hidden');
  }

  /** Whoever only changes the time of the reminder does not touch the title. */
  private kopfSenden({ titel, erinnerung_in_minuten, istNeu }: Kopf): Promise<boolean> {
    const fall = this.fall()!;
    if (!istNeu && titel === fall.titel) {
      return this.erinnern(fall, erinnerung_in_minuten);
    }
    this.store.dispatch(new ui.ProtokollFallEingabeAction({ ...fall, titel, erinnerung_in_minuten }));
    return this.commands.send(new ui.ProtokollFallSpeichernAction(false));
  }

  /** A new entry puts the reminder off, but never brings forward what a colleague has set. */
  private async spaeterErinnern(fall: Fall): Promise<void> {
    const { erinnerung_in_minuten, erinnerung_zeitpunkt_utc } = fall;
    if (!(Date.parse(erinnerung_zeitpunkt_utc) > Date.now() + erinnerung_in_minuten * 60_000)) {
      await this.erinnern(fall, erinnerung_in_minuten);
    }
  }

  private async erinnern({ fall_id, titel }: Fall, minuten: number): Promise<boolean> {
    const erinnerung = await this.erinnerungen.setzen(fall_id!, this.veranstaltungId()!, minuten, titel);
    this.erinnerungZeigen(fall_id!, erinnerung);
    return !!erinnerung;
  }

  private async meldungSenden({ fuerOffenen, ...text }: Text, eintrag_id: string): Promise<boolean> {
    const [fall, veranstaltungId] = [this.fall()!, this.veranstaltungId()!];
    const meldung = { fall_id: fall.fall_id, eintrag_id, ...text } as Meldung;
    this.zuletztGesendete = meldung;
    const nimmtAuf = this.istNeu()
      ? this.neuenFallSichern()
      : this.nimmtAuf(fall, veranstaltungId, meldung, fuerOffenen);
    if (!(await nimmtAuf) || veranstaltungId !== this.veranstaltungId()) {
      return false; // it would belong to no case, or to one of another event
    }
    this.store.dispatch(new ui.MeldungEingabeAction(meldung));
    return this.commands.send(new ui.MeldungSpeichernAction(false));
  }

  /**
   * Whoever has begun to write for an open case has to hear that a colleague has closed or deleted it, and decides anew: a
   * deleted one can be saved again as a new one.
   */
  private async nimmtAuf(
    fall: Fall,
    veranstaltungId: string,
    { eintrag_id }: Meldung,
    fuerOffenen?: boolean,
  ): Promise<boolean> {
    const [formular, seite] = [this.name(), this.seite()];
    // The head takes its own reminder along, and a correction is no news.
    const istNeuigkeit = !this.korrigierte() && !this.kopf.wirdGesendet();
    const stand = await firstValueFrom(
      this.protokoll.getFunkprotokollFall(veranstaltungId, fall.fall_id!).pipe(
        timeout(NACHFRAGE),
        map((antwort) => ({ ...fall, ...antwort })),
        catchError(({ status }: { status?: number }) => of(status === 404 ? null : fall)),
      ),
    );
    if (stand && !(stand.ist_abgeschlossen && fuerOffenen && !this.trotzdem.has(eintrag_id!))) {
      // Without an answer the reminder would fail as well, and its notice would cover the entry that did.
      if (istNeuigkeit && stand !== fall) {
        void this.spaeterErinnern(stand);
      }
      return true;
    }
    if (stand) {
      this.trotzdem.add(eintrag_id!);
    } else {
      const { titel, erinnerung_in_minuten } = fall;
      const wert = { titel, erinnerung_in_minuten, istNeu: true };
      this.eintraege.setzen<Kopf>({ formular, wert, anfang: { titel: '', erinnerung_in_minuten }, titel, seite });
    }
    const text = this.translate.instant(
      `funkprotokollierungDetail.inzwischen.${stand ? 'abgeschlossen' : 'geloescht'}`,
    );
    void this.notifications.showError(text, fall.titel);
    return false;
  }
}
