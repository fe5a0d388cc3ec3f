import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { GetTroubleTicketsGesendeteAction } from '@lumra-app/clients/kommunikation';
import { getMandant } from '@lumra-app/mandant/reducer';
import * as ui from './tickets.actions.ui';

@Injectable()
export class TicketsPageUiEffects {
  private readonly mandant = inject(Store).selectSignal(getMandant);

  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => this.mandant()?.mandant_id),
      filter((id) => id !== undefined),
      map((id) => new GetTroubleTicketsGesendeteAction(id)),
    ),
  );
}
