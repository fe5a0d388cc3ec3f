import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { concatLatestFrom } from '@ngrx/operators';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import {
  GetAufgabeFehlerBildIdsAction,
  VeranstaltungenEntityTypes as entity,
} from '@lumra-app/clients/veranstaltungen';
import { ofReadModel } from 'app/shared/read-model';
import { getAktuelleAufgabe } from './fehlerbeschreibung.reducer';

@Injectable()
export class FehlerBeschreibungPageWsEffects {
  private readonly store = inject(Store);

  readonly wsUpdateBildIds$ = createEffect(() =>
    inject(Actions).pipe(
      ofReadModel(entity.FEHLER_ENTITY, entity.FEHLER_ENTITY_PART_BILD),
      concatLatestFrom(() => this.store.select(getAktuelleAufgabe)),
      filter(([{ entity }, aufgabe]) => !!aufgabe && entity['aufgabe_id'] === aufgabe.aufgabe_id),
      map(([, aufgabe]) => new GetAufgabeFehlerBildIdsAction(aufgabe!.aufgabe_id)),
    ),
  );
}
