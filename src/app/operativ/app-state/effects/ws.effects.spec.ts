/*
 * Runs WsEffects against a real store and checks which queries follow a websocket message, and in
 * what order. Before each test event A is made the chosen one; report then dispatches one change
 * message and returns the names of the queries that came out of it. No effect here answers those
 * queries, so nothing is really loaded.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { WsReadModelUpdatedAction, WsVerbundenAction, WsWiederVerbundenAction } from 'app/websocket.actions';
import { AktuelleVeranstaltungSetzenAction } from '../actions/veranstaltung.actions';
import { globalFeatureName, reducers } from '../app.state.reducer';
import { WsEffects } from './ws.effects';

const [aktuelle, deckblatt, berechtigung, mitteilung] = [
  'GetVeranstaltungenAktuelle',
  'GetVeranstaltungDeckblatt',
  'GetVeranstaltungBerechtigung',
  'GetVeranstaltungMitteilungBerechtigung',
];

describe('WsEffects', () => {
  let store: Store;
  let queries: string[];

  // Gives the result as soon as dispatch returns, which works because the store and these effects
  // run synchronously. The list is replaced first, so that each report counts for itself.
  const report = (entity_type: string | null, entity_part: string | null, entity = '{"veranstaltung_id":"A"}') => {
    queries = [];
    store.dispatch(new WsReadModelUpdatedAction({ entity_type, entity_part, entity }));
    return queries;
  };

  beforeEach(() => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, reducers),
        EffectsModule.forRoot([WsEffects]),
      ],
    });
    store = TestBed.inject(Store);
    const a = { veranstaltung_id: 'A', titel: 'A' };
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([a]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(a));
    TestBed.inject(ScannedActionsSubject).subscribe(({ type }) => {
      // Picks the name out of a query's type: "[VeranstaltungenModul] GetVeranstaltungDeckblatt
      // laden" gives GetVeranstaltungDeckblatt. Types of another form give no match and are passed
      // over.
      const [, query] = /^\[VeranstaltungenModul] (\w+) laden$/.exec(type) ?? [];
      if (query) {
        queries.push(query);
      }
    });
  });

  // The expected order is that of the effects in the class. VER.VERANST with STATUS meets two
  // rules, the general one with three queries and the one for the status, hence deckblatt twice.
  it.each([
    ['VER.VERANST', 'STATUS', [aktuelle, deckblatt, berechtigung, deckblatt]],
    ['ver.veranst', 'status', [aktuelle, deckblatt, berechtigung, deckblatt]],
    ['VER.VERANST', 'BERECHTIGUNG', [aktuelle, deckblatt, berechtigung, berechtigung]],
    ['VER.VERANST', null, [aktuelle, deckblatt, berechtigung]],
    ['VER.ROL', 'MITTEILUNG', [deckblatt, mitteilung, berechtigung]],
    ['VER.CHECKL', 'BERECHTIGUNG', [berechtigung]],
    ['VER.DOK', 'STATUS', []],
    ['VER.AUFG', 'STATUS', []],
    [null, null, []],
  ])('loads anew what belongs to %s with part %s', (type, part, expected) => {
    expect(report(type, part)).toEqual(expected);
  });

  it.each([new WsVerbundenAction(), new WsWiederVerbundenAction()])('loads all anew on $type', (verbunden) => {
    queries = [];
    store.dispatch(verbunden);
    expect(queries).toEqual([aktuelle, deckblatt, berechtigung, mitteilung]);
  });

  // The third report shows that the streams still answer after the two that gave nothing.
  it('goes on after an unreadable record and leaves other events alone', () => {
    expect(report('VER.ROL', null, 'kein JSON')).toEqual([]);
    expect(report('VER.ROL', null, '{"veranstaltung_id":"B"}')).toEqual([]);
    expect(report('VER.ROL', null)).toEqual([deckblatt, berechtigung]);
  });
});
