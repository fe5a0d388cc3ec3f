import { Action, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { operationOf } from 'vrek/store';
import { AufgabeIds } from './aufgabe-ids';

/** Something that a form has asked the server for. */
interface Abfrage<T> {
  stand: T | null;
  laden: boolean;
  fehler: boolean;
}

const niemalsGefragt = { stand: null, laden: false, fehler: false };

/** What the server has for the form of one task: the words, and the ids of the photos. */
export interface AufgabeFormularState<Text, BildIds> {
  /** Answers for any other task are dropped: its words would be sent as this one's. */
  aktuelleAufgabe: AufgabeIds | null;
  text: Abfrage<Text>;
  bildIds: Abfrage<BildIds>;
}

type FormularAction = Action & { aufgabe?: AufgabeIds; aufgabe_id?: string; payload?: unknown };

/** The slice of a form that extends `AufgabeFormularPage`: they differ only in their actions and in what they ask for. */
export function aufgabeFormularSlice<Text, BildIds>(
  feature: string,
  ui: { PAGE_STATE_RESET: string; AKTUELLE_AUFGABE_SETZEN: string },
  fragen: { text: string; bildIds: string },
) {
  type State = AufgabeFormularState<Text, BildIds>;
  const initialPageState: State = { aktuelleAufgabe: null, text: niemalsGefragt, bildIds: niemalsGefragt };

  function pageReducer(state = initialPageState, action: FormularAction): State {
    switch (action.type) {
      case APP_RESET_ACTION:
      case ui.PAGE_STATE_RESET:
        return initialPageState;
      case ui.AKTUELLE_AUFGABE_SETZEN:
        return { ...state, aktuelleAufgabe: action.aufgabe! };
    }
    const operation = operationOf(action);
    const feld = operation?.request === fragen.text ? 'text' : operation?.request === fragen.bildIds ? 'bildIds' : null;
    if (!operation || !feld || action.aufgabe_id !== state.aktuelleAufgabe?.aufgabe_id) {
      return state;
    }
    const { stand } = state[feld];
    const danach = {
      requested: { stand, laden: true, fehler: false },
      succeeded: { stand: action.payload, laden: false, fehler: false },
      failed: { stand, laden: false, fehler: true },
    };
    return { ...state, [feld]: danach[operation.state] };
  }

  const getModuleState = createFeatureSelector<{ page: State }>(feature);
  const getPageState = createSelector(getModuleState, (state) => state.page);
  const getText = createSelector(getPageState, (state) => state.text);
  const getBildIds = createSelector(getPageState, (state) => state.bildIds);
  return {
    initialPageState,
    pageReducer,
    reducers: { page: pageReducer },
    getModuleState,
    getPageState,
    getAktuelleAufgabe: createSelector(getPageState, (state) => state.aktuelleAufgabe),
    getText: createSelector(getText, ({ stand }) => stand),
    getTextLaden: createSelector(getText, ({ laden }) => laden),
    getTextFehler: createSelector(getText, ({ fehler }) => fehler),
    getBildIds: createSelector(getBildIds, ({ stand }) => stand),
    getBildIdsLaden: createSelector(getBildIds, ({ laden }) => laden),
    getBildIdsFehler: createSelector(getBildIds, ({ fehler }) => fehler),
    getLaden: createSelector(getText, getBildIds, (...abfragen) => abfragen.some(({ laden }) => laden)),
    getLadefehler: createSelector(getText, getBildIds, (...abfragen) => abfragen.some(({ fehler }) => fehler)),
    getTextFehlt: createSelector(getText, ({ laden, fehler }) => laden || fehler),
  };
}
