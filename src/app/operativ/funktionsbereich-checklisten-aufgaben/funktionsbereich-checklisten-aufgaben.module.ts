import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FunktionsbereichChecklistenAufgabenPage } from './funktionsbereich-checklisten-aufgaben.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FunktionsbereichChecklistenAufgabenPage }])] })
export class FunktionsbereichChecklistenAufgabenPageModule {}
