/*
 * Lays out the addresses below a chosen event. The first segment is the event's id, which the
 * guard checks before `VeranstaltungPage` is shown as the frame around the children. Home is
 * imported statically and comes with this module, while the other children are fetched on demand.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { RouterModule, Routes } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import * as op from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungHomePageModule } from '../veranstaltung-home/veranstaltung-home.module';
import { adresseEntscheidet } from './adresse-entscheidet.guard';
import { VeranstaltungPageUiEffects } from './veranstaltung.effects.ui';
import { VeranstaltungPage } from './veranstaltung.page';

/**
 * Returns a class that is already loaded, so opening home waits for no further download.
 */
const home = () => VeranstaltungHomePageModule;

/**
 * Common stem of four routes, which keeps the parameter names the same in all of them. It matches,
 * for example, `funktionsbereiche-checklisten/funktionsbereich/f1/checkliste/c1`.
 */
const checkliste = 'funktionsbereiche-checklisten/funktionsbereich/:funktionsbereichId/checkliste/:checklisteId';

/**
 * The paths of a single segment equal the `tab` values in `VeranstaltungPage`, which compares the
 * last part of the address with them: rename both together.
 */
const routes: Routes = [
  {
    path: ':veranstaltungId',
    canActivate: [adresseEntscheidet],
    component: VeranstaltungPage,
    children: [
      { path: 'veranstaltung-home', loadChildren: home, data: { preload: true } },
      { path: 'veranstaltung-home/veranstaltung-home', loadChildren: home },
      {
        path: 'aktionen',
        loadChildren: () => import('../aktionen/aktionen.module').then((m) => m.AktionenPageModule),
        data: { preload: true },
      },
      {
        path: 'mitteilungen',
        // Also matches the beginning of `mitteilungen/mitteilung`. The router moves on to the next
        // route only if no route of this module fits the rest, so a catch-all in there would hide
        // the later one.
        loadChildren: () => import('../mitteilungen/mitteilungen.module').then((m) => m.MitteilungenPageModule),
      },
      {
        path: 'mitteilungen/mitteilung',
        loadChildren: () => import('../mitteilung/mitteilung.module').then((m) => m.MitteilungPageModule),
      },
      {
        path: 'dokumente',
        loadChildren: () => import('../dokumente/dokumente.module').then((m) => m.DokumentePageModule),
      },
      {
        path: 'funktionsbereiche-checklisten',
        loadChildren: () =>
          import('../funktionsbereiche-checklisten/funktionsbereiche-checklisten.module').then(
            (m) => m.FunktionsbereicheChecklistenPageModule,
          ),
      },
      {
        path: checkliste,
        loadChildren: () =>
          import('../funktionsbereich-checklisten-aufgaben/funktionsbereich-checklisten-aufgaben.module').then(
            (m) => m.FunktionsbereichChecklistenAufgabenPageModule,
          ),
      },
      {
        path: `${checkliste}/aufgabe/:aufgabeId`,
        loadChildren: () => import('../aufgabe/aufgabe.module').then((m) => m.AufgabePageModule),
      },
      {
        path: `${checkliste}/aufgabe/:aufgabeId/fehler`,
        loadChildren: () =>
          import('../fehlerbeschreibung/fehlerbeschreibung.module').then((m) => m.FehlerbeschreibungPageModule),
      },
      {
        path: `${checkliste}/aufgabe/:aufgabeId/bemerkung`,
        loadChildren: () =>
          import('../aufgabebemerkung/aufgabebemerkung.module').then((m) => m.AufgabebemerkungPageModule),
      },
      { path: '', pathMatch: 'full', redirectTo: 'veranstaltung-home' },
    ],
  },
];

/**
 * `VeranstaltungPageUiEffects` only dispatches the request for the current events, so the client's
 * effects are registered beside it.
 */
@NgModule({
  imports: [
    RouterModule.forChild(routes),
    EffectsModule.forFeature([
      VeranstaltungPageUiEffects,
      op.VeranstaltungenVeranstaltungenAktuelleEffects,
      op.VeranstaltungenVeranstaltungBerechtigungEffects,
    ]),
  ],
})
export class VeranstaltungPageModule {
  /**
   * Adds no providers: the result stands for the module class alone.
   */
  static forRoot(): ModuleWithProviders<VeranstaltungPageModule> {
    return { ngModule: VeranstaltungPageModule };
  }
}
