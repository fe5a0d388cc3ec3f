/*
 * Maps the app's top-level paths to feature modules and sets up the root router with them. The
 * router takes the first entry that matches, so the exact `veranstaltung` entry stands before the
 * one with children, and the wildcard stands last and leads unknown addresses to the empty path.
 * Entries with an `import()` get their code on first use, or earlier when
 * AppRoutingPreloaderService walks `router.config` and calls the same `loadChildren` functions.
 * Before the table reaches the router, each entry is given the document's title as a default.
 */
import { inject, NgModule } from '@angular/core';
import { type CanActivateFn, Router, RouterModule, Routes } from '@angular/router';
import { Store } from '@ngrx/store';
import { IsAuthenticatedGuard } from '@lumra-app/auth';
import { IsMandantAusgewaehltGuard } from '@lumra-app/mandant';
import { letzteWahl } from './letzte-wahl';
import { LoadingComponent } from './loading/loading.component';
import { LoginPageModule } from './login/login.module';
import { getAktuelleVeranstaltung } from './operativ/app-state/app.state.reducer';
import { VeranstaltungPageModule } from './operativ/veranstaltung/veranstaltung.module';
import { VERANSTALTUNG_ID_KEY } from './storage-keys';

const angemeldet = [IsAuthenticatedGuard];
/**
 * The router starts both guards at once, so the second cannot count on the first having finished;
 * when both refuse, the earlier one in the array decides.
 */
const angemeldetMitMandant = [IsAuthenticatedGuard, IsMandantAusgewaehltGuard];

/** Nothing comes before the event that the start leads back to. When that takes a while, the routing handlers lead here anew. */
const nichtVorDerVeranstaltung: CanActivateFn = () =>
  inject(Router).currentNavigation()?.id !== 1 || letzteWahl(VERANSTALTUNG_ID_KEY) === null;

/** The screens that a start can lead to come with the app's first file: fetched one after another, their files take longer. */
const routes: Routes = [
  {
    path: 'veranstaltung',
    pathMatch: 'full',
    // Only the bare `/veranstaltung` gets here; a longer address falls through to the next entry.
    // The router runs this function in an injection context, which `inject` needs.
    redirectTo: () => {
      // The store is read anew at each redirect. Encoding keeps the id a single path segment:
      // `a/b` becomes `a%2Fb`.
      const veranstaltung = inject(Store).selectSignal(getAktuelleVeranstaltung)();
      return veranstaltung
        ? `/veranstaltung/${encodeURIComponent(veranstaltung.veranstaltung_id)}/veranstaltung-home`
        : '/veranstaltung-auswaehlen';
    },
  },
  {
    path: 'veranstaltung',
    canActivate: angemeldetMitMandant,
    // The static import has already brought the class along, so no request is made here that could
    // fail.
    loadChildren: () => VeranstaltungPageModule,
  },
  {
    path: 'veranstaltung-auswaehlen',
    canActivate: angemeldetMitMandant,
    // Must yield a module class, not a plain array of routes: the preloader's `fetchCode` hands
    // the result to `importProvidersFrom` and reads the child routes out of it. That call comes
    // from outside the router, so `inject` would fail in here.
    loadChildren: () =>
      import('./operativ/veranstaltung-auswaehlen/veranstaltung-auswaehlen.module').then(
        (m) => m.VeranstaltungAuswaehlenPageModule,
      ),
  },
  {
    path: 'funktionsbereich-checklisten-aufgaben',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/funktionsbereich-checklisten-aufgaben/funktionsbereich-checklisten-aufgaben.module').then(
        (m) => m.FunktionsbereichChecklistenAufgabenPageModule,
      ),
  },
  {
    path: 'aufgabebemerkung',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/aufgabebemerkung/aufgabebemerkung.module').then((m) => m.AufgabebemerkungPageModule),
  },
  {
    path: 'fehlerbeschreibung',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/fehlerbeschreibung/fehlerbeschreibung.module').then((m) => m.FehlerbeschreibungPageModule),
  },
  {
    path: 'dienstplan',
    canActivate: angemeldetMitMandant,
    loadChildren: () => import('./operativ/dienstplan/dienstplan.module').then((m) => m.DienstplanPageModule),
  },
  {
    path: 'ticket',
    canActivate: angemeldetMitMandant,
    loadChildren: () => import('./operativ/ticket/ticket.module').then((m) => m.TicketPageModule),
  },
  {
    path: 'tickets',
    canActivate: angemeldetMitMandant,
    loadChildren: () => import('./operativ/tickets/tickets.module').then((m) => m.TicketsPageModule),
  },
  {
    path: 'incident-management',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/incident-management/incident-main/incident-main.module').then((m) => m.IncidentMainModule),
  },
  {
    path: 'funkprotokollierung',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/funkprotokollierung/funkprotokollierung-liste/funkprotokollierung-liste.module').then(
        (m) => m.FunkprotokollierungListePageModule,
      ),
  },
  {
    path: 'displaysteuerung',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/displaysteuerung/displaysteuerung-bereichsauswahl/displaysteuerung-bereichsauswahl.module').then(
        (m) => m.DisplaysteuerungBereichsauswahlPageModule,
      ),
  },
  {
    path: 'einlasskontrolle',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/einlasskontrolle/einlasskontrolle.module').then((m) => m.EinlasskontrollePageModule),
  },
  {
    path: 'qschecks',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/qschecks/qschecks-home/qschecks-home.module').then((m) => m.QschecksHomePageModule),
  },
  {
    path: 'mandanten-auswahl',
    canActivate: angemeldet,
    // Asks for the login only: with the Mandant guard as well, a user who has chosen none yet
    // could not get to the choice.
    loadChildren: () =>
      import('./mandanten-auswahl/mandanten-auswahl.module').then((m) => m.MandantenAuswahlPageModule),
  },
  {
    path: 'einstellungen',
    canActivate: angemeldetMitMandant,
    loadChildren: () => import('./einstellungen/einstellungen.module').then((m) => m.EinstellungenPageModule),
  },
  {
    path: 'nutzungsbedingungen',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./nutzungsbedingungen/nutzungsbedingungen.module').then((m) => m.NutzungsbedingungenPageModule),
  },
  {
    path: 'impressum',
    canActivate: angemeldet,
    loadChildren: () => import('./impressum/impressum.module').then((m) => m.ImpressumPageModule),
  },
  {
    path: 'login',
    // Has no guard, since a user without a session must be able to get here.
    loadChildren: () => LoginPageModule,
  },
  { path: '', pathMatch: 'full', canActivate: [nichtVorDerVeranstaltung], component: LoadingComponent },
  { path: '**', redirectTo: '' },
];

/** A title stays until the next one: a screen without one of its own has the app's name again. */
const mitTitel = routes.map((route) => ({ title: document.title, ...route }));

/**
 * In `mitTitel` the default comes before the spread, so a route's own `title` wins;
 * `document.title` is read while this module is evaluated, before the router sets another.
 * `always` lets child screens read the parameters of their parents, `reload` runs a navigation to
 * the current address again, and `computed` returns the browser history to the right entry when a
 * guard cancels a navigation.
 */
@NgModule({
  imports: [
    RouterModule.forRoot(mitTitel, {
      paramsInheritanceStrategy: 'always',
      onSameUrlNavigation: 'reload',
      canceledNavigationResolution: 'computed',
    }),
  ],
  exports: [RouterModule],
})
export class AppRoutingModule {}
