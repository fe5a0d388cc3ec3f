import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { concatLatestFrom } from '@ngrx/operators';
import { Store } from '@ngrx/store';
import { filter, map, Observable, pipe } from 'rxjs';
import {
  GetAufgabeDetailAction,
  POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH,
  VeranstaltungenEntityTypes as entity,
} from '@lumra-app/clients/veranstaltungen';
import { ofReadModel, ReadModelUpdate } from 'app/shared/read-model';
import { AufgabeNichtOkGemeldetAction } from './aufgabe.actions.ui';
import { getAufgabe } from './aufgabe.reducer';

@Injectable()
export class AufgabePageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);

  readonly aufgabeNichtOkErfassenErfolgreich$ = createEffect(() =>
    this.actions$.pipe(
      ofType(POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH),
      map(() => new AufgabeNichtOkGemeldetAction()),
    ),
  );

  readonly wsAufgabe$ = createEffect(() =>
    this.actions$.pipe(ofReadModel(entity.AUFGABE_ENTITY), this.ladeGezeigteAufgabe()),
  );

  readonly wsFehler$ = createEffect(() =>
    this.actions$.pipe(ofReadModel(entity.FEHLER_ENTITY), this.ladeGezeigteAufgabe()),
  );

  private ladeGezeigteAufgabe(): (updates$: Observable<ReadModelUpdate>) => Observable<GetAufgabeDetailAction> {
    return pipe(
      concatLatestFrom(() => this.store.select(getAufgabe)),
      filter(([update, aufgabe]) => !!aufgabe && update.entity['aufgabe_id'] === aufgabe.aufgabe_id),
      map(([, aufgabe]) => new GetAufgabeDetailAction(aufgabe!.aufgabe_id)),
    );
  }
}
