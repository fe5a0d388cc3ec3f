/*
 * Turns three occasions into one and the same request for the radio log: a page reset, a chosen
 * event and a plain reload. VeranstaltungAnlass supplies the event id for each.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungAnlass } from '../../app-state/veranstaltung-anlass.service';
import * as ui from './funkprotokollierung-liste.actions.ui';

@Injectable()
export class FunkprotokollierungListePageUiEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  /**
   * NgRx runs reducers before effects, so the state is already empty when this request writes its
   * event id into it.
   */
  readonly datenLaden$ = createEffect(() =>
    this.anlass.aktion(ui.PAGE_STATE_RESET).pipe(map((id) => new op.GetFunkprotokollAction(id))),
  );

  readonly aktuelleVeranstaltungSetzen$ = createEffect(() =>
    this.anlass.gewaehlt$.pipe(map((id) => new op.GetFunkprotokollAction(id))),
  );

  readonly listeNeuLaden$ = createEffect(() =>
    this.anlass.aktion(ui.LISTE_NEU_LADEN).pipe(map((id) => new op.GetFunkprotokollAction(id))),
  );
}
