import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { concatLatestFrom } from '@ngrx/operators';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import {
  GetAufgabeFehlerAction,
  POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_ERFOLGREICH,
  VeranstaltungenEntityTypes as entity,
} from '@lumra-app/clients/veranstaltungen';
import { ofReadModel } from 'app/shared/read-model';
import { FehlerbeschreibungErfolgreichVersendetAction } from './fehlerbeschreibung.actions.ui';
import { getAktuelleAufgabe } from './fehlerbeschreibung.reducer';

@Injectable()
export class FehlerbeschreibungPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);

  readonly fehlerbeschreibungHinzufuegenErfolgreich$ = createEffect(() =>
    this.actions$.pipe(
      ofType(POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_ERFOLGREICH),
      map(() => new FehlerbeschreibungErfolgreichVersendetAction()),
    ),
  );

  readonly wsFehler$ = createEffect(() =>
    this.actions$.pipe(
      ofReadModel(entity.FEHLER_ENTITY),
      concatLatestFrom(() => this.store.select(getAktuelleAufgabe)),
      filter(([{ entity }, aufgabe]) => !!aufgabe && entity['aufgabe_id'] === aufgabe.aufgabe_id),
      map(([, aufgabe]) => new GetAufgabeFehlerAction(aufgabe!.aufgabe_id)),
    ),
  );
}
