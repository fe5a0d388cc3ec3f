import type { Action, MetaReducer } from '@ngrx/store';
import { MANDANT_SETZEN, MandantSetzenAction } from '@lumra-app/mandant/actions';
import { getMandant } from '@lumra-app/mandant/reducer';

/** A screen's slice. The tenant choice itself is still on screen when the tenant changes. */
const istSeite = (feature: string) => feature.endsWith('Page') && feature !== 'MandantenAuswahlPage';

const wechselt = (state: object, { type, mandant }: Action & Pick<Partial<MandantSetzenAction>, 'mandant'>) =>
  type === MANDANT_SETZEN && mandant?.mandant_id !== getMandant(state)?.mandant_id;

/** With another tenant every screen begins anew: it would show the former one's data until its own have come. */
export const beginAnewWithTenant: MetaReducer<object> = (reducer) => (state, action) =>
  reducer(
    state && wechselt(state, action)
      ? Object.fromEntries(Object.entries(state).filter(([feature]) => !istSeite(feature)))
      : state,
    action,
  );
