import { Action, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { operationOf } from 'vrek/store';
import { AufgabeIds } from './aufgabe-ids';

/** What the server has for the form of one task, and how the question for each of it stands. */
type AufgabeFormularState<Antworten> = {
  /** Answers for any other task are dropped: its words would be sent as this one's. */
  aktuelleAufgabe: AufgabeIds | null;
} & { [Feld in keyof Antworten]: Antworten[Feld] | null } & {
  [Feld in keyof Antworten & string as `${Feld}Laden` | `${Feld}Fehler`]: boolean;
};

type FormularAction = Action & { aufgabe?: AufgabeIds; aufgabe_id?: string; payload?: unknown };

/**
 * The slice of a form that extends `AufgabeFormularPage`: they differ only in their actions and in what they ask for.
 * `fragen` has the type of the request for each field.
 */
export function aufgabeFormularSlice<Antworten>(
  feature: string,
  ui: { PAGE_STATE_RESET: string; AKTUELLE_AUFGABE_SETZEN: string },
  fragen: Record<keyof Antworten & string, string>,
) {
  type State = AufgabeFormularState<Antworten>;
  const felder = Object.entries(fragen);
  const initialPageState = Object.assign(
    { aktuelleAufgabe: null },
    ...felder.map(([feld]) => ({ [feld]: null, [`${feld}Laden`]: false, [`${feld}Fehler`]: false })),
  ) as State;

  function pageReducer(state = initialPageState, action: FormularAction): State {
    switch (action.type) {
      case APP_RESET_ACTION:
      case ui.PAGE_STATE_RESET:
        return initialPageState;
      case ui.AKTUELLE_AUFGABE_SETZEN:
        return { ...state, aktuelleAufgabe: action.aufgabe! };
    }
    const operation = operationOf(action);
    const [feld] = felder.find(([, frage]) => frage === operation?.request) ?? [];
    return feld && action.aufgabe_id === state.aktuelleAufgabe?.aufgabe_id
      ? {
          ...state,
          ...(operation!.state === 'succeeded' && { [feld]: action.payload }),
          [`${feld}Laden`]: operation!.state === 'requested',
          [`${feld}Fehler`]: operation!.state === 'failed',
        }
      : state;
  }

  const getModuleState = createFeatureSelector<{ page: State }>(feature);
  const getPageState = createSelector(getModuleState, (state) => state.page);
  const getAktuelleAufgabe = createSelector(getPageState, (state) => state.aktuelleAufgabe);
  /** Something that the form is to show has never arrived. */
  const getIstUnvollstaendig = createSelector(getPageState, (state) =>
    felder.some(([feld]) => state[feld as keyof State] === null && state[`${feld}Fehler` as keyof State]),
  );
  return {
    initialPageState,
    pageReducer,
    reducers: { page: pageReducer },
    getModuleState,
    getPageState,
    getAktuelleAufgabe,
    getIstUnvollstaendig,
  };
}
