/*
 * Translates events from outside into actions of this page and its client. Both effects listen to
 * the same action stream: a stored description becomes a page action, and a change of the shown
 * task's record becomes a new request.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import * as ui from './fehlerbeschreibung.actions.ui';
import { getAktuelleAufgabe } from './fehlerbeschreibung.reducer';

@Injectable()
export class FehlerbeschreibungPageUiEffects {
  /**
   * Has to stand before the effects, as createEffect calls their functions while the fields are
   * being initialised.
   */
  private readonly actions$ = inject(Actions);
  private readonly aufgabe = inject(Store).selectSignal(getAktuelleAufgabe);

  readonly fehlerbeschreibungHinzufuegenErfolgreich$ = createEffect(() =>
    this.actions$.pipe(
      ofType(op.POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_ERFOLGREICH),
      map(() => new ui.FehlerbeschreibungErfolgreichVersendetAction()),
    ),
  );

  readonly wsFehler$ = createEffect(() =>
    this.actions$.pipe(
      ofShownRecord('aufgabe_id', this.aufgabe, op.VeranstaltungenEntityTypes.FEHLER_ENTITY),
      map((id) => new op.GetAufgabeFehlerAction(id)),
    ),
  );
}
