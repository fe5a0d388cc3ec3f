/*
 * Registers the settings page of the admission control as the default route of this module, with
 * its title; it adds no store slice or effects.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EinlasskontrolleEinstellungenPage } from './einlasskontrolle-einstellungen.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', title: 'Einlasskontrolle Einstellungen', component: EinlasskontrolleEinstellungenPage },
    ]),
  ],
})
export class EinlasskontrolleEinstellungenPageModule {}
