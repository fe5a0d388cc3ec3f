import { NgModule } from '@angular/core';
import { RouterModule, Routes } from '@angular/router';
import { IsAuthenticatedGuard } from '@lumra-app/auth';
import { IsMandantAusgewaehltGuard } from '@lumra-app/mandant';
import { LoadingComponent } from './loading/loading.component';

const angemeldet = [IsAuthenticatedGuard];
const angemeldetMitMandant = [IsAuthenticatedGuard, IsMandantAusgewaehltGuard];

const routes: Routes = [
  {
    path: 'displaysteuerung',
    canActivate: angemeldetMitMandant,
    loadChildren: () =>
      import('./operativ/displaysteuerung/displaysteuerung-bereichsauswahl/displaysteuerung-bereichsauswahl.module').then(
        (m) => m.DisplaysteuerungBereichsauswahlPageModule,
      ),
  },
  {
    path: 'mandanten-auswahl',
    canActivate: angemeldet,
    loadChildren: () =>
      import('./mandanten-auswahl/mandanten-auswahl.module').then((m) => m.MandantenAuswahlPageModule),
  },
  {
    path: 'login',
    loadChildren: () => import('./login/login.module').then((m) => m.LoginPageModule),
  },
  { path: '', pathMatch: 'full', component: LoadingComponent },
  { path: '**', redirectTo: '' },
];

@NgModule({
  imports: [RouterModule.forRoot(routes, { paramsInheritanceStrategy: 'always', onSameUrlNavigation: 'reload' })],
  exports: [RouterModule],
})
export class AppRoutingModule {}
