/*
 * Has the sent tickets loaded anew when the server reports a trouble ticket. It dispatches the
 * page's own load action, so that a report takes the same way as entering the page.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import { KommunikationEntityTypes } from '@lumra-app/clients/kommunikation';
import { ofReadModel } from 'app/shared/read-model';
import * as ui from './tickets.actions.ui';

@Injectable()
export class TicketsWsEffects {
  readonly wsUpdateTickets$ = createEffect(() =>
    inject(Actions).pipe(
      ofReadModel(KommunikationEntityTypes.TROUBLE_TICKET_ENTITY),
      map(() => new ui.PageLoadDataAction()),
    ),
  );
}
