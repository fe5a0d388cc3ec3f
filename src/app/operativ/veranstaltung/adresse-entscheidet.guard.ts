import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { Store } from '@ngrx/store';
import { wahlMerken } from 'app/letzte-wahl';
import { VERANSTALTUNG_ID_KEY } from 'app/storage-keys';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { getAktuelleVeranstaltungen, getAktuelleVeranstaltungZuletztGewaehlt } from '../app-state/app.state.reducer';

/**
 * The way back can lead to the address of an event chosen before. That event is then the chosen one again: nothing of
 * another may stand, or be reported, under its address. One that names no event leaves the choice as it is.
 */
export const adresseEntscheidet: CanActivateFn = ({ params: { veranstaltungId } }) => {
  const store = inject(Store);
  const gewaehlt = store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt)();
  if (!veranstaltungId || gewaehlt?.veranstaltung_id === veranstaltungId) {
    return true;
  }
  const veranstaltung =
    store
      .selectSignal(getAktuelleVeranstaltungen)()
      ?.find((each) => each.veranstaltung_id === veranstaltungId) ?? gewaehlt;
  // After a change of the tenant it can be an event of the former one.
  if (!veranstaltung) {
    return inject(Router).parseUrl('/veranstaltung-auswaehlen');
  }
  wahlMerken(VERANSTALTUNG_ID_KEY, veranstaltung.veranstaltung_id);
  // The root handlers lead to its home.
  store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  return false;
};
