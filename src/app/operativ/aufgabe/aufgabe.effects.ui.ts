/*
 * Loads the shown task's detail anew when the server reports a change of the task or of its fault,
 * and announces a successful not-OK report within the page. Both websocket effects compare the
 * record's aufgabe_id with gezeigte, which reads the slice at the time of the message.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import * as ui from './aufgabe.actions.ui';
import { getAufgabe, getPageState } from './aufgabe.reducer';

@Injectable()
export class AufgabePageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly aufgabe = inject(Store).selectSignal(getAufgabe);
  /**
   * Fills the gap between SetzeAufgabeIdAction and the first detail; with neither of them no
   * message matches.
   */
  private readonly seite = inject(Store).selectSignal(getPageState);
  /** The first answer may still be on its way, with what the task was before. */
  private readonly gezeigte = () => this.aufgabe() ?? { aufgabe_id: this.seite().aufgabeId ?? undefined };

  readonly aufgabeNichtOkErfassenErfolgreich$ = createEffect(() =>
    this.actions$.pipe(
      ofType(op.POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH),
      map(() => new ui.AufgabeNichtOkGemeldetAction()),
    ),
  );

  readonly wsAufgabe$ = createEffect(() =>
    this.actions$.pipe(
      ofShownRecord('aufgabe_id', this.gezeigte, op.VeranstaltungenEntityTypes.AUFGABE_ENTITY),
      map((id) => new op.GetAufgabeDetailAction(id)),
    ),
  );

  /**
   * The fault has no query of its own here: it comes as part of the task's detail.
   */
  readonly wsFehler$ = createEffect(() =>
    this.actions$.pipe(
      ofShownRecord('aufgabe_id', this.gezeigte, op.VeranstaltungenEntityTypes.FEHLER_ENTITY),
      map((id) => new op.GetAufgabeDetailAction(id)),
    ),
  );
}
