/*
 * Keeps unsaved input as a local draft: input writes it, opening or loading a case brings it back,
 * and a matching success from the server removes it. The effects read the page through store
 * signals, and since NgRx runs reducers before effects, they see the state that the action has
 * already changed.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { merge, mergeMap, tap } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { leseEntwurf, merkeEntwurf, verwirfEntwurf } from 'app/shared/formular/entwurf';
import { getAktuelleVeranstaltung } from '../../app-state/app.state.reducer';
import * as ui from './funkprotokollierung-detail.actions.ui';
import {
  type Fall,
  getAktuelleMeldung,
  getAktuellerProtokollFall,
  getUngespeichert,
  getWirdGespeichert,
  istLeer,
  type Meldung,
} from './funkprotokollierung-detail.reducer';

/**
 * Case and entry are stored as one draft, so whether it may go is decided for both together.
 */
interface Eingabe {
  fall: Fall;
  meldung: Meldung;
}

/** What is written down and not yet saved outlives the screen and the app, as a draft of its case. */
@Injectable()
export class FunkprotokollierungDetailPageEntwurfEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  private readonly fall = this.store.selectSignal(getAktuellerProtokollFall);
  private readonly meldung = this.store.selectSignal(getAktuelleMeldung);
  private readonly ungespeichert = this.store.selectSignal(getUngespeichert);
  private readonly wirdGespeichert = this.store.selectSignal(getWirdGespeichert);

  /**
   * Restores only if the page still shows the case of the action. When the answer for A arrives
   * with B on screen, the list is empty and A's draft stays out of B's form.
   */
  readonly holen$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.PAGE_STATE_RESET, op.GET_FUNKPROTOKOLL_FALL_ERFOLGREICH),
      mergeMap((action: ui.PageStateResetAction | op.GetFunkprotokollFallErfolgreichAction) => {
        const fall_id = action.type === ui.PAGE_STATE_RESET ? action.payload : action.fall_id;
        return fall_id === (this.fall()?.fall_id ?? '') ? this.holen(fall_id) : [];
      }),
    ),
  );

  /**
   * Must not dispatch: the stream emits the very actions it listens to and would otherwise feed
   * itself forever.
   */
  readonly merken$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(
          ui.PROTOKOLL_FALL_EINGABE,
          ui.MELDUNG_EINGABE,
          ui.MELDUNG_AUSGEWAEHLT,
          ui.NEUER_FALL,
          ui.NEUE_MELDUNG,
          op.POST_FUNKPROTOKOLL_FALL_ERFASSEN,
          op.POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN,
        ),
        tap(() => this.merken()),
      ),
    { dispatch: false },
  );

  /** Another case may be on screen by now. */
  readonly angekommen$ = createEffect(
    () =>
      merge(
        this.actions$.pipe(
          ofType<op.PostFunkprotokollFallErfassenErfolgreichAction>(op.POST_FUNKPROTOKOLL_FALL_ERFASSEN_ERFOLGREICH),
          tap(({ funkprotokollFallRequest: { fall_id, titel } }) =>
            this.verwerfen(fall_id, ({ fall, meldung }) => istLeer(meldung) && fall.titel === titel),
          ),
        ),
        this.actions$.pipe(
          ofType<op.PostFunkprotokollEintragErfassenErfolgreichAction>(
            op.POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_ERFOLGREICH,
          ),
          tap(({ funkprotokollEintragRequest: { fall_id, text } }) =>
            this.verwerfen(fall_id, ({ meldung }) => meldung.text === text),
          ),
        ),
      ),
    { dispatch: false },
  );

  /**
   * Event 'V' and case 'A' give 'funkprotokoll::V::A'. A new case gives 'funkprotokoll::V::', so
   * an event has one draft for new cases.
   */
  private name(fall_id: string | null | undefined): string {
    return `funkprotokoll::${this.veranstaltung()?.veranstaltung_id}::${fall_id ?? ''}`;
  }

  /**
   * The returned actions are dispatched by `holen$` and so pass through `merken$` as well.
   */
  private holen(fall_id: string): Action[] {
    const entwurf = leseEntwurf<Eingabe>(this.name(fall_id))?.eingabe;
    return entwurf
      ? [
          // A stored case may have got another title since.
          ...(fall_id ? [] : [new ui.ProtokollFallEingabeAction(entwurf.fall)]),
          ...(istLeer(entwurf.meldung) ? [] : [new ui.MeldungEingabeAction(entwurf.meldung)]),
        ]
      : [];
  }

  private merken(): void {
    const [fall, meldung] = [this.fall(), this.meldung()];
    // There are three outcomes. Unsaved input is written; with nothing unsaved and nothing being
    // sent, the draft goes; while saving is under way it stays until `angekommen$` hears of
    // success, so a failed request does not cost the text.
    if (fall && meldung && this.ungespeichert()) {
      merkeEntwurf<Eingabe>(this.name(fall.fall_id), { eingabe: { fall, meldung }, stand: { fall, meldung } });
    } else if (!this.wirdGespeichert()) {
      verwirfEntwurf(this.name(fall?.fall_id));
    }
  }

  private verwerfen(fall_id: string | null | undefined, istAngekommen: (eingabe: Eingabe) => boolean): void {
    // A case typed as new has its draft under the empty id, though the request that saved it
    // already carries a real one, so both names are tried.
    for (const name of [this.name(''), this.name(fall_id)]) {
      const entwurf = leseEntwurf<Eingabe>(name);
      // Compares the draft with what was sent. If 'Rauch' was sent and the draft says 'Rauch im
      // Zelt' by now, it is kept.
      if (entwurf && istAngekommen(entwurf.eingabe)) {
        verwirfEntwurf(name);
      }
    }
  }
}
