import { inject } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import type { Action } from '@ngrx/store';
import { firstValueFrom, type Observable } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { NotificationService } from '@lumra-app/providers';
import type { RequestError } from 'vrek/store';
import { FotoAblage } from '../bilder/foto-ablage';
import { fotosIn } from '../bilder/foto-ids';
import { CommandService, istAblehnung, nichtUebertragen } from './command.service';
import { BEDENKZEIT, Eintraege } from './eintraege.service';
import type { Eintrag } from './eintrag';
import { NeuerVersuch } from './neuer-versuch.service';

interface Regeln<T, Stand> {
  /** With this begin the names of the entries; the id of the record that they are for follows. */
  praefix: string;
  /** What the server shows of the record. */
  frage: (id: string) => Observable<Stand | null>;
  /** What comes next to bring an entry to the server; null once all of it is there. A photo has an id there by then. */
  schritt: (eintrag: Eintrag<T>, stand: Stand, uploadId: string) => Schritt | null;
  angekommen?: (eintrag: Eintrag<T>) => void;
}

interface Schritt {
  befehl: Action;
  /** Why the user has to decide first. */
  einwand?: string;
}

/**
 * Brings entries to the server without their form, also in a later run of the app: what has no photo first, then photo by
 * photo. For each record one command leaves after the other, and what the server shows decides what comes next, so a lost
 * answer or a restart needs no rules of its own. To be made in a service.
 */
