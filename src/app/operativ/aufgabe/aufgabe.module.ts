/*
 * Makes AufgabePage routable and registers the slice and the effects it works with. The page only
 * dispatches actions such as GetAufgabeDetailAction; the op effects listed here are there to
 * answer them.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabePageUiEffects } from './aufgabe.effects.ui';
import { AufgabePage } from './aufgabe.page';
import { AufgabeFeature, reducers } from './aufgabe.reducer';

/**
 * The slice must be registered under AufgabeFeature, the key the selectors use. Without it
 * getPageState would read page of undefined and throw.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: AufgabePage }]),
    StoreModule.forFeature(AufgabeFeature, reducers),
    EffectsModule.forFeature([
      AufgabePageUiEffects,
      op.VeranstaltungenAufgabeFehlerEffects, // for the fault report, which opens from here
      op.VeranstaltungenFunktionsbereichChecklistenAufgabenEffects,
      op.VeranstaltungenAufgabeFreigebenEffects,
      op.VeranstaltungenAufgabeNichtOkErfassenEffects,
      op.VeranstaltungenAufgabeOkErfassenEffects,
      op.VeranstaltungenAufgabeFehlerBildEffects,
      op.VeranstaltungenAufgabeDetailEffects,
    ]),
  ],
})
export class AufgabePageModule {}
