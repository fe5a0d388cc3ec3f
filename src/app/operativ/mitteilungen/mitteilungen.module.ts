/*
 * Ties the messages page to its route, its reducer and the effects it works with. The empty path
 * puts the page at whatever address this module is mounted under, and the state is registered
 * under MitteilungenFeature, the name its selectors look for.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { KommunikationMitteilungLoeschenEffects } from '@lumra-app/clients/kommunikation';
import * as op from '@lumra-app/clients/veranstaltungen';
import { MitteilungenPageUiEffects } from './mitteilungen.effects.ui';
import { MitteilungenPage } from './mitteilungen.page';
import { MitteilungenFeature, reducers } from './mitteilungen.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: MitteilungenPage }]),
    StoreModule.forFeature(MitteilungenFeature, reducers),
    EffectsModule.forFeature([
      MitteilungenPageUiEffects,
      op.VeranstaltungenMitteilungenGesendetGruppiertEffects,
      op.VeranstaltungenMitteilungenGruppiertEffects,
      KommunikationMitteilungLoeschenEffects,
    ]),
  ],
})
export class MitteilungenPageModule {}