export class Zustellung<T, Stand extends object> {
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);
  private readonly notifications = inject(NotificationService);
  /** The run of each record. All of them end with the session. */
  private laufende = new Map<string, Promise<void>>();

  constructor(private readonly regeln: Regeln<T, Stand>) {
    inject(NeuerVersuch).anlass$.subscribe(() =>
      new Set(this.eintraege.mitPraefix(regeln.praefix).map((eintrag) => this.idOf(eintrag))).forEach((id) => {
        void this.bringen(id);
        this.fuer(id).forEach((eintrag) => void this.hochladen(eintrag));
      }),
    );
    inject(Actions)
      .pipe(ofType(APP_RESET_ACTION))
      .subscribe(() => (this.laufende = new Map()));
  }

  /** The entries for a record, the oldest first. */
  fuer(id: string): Eintrag<T>[] {
    return this.eintraege.mitPraefix<T>(`${this.regeln.praefix}${id}::`).reverse();
  }

  /** The user wants it to be there. `gezeigt` is what they see of the record: with that the first command leaves at once. */
  async senden(eintrag: Eintrag<T>, gezeigt?: Stand): Promise<void> {
    this.eintraege.widerrufen(eintrag);
    this.eintraege.aendern(eintrag, { lage: 'inZustellung' });
    const id = this.idOf(eintrag);
    await (fotosIn(eintrag.wert).length
      ? this.hochladen(eintrag)
      : this.bringen(id, this.laufende.has(id) ? undefined : gezeigt));
  }

  /**
   * The user decides what becomes of it: the server does not want it, or it would take something from others unseen. They
   * are told why where nobody else tells them.
   */
  anhalten({ id }: Pick<Eintrag, 'id'>, grund?: string): void {
    const eintrag = this.eintraege.finde(id);
    if (eintrag) {
      this.eintraege.aendern(eintrag, { lage: 'abgelehnt' });
      void (grund && this.notifications.showError(grund, eintrag.titel));
    }
  }

  /** Nothing else waits for the slow upload of a photo. */
  private async hochladen(eintrag: Eintrag<T>): Promise<void> {
    const [bildId] = fotosIn(eintrag.wert);
    if (bildId) {
      await this.fotos.hochladen(bildId);
      await this.bringen(this.idOf(eintrag));
    }
  }

  /** One run after the other. */
  private bringen(id: string, gezeigt?: Stand): Promise<void> {
    const { laufende } = this;
    const lauf = (laufende.get(id) ?? Promise.resolve())
      .then(() => this.laufen(id, laufende, gezeigt))
      .catch((error) => reportError(error)) // a failed run must not hold up the next
      .then(() => {
        if (laufende.get(id) === lauf) {
          laufende.delete(id);
          this.liegenLassen(id);
        }
      });
    laufende.set(id, lauf);
    return lauf;
  }

  private async laufen(id: string, laufende: typeof this.laufende, gezeigt?: Stand): Promise<void> {
    let stand = gezeigt ?? (this.naechster(id) && (await this.frage(id)));
    let eintrag = this.naechster(id); // the user may have entered something else meanwhile
    while (stand && eintrag && laufende === this.laufende) {
      const schritt = this.schritt(eintrag, stand);
      if (!schritt) {
        this.eintraege.mitPraefix(eintrag.formular).forEach((each) => this.eintraege.verwerfen(each.id));
        this.regeln.angekommen?.(eintrag);
      } else if (schritt.einwand) {
        this.anhalten(eintrag, schritt.einwand);
      } else {
        stand = await this.ausfuehren(eintrag, schritt.befehl);
      }
      eintrag = this.naechster(id);
    }
  }

  /** Gives what the server shows once it has done the command, or does not want it; null if nobody knows. */
  private async ausfuehren(eintrag: Eintrag<T>, befehl: Action): Promise<Stand | null> {
    this.eintraege.aendern(eintrag, { lage: 'inZustellung' });
    const ausgang = await this.commands.ausgang(befehl);
    const bis = Date.now() + (ausgang === 'abgelehnt' ? 0 : BEDENKZEIT);
    for (;;) {
      const stand = await this.frage(this.idOf(eintrag));
      const schritt = stand && this.schritt(eintrag, stand);
      if (!schritt || schritt.befehl.type !== befehl.type) {
        return stand;
      } else if (Date.now() >= bis) {
        if (ausgang === 'verloren') {
          return null; // for the next attempt
        }
        this.anhalten(eintrag, schritt.einwand);
        return stand;
      }
      await new Promise((resolve) => setTimeout(resolve, 1000));
    }
  }

  /**
   * Without what comes before them photos say nothing: they wait for it, but not for each other. Of that only the last counts:
   * another window may have had one until it closed.
   */
  private naechster(id: string): Eintrag<T> | undefined {
    const eintraege = this.fuer(id);
    const naechster =
      eintraege.filter(({ wert }) => !fotosIn(wert).length).at(-1) ??
      eintraege.find((eintrag) => eintrag.lage !== 'abgelehnt' && this.uploadId(eintrag));
    return naechster?.lage === 'abgelehnt' ? undefined : naechster;
  }

  private schritt(eintrag: Eintrag<T>, stand: Stand): Schritt | null {
    return this.regeln.schritt(eintrag, stand, this.uploadId(eintrag));
  }

  private uploadId({ wert }: Eintrag<T>): string {
    const [bildId] = fotosIn(wert);
    return (bildId && this.fotos.finde(bildId)?.uploadId) ?? '';
  }

  /** What did not get through is on its way no more. */
  private liegenLassen(id: string): void {
    this.fuer(id)
      .filter(({ lage }) => lage === 'inZustellung')
      .filter(({ wert }) => !fotosIn(wert).some((bildId) => this.fotos.wirdHochgeladen(bildId)))
      .forEach((eintrag) => this.eintraege.aendern(eintrag, { lage: 'verloren' }));
  }

  /** Null if nobody answers. A record that is not there any more, or not for this user, is not asked for again. */
  private async frage(id: string): Promise<Stand | null> {
    try {
      return await firstValueFrom(this.regeln.frage(id), { defaultValue: null }); // none for whoever leaves the tenant
    } catch (error) {
      if (istAblehnung(error as RequestError)) {
        this.fuer(id).forEach((eintrag) => this.anhalten(eintrag, nichtUebertragen));
      }
      return null;
    }
  }

  private idOf({ formular }: Eintrag): string {
    return formular.slice(this.regeln.praefix.length).split('::')[0];
  }
}
