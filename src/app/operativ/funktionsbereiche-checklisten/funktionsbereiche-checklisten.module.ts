import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FunktionsbereicheChecklistenPage } from './funktionsbereiche-checklisten.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FunktionsbereicheChecklistenPage }])] })
export class FunktionsbereicheChecklistenPageModule {}
