import { computed, effect, inject, linkedSignal, signal, Signal, untracked } from '@angular/core';
import { Action, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom, timer } from 'rxjs';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { Befehlsfolge } from 'app/shared/formular/befehlsfolge';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe, type Formular } from 'app/shared/formular/eingabe';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { type Eintrag, fehlt, istWeg } from 'app/shared/formular/eintrag';
import { parseUtc } from 'vrek/utc';
import { formularOf, type Ziel, zielOf } from '../fall-formular';
import { erinnerungOf } from './funkprotokollierung-detail.effects.ui';
import { type Fall, getPageState, type Meldung, neuerFall } from './funkprotokollierung-detail.reducer';

/** What is typed about a case as a whole. */
interface Kopf {
  titel: string;
  erinnerung_in_minuten: number;
  /** The server does not have the case. */
  istNeu?: boolean;
}

/** What is typed of one entry. It has its id and its time from the first letter on, unless the user gives another time. */
export interface Text {
  eintrag_id: string;
  melder: string;
  text: string;
  melde_zeitpunkt_utc: string;
}

/** How a case stands at the server. */
type Lage =
  | 'neu'
  /** Taken a moment ago: that the server does not show it yet is no failure. */
  | 'genommen'
  /** Nobody has asked, or the answer is still to come. */
  | 'unbekannt'
  | 'gezeigt'
  /** It was shown, and is there no longer. */
  | 'geloescht'
  | 'nieDagewesen';

const ohneTitel: Kopf = { titel: '', erinnerung_in_minuten: 5 };
const ohneText: Text = { eintrag_id: '', melder: '', text: '', melde_zeitpunkt_utc: '' };

/** So long a command waits for the one before it. */
const GEDULD = 5000;

const uebergabeOf = (fall: string) => `uebergabe${fall}`;

/** What somebody else has changed as well waits until the user has decided. */
const istBereit = ({ istOffen, inzwischen }: { istOffen: () => boolean; inzwischen: () => unknown }) =>
  istOffen() && !inzwischen();

/**
 * What is written for one case after the other. All that is sent for a case leaves in its order, a new case before its
 * entries: they stand in the log as they arrive.
 */
export class FallEingabe {
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly uuids = inject(UuidService);
  private readonly store = inject(Store);
  private readonly page = this.store.selectSignal(getPageState);

  readonly fallId = signal('');
  /** Nothing has been typed, or what was typed has not been sent. */
  private readonly istBegonnen = signal(false);
  /** Settled when the next command for the case can leave. */
  private letzterBefehl: Promise<unknown> = Promise.resolve();
  private readonly formular = () => formularOf(this.veranstaltungId(), this.fallId());
  readonly lage = computed((): Lage => {
    const neuer = this.eintraege.mitPraefix<Partial<Kopf>>(this.formular()).find(({ wert }) => wert.istNeu);
    if (this.istBegonnen() || (neuer && fehlt(neuer))) {
      return 'neu';
    }
    const { fallStand, fehlenderFall } = this.page();
    const fehltDort = fehlenderFall === this.fallId();
    if (fallStand?.fall_id === this.fallId()) {
      return fehltDort ? 'geloescht' : 'gezeigt';
    }
    return neuer ? 'genommen' : fehltDort ? 'nieDagewesen' : 'unbekannt';
  });
  readonly istNeu = computed(() => this.lage() === 'neu');

  /** What is done with the case or an entry, not written. */
  readonly befehle = new Befehlsfolge(
    () => new op.GetFunkprotokollFallAction(this.veranstaltungId() ?? '', this.fallId()),
  );

  /** All that is here of a case goes by its name. */
  private readonly titel = ({ titel }: Partial<Kopf> = this.kopf.wert()) => titel || this.text('neuerFall');
  /** The case is only found in the log of its event. */
  private readonly seite = () => {
    const [fall, veranstaltung] = [this.fallId(), this.veranstaltungId()!].map((id) => encodeURIComponent(id));
    return `/funkprotokollierung/funkprotokollierung-detail/${fall};veranstaltungId=${veranstaltung}`;
  };

