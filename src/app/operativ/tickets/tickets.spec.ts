/*
 * Tests the path from load action to stored tickets with the real modules and a fake server. The
 * first test changes the tenant while a query is open and shows that the tickets of the former one
 * neither stay nor return. The second shows which reports of the server lead to a new query.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { MandantModule } from '@lumra-app/mandant';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { beginAnewWithTenant } from 'app/tenant-change.reducer';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import * as ui from './tickets.actions.ui';
import { TicketsPageModule } from './tickets.module';
import { getPageState } from './tickets.reducer';

describe('sent tickets', () => {
  let store: Store;
  let http: HttpTestingController;

  // Gives the ids, or undefined while the state holds no list.
  const tickets = () =>
    store
      .selectSignal(getPageState)()
      .troubleTicketsGesendete?.map((each) => each.troubleticket_id);
  // Matching also takes the requests out of the open ones, so each call gives just those made
  // since the last.
  const queries = () => http.match(({ url }) => url.endsWith('/troubleticket/gesendete'));

  beforeEach(() => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot({}, { metaReducers: [beginAnewWithTenant] }),
        EffectsModule.forRoot(),
        MandantModule,
        TicketsPageModule,
      ],
      providers: [provideHttpClientTesting()],
    });
    store = TestBed.inject(Store);
    http = TestBed.inject(HttpTestingController);
    store.dispatch(new MandantSetzenAction({ mandant_id: 'A', beschreibung: 'A' }));
  });

  it('leave with their tenant, and a late answer does not bring them back', async () => {
    store.dispatch(new ui.PageLoadDataAction());
    queries()[0].flush([{ troubleticket_id: '1' }]);
    expect(tickets()).toEqual(['1']);

    store.dispatch(new ui.PageLoadDataAction());
    // The second query of tenant A is taken but left unanswered, so that it is still open when the
    // tenant changes.
    const [late] = queries();
    await Promise.resolve(); // who asks at the same moment shares the answer
    store.dispatch(new MandantSetzenAction({ mandant_id: 'B', beschreibung: 'B' }));
    expect(tickets()).toBeUndefined();
    store.dispatch(new ui.PageLoadDataAction());
    // A cancelled request can no longer deliver, so the tickets of A cannot get into the state of
    // B.
    expect(late.cancelled).toBe(true);
    // The reducer keeps its list when a query fails. A failure therefore would show tickets of A,
    // had any been left.
    queries()[0].error(new ProgressEvent('error'));
    expect(tickets()).toBeUndefined();
  });

  it('are loaded anew when the server reports a ticket', () => {
    const report = (entity_type: string) =>
      store.dispatch(new WsReadModelUpdatedAction({ entity_type, entity_part: null, entity: '{}' }));
    // A report about another type of entity must not cause a query.
    report('KOM.MTLG');
    expect(queries()).toHaveLength(0);
    report('kom.tt');
    expect(queries()).toHaveLength(1);
  });
});
