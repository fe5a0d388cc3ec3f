import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { concatLatestFrom } from '@ngrx/operators';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { GetAufgabeBildIdsAction, VeranstaltungenEntityTypes as entity } from '@lumra-app/clients/veranstaltungen';
import { ofReadModel } from 'app/shared/read-model';
import { getAktuelleAufgabe } from './aufgabebemerkung.reducer';

@Injectable()
export class AufgabeBemerkungPageWsEffects {
  private readonly store = inject(Store);

  readonly wsUpdateBildIds$ = createEffect(() =>
    inject(Actions).pipe(
      ofReadModel(entity.AUFGABE_ENTITY, entity.AUFGABE_ENTITY_PART_BILD),
      concatLatestFrom(() => this.store.select(getAktuelleAufgabe)),
      filter(([{ entity }, aufgabe]) => !!aufgabe && entity['aufgabe_id'] === aufgabe.aufgabe_id),
      map(([, aufgabe]) => new GetAufgabeBildIdsAction(aufgabe!.aufgabe_id)),
    ),
  );
}