  readonly kopf: Eingabe<Kopf> = new Eingabe<Kopf>(this.formular, ohneTitel, {
    titel: this.titel,
    /** Whoever only changes the time of the reminder does not touch the title. */
    senden: this.derReiheNach(({ wert, anfang, titel }, ziel) =>
      wert.istNeu || wert.titel !== anfang.titel
        ? new op.PostFunkprotokollFallErfassenAction({ ...erinnerungOf(ziel, wert), titel: wert.titel }, { titel })
        : new op.PostFunkprotokollFallErinnerungSetzenAction(erinnerungOf(ziel, wert), { titel }),
    ),
    beweis: (eintrag) => {
      const { istNeu, ...kopf } = eintrag.wert;
      return { fall_id: zielOf(eintrag).fall_id, ...(!istNeu && kopf) };
    },
    seite: this.seite,
  });

  /** The entry that is open for correction. */
  readonly korrigierte = signal<Meldung | null>(null);
  private readonly meldungen: Formular<Text> = {
    titel: () => this.titel(),
    /** Without its case it would belong to nothing. What was sent before of the same entry must not come after it. */
    senden: this.derReiheNach(({ id, titel, um, wert }, ziel) => {
      const fall = formularOf(ziel.veranstaltung_id, ziel.fall_id);
      this.eintraege
        .mitPraefix<Text>(`${fall}::meldung`)
        .filter((each) => each.wert.eintrag_id === wert.eintrag_id && each.um < um)
        .forEach((each) => this.eintraege.verwerfen(each.id));
      return this.eintraege.offener<Kopf>(fall)?.wert.istNeu
        ? null
        : new op.PostFunkprotokollEintragErfassenAction({ ...ziel, ...wert }, { titel, gesagtIn: id });
    }),
    beweis: ({ wert }) => wert,
    seite: this.seite,
  };
  readonly neueMeldung = new Eingabe<Text>(() => `${this.formular()}::meldung`, ohneText, {
    ...this.meldungen,
    sofortFrei: true,
  });
  private readonly korrekturen = () => `${this.formular()}::korrektur::`;
  readonly korrektur = new Eingabe<Text>(
    () => this.korrekturen() + this.korrigierte()?.eintrag_id,
    ohneText,
    this.meldungen,
  );
  /** The entries of which a correction lies here that was not sent, or did not arrive. */
  readonly mitKorrektur = computed(() => this.eintraege.offeneMitPraefix(this.korrekturen()));
  readonly meldung = computed(() => (this.korrigierte() ? this.korrektur : this.neueMeldung));
  readonly istLeer = computed(() => {
    const { melder, text } = this.meldung().wert();
    return !(melder + text).trim();
  });
  readonly kannSpeichern = computed(() => !!this.fall() && [this.kopf, this.meldung()].some(istBereit));

  /** Also after a lost answer there is one incident for a hand-over. */
  readonly uebergabe = new Eingabe(() => uebergabeOf(this.formular()), true, {
    titel: () => this.titel(),
    /** Incident management needs all of it. */
    senden: this.derReiheNach(({ id, titel, um }, ziel) => {
      const bisherige = this.eintraege.mitPraefix(formularOf(ziel.veranstaltung_id, ziel.fall_id));
      if (bisherige.some((each) => fehlt(each) && each.um < um)) {
        void this.notifications.showError(this.text('nichtUebergeben'), titel);
        return null;
      }
      return new incidents.PostIncidentAnlegenAusFunkprotokollAction({ incident_id: id, ...ziel }, { titel });
    }),
    seite: this.seite,
  });

  /** The case as the server last showed it. */
  private readonly stand = computed(() => (this.lage() === 'gezeigt' ? this.page().fallStand : null));
  /** What is on screen; a reload that fails takes nothing off it. */
  readonly fall = linkedSignal<string, Fall | null>({
    source: this.fallId,
    computation: (fall_id, vorher) => {
      if (!this.veranstaltungId() || this.lage() === 'geloescht') {
        return null;
      }
      if (this.istNeu()) {
        const [kopf, ziel] = [this.kopf.wert(), zielOf({ formular: this.formular(), um: Date.now() })];
        return { ...neuerFall(), ...kopf, ...erinnerungOf(ziel, kopf) };
      }
      return (this.stand() && this.page().protokollFall) ?? (vorher?.source === fall_id ? vorher.value : null);
    },
  });

