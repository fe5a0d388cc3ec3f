/*
 * Turns websocket messages about changed records into a load action for the function area on
 * display. One effect stands for each kind of record, and all are built by the same method, which
 * leaves the choice of messages to a shared operator. The loading itself is not done here.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import { getAktuellerFunktionsbereich } from './funktionsbereich-checklisten-aufgaben.reducer';

const entityTypes = op.VeranstaltungenEntityTypes;

/** Loads the checklists anew when something in the shown function area has changed. */
@Injectable()
export class FunktionsbereichChecklistenAufgabenPageUiEffects {
  private readonly actions$ = inject(Actions);
  /**
   * Has to stand above the effects, as does the action stream: their initialisers already use
   * both. It is passed on as a signal, so that the area is known by its current value and not by
   * that at start.
   */
  private readonly funktionsbereich = inject(Store).selectSignal(getAktuellerFunktionsbereich);

  readonly wsAufgabe$ = this.ladeNachAenderung(entityTypes.AUFGABE_ENTITY);
  readonly wsFehler$ = this.ladeNachAenderung(entityTypes.FEHLER_ENTITY);
  readonly wsCheckliste$ = this.ladeNachAenderung(entityTypes.CHECKLISTE_ENTITY);
  /**
   * Narrowed to the status part; the other effects name no part and react to a change in whichever
   * part.
   */
  readonly wsFunktionsbereichStatus$ = this.ladeNachAenderung(
    entityTypes.FUNKTIONSBEREICH_ENTITY,
    entityTypes.FUNKTIONSBEREICH_ENTITY_PART_STATUS,
  );

  private ladeNachAenderung(entityType: string, ...entityParts: string[]) {
    return createEffect(() =>
      this.actions$.pipe(
        ofShownRecord('funktionsbereich_id', this.funktionsbereich, entityType, ...entityParts),
        map((id) => new op.GetFunktionsbereichChecklistenAufgabenAction(id)),
      ),
    );
  }
}
