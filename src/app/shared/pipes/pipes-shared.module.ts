/*
 * Passes two pipes on to whoever imports this module, so one import makes both usable in a
 * template.
 */
import { NgModule } from '@angular/core';
import { DisplayBenutzerListePipe } from './display-benutzer-liste.pipe';
import { DisplayBenutzerPipe } from './display-benutzer.pipe';

@NgModule({
  imports: [DisplayBenutzerPipe, DisplayBenutzerListePipe],
  exports: [DisplayBenutzerPipe, DisplayBenutzerListePipe],
})
export class PipesSharedModule {}