  /** The entries of the case. One that somebody has deleted stays in reach as long as a correction of it lies here. */
  readonly alleMeldungen = computed(() => {
    const vorhandene = this.fall()?.eintraege ?? [];
    const korrigierte = this.eintraege.mitPraefix<Text>(this.korrekturen()).map(({ anfang }) => anfang as Meldung);
    const geloeschte = new Map(korrigierte.map((each) => [each.eintrag_id, each]));
    vorhandene.forEach(({ eintrag_id }) => geloeschte.delete(eintrag_id));
    return [...geloeschte.values(), ...vorhandene];
  });

  constructor(private readonly veranstaltungId: Signal<string | undefined>) {
    effect(() => {
      const [stand, korrigierte] = [this.stand(), this.korrigierte()];
      const kopf = this.istNeu() ? ohneTitel : stand;
      const eintrag = stand?.eintraege?.find(({ eintrag_id }) => eintrag_id === korrigierte?.eintrag_id) ?? korrigierte;
      untracked(() => {
        if (kopf) {
          const { titel, erinnerung_in_minuten } = kopf;
          this.kopf.geladen({ titel, erinnerung_in_minuten });
        }
        if (eintrag) {
          const { melder, text, melde_zeitpunkt_utc, eintrag_id } = eintrag;
          const zeitpunkt = parseUtc(melde_zeitpunkt_utc)?.toISOString() ?? '';
          this.korrektur.geladen({ eintrag_id: eintrag_id!, melder, text, melde_zeitpunkt_utc: zeitpunkt });
        }
      });
    });
    effect(() => {
      const istGeloescht = this.lage() === 'geloescht';
      // Whoever is deleting the case drops what is here of it as well, once the answer has come.
      if ((istGeloescht || this.lage() === 'nieDagewesen') && !this.befehle.laeuft()) {
        untracked(() => this.neuAnlegen(istGeloescht));
      }
    });
  }

  /** Without an id it is a new case. */
  oeffnen(fallId = ''): void {
    this.fallId.set(fallId || this.uuids.generateUUID());
    this.istBegonnen.set(!fallId || !!this.eintraege.offener<Kopf>(this.formular())?.wert.istNeu);
    this.korrigierte.set(null);
    this.letzterBefehl = Promise.resolve();
  }

  /** What the server may still refuse stands in the log: if it has, its text is here, and not to be written twice. */
  korrigieren(eintrag: Meldung): void {
    const hiesiger = this.neueMeldung
      .ungesendete()
      .find((each) => each.wert.eintrag_id === eintrag.eintrag_id && !istWeg(each));
    this.korrigierte.set(hiesiger ? null : eintrag);
    this.neueMeldung.korrigieren(hiesiger ?? null);
  }

  /** A new case of which nothing is left was none. */
  kopfSetzen(aenderung: Partial<Kopf>): void {
    const { titel } = { ...this.kopf.wert(), ...aenderung };
    const istEtwas = !!titel || this.kopf.istGescheitert();
    this.kopf.setzen({ ...aenderung, istNeu: (istEtwas && this.istNeu()) || undefined });
  }

  meldungSetzen(aenderung: Partial<Text>): void {
    const meldung = this.meldung();
    const { eintrag_id, melde_zeitpunkt_utc } = meldung.wert();
    meldung.setzen({
      eintrag_id: eintrag_id || this.uuids.generateUUID(),
      melde_zeitpunkt_utc: melde_zeitpunkt_utc || new Date().toISOString(),
      ...aenderung,
    });
    if (this.istLeer() && !this.korrigierte() && !meldung.istGescheitert()) {
      meldung.verwerfen();
    }
  }

  /**
   * Sends what the user has changed, and nothing else: somebody may have changed the rest. The fields are free when it
   * returns. Gives a new entry, if it has been stored.
   */
  async speichern(): Promise<Meldung | null> {
    const [fall, meldung] = [this.fall()!, this.meldung()];
    const mitKopf = this.istNeu() || this.kopf.istOffen();
    if (this.istNeu()) {
      this.anlegen();
      const wartende = this.neueMeldung.ungesendete().filter((each) => !istWeg(each) && !meldung.korrigiert(each));
      wartende.forEach((eintrag) => void this.neueMeldung.senden(eintrag));
    } else if (istBereit(this.kopf)) {
      void this.kopf.senden();
    }
    if (this.istLeer() || !istBereit(meldung)) {
      return null;
    }
    const gesendet = meldung.senden();
    const eintrag = this.neueMeldung.ungesendete().at(-1)!;
    if (this.korrigierte() || !(await gesendet)) {
      return null;
    }
    // A new entry puts the reminder off, but never brings forward what a colleague has set.
    const erinnerung = erinnerungOf(zielOf(eintrag), fall);
    const istFaellig = !(parseUtc(fall.erinnerung_zeitpunkt_utc)! > parseUtc(erinnerung.erinnerung_zeitpunkt_utc)!);
    // Whoever has gone to another tenant meanwhile would send it there.
    if (!mitKopf && istFaellig && this.veranstaltungId() === erinnerung.veranstaltung_id) {
      const titel = this.translate.instant('funkprotokollierungListe.erinnern', fall); // the entry itself has arrived
      this.store.dispatch(new op.PostFunkprotokollFallErinnerungSetzenAction(erinnerung, { titel }));
    }
    return { ...eintrag.wert, fall_id: fall.fall_id };
  }

  /** What is here of a case goes with it, and the correction of an entry with that. */
  verwerfen({ fall_id, eintrag_id }: Pick<Meldung, 'fall_id'> & Partial<Meldung>): void {
    const fall = formularOf(this.veranstaltungId(), fall_id!);
    const formulare = eintrag_id ? [`${fall}::korrektur::${eintrag_id}`] : [fall, uebergabeOf(fall)];
    const eigene = formulare.flatMap((formular) => this.eintraege.mitPraefix(formular));
    eigene.forEach((each) => (this.istNeu() ? this.eintraege.verwerfen(each.id) : this.eintraege.mitgeben(each)));
  }

  /** The server does not have the case, or no longer: what is here of it makes a new one. */
  private neuAnlegen(istGeloescht: boolean): void {
    const eigene = this.eintraege.mitPraefix(this.formular());
    if (!eigene.length) {
      return; // nobody misses it
    }
    const { titel, erinnerung_in_minuten } = this.kopf.wert();
    for (const eintrag of eigene) {
      if (eintrag.formular === this.formular()) {
        this.kopf.verwerfen(eintrag); // the title on screen counts alone, not one sent before it
      } else {
        const formular = eintrag.formular.replace(/korrektur::.*/, `meldung::${eintrag.id}`); // there is nothing to correct
        this.eintraege.aendern(eintrag, { formular, lage: 'verloren' });
      }
    }
    this.korrigierte.set(null);
    this.istBegonnen.set(true);
    this.kopf.geladen(ohneTitel);
    // The server may not have shown it this time: what is here knows its name.
    this.kopfSetzen({ titel: titel || eigene[0].titel, erinnerung_in_minuten });
    if (istGeloescht) {
      const kopf = this.eintraege.aendern(this.eintraege.offener(this.formular())!, { lage: 'verloren' });
      void this.notifications.showError(this.text('inzwischenGeloescht'), kopf.titel);
    }
  }

  private anlegen(): void {
    if (this.istNeu() && !this.kopf.wirdGesendet()) {
      this.kopf.setzen({ istNeu: true });
      this.letzterBefehl = this.kopf.senden();
      this.istBegonnen.set(false); // from here on its entry says how it stands
    }
  }

  /** Sends the command for an entry after the one before, unless it has none. */
  private derReiheNach<T>(befehlFuer: (eintrag: Eintrag<T>, ziel: Ziel) => Action | null) {
    return (eintrag: Eintrag<T>): Promise<boolean> => {
      this.anlegen();
      const vorher = this.letzterBefehl;
      const gesendet = vorher.then(() => {
        // Meanwhile it may have been refused with another one, or its user may have signed out.
        const befehl = this.eintraege.gesendeter(eintrag.formular) ? befehlFuer(eintrag, zielOf(eintrag)) : null;
        return !!befehl && this.commands.send(befehl);
      });
      this.letzterBefehl = vorher
        .then(() => Promise.race([gesendet, firstValueFrom(timer(GEDULD))]))
        .then(() => firstValueFrom(timer(0))); // in a task of its own: by then its entry says what has become of it
      return gesendet;
    };
  }

  private text(key: string): string {
    return this.translate.instant(`funkprotokollierungDetail.${key}`);
  }
}
