/*
 * Gathers the REST client modules into one Angular module and gives them a common address. The
 * decorator brings in the client modules and an HttpClient that runs the interceptors registered
 * through dependency injection, while forRoot turns the list of base path tokens into providers of
 * one value. Imported without forRoot, the module supplies no address.
 */
import { provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { type ModuleWithProviders, NgModule } from '@angular/core';
import { ApiModule, BASE_PATH as API } from 'clients/api';
import { ApiModule as BenutzerverwaltungApiModule, BASE_PATH as BENUTZERVERWALTUNG } from 'clients/benutzerverwaltung';
import { ApiModule as DisplaysteuerungApiModule, BASE_PATH as DISPLAYSTEUERUNG } from 'clients/displaysteuerung';
import { ApiModule as EinlasskontrolleApiModule, BASE_PATH as EINLASSKONTROLLE } from 'clients/einlasskontrolle';
import { ApiModule as IncidentsApiModule, BASE_PATH as INCIDENTS } from 'clients/incidents';
import { ApiModule as KommunikationApiModule, BASE_PATH as KOMMUNIKATION } from 'clients/kommunikation';
import { ApiModule as PandemieApiModule, BASE_PATH as PANDEMIE } from 'clients/pandemie';
import { ApiModule as QschecksApiModule, BASE_PATH as QSCHECKS } from 'clients/qschecks';
import { ApiModule as VeranstaltungenApiModule, BASE_PATH as VERANSTALTUNGEN } from 'clients/veranstaltungen';
import { ApiModule as DienstplanApiModule, BASE_PATH as DIENSTPLAN } from 'clients/veranstaltungen-dienstplan';

/**
 * The packages all export their token as BASE_PATH, hence the aliases. A further client needs its
 * module in the imports and its token here; without the token, forRoot sets no address for it.
 */
const BASE_PATHS = [
  API,
  BENUTZERVERWALTUNG,
  VERANSTALTUNGEN,
  DIENSTPLAN,
  KOMMUNIKATION,
  PANDEMIE,
  INCIDENTS,
  EINLASSKONTROLLE,
  DISPLAYSTEUERUNG,
  QSCHECKS,
];

/** Sends the requests of all ten REST clients to one address. */
@NgModule({
  imports: [
    ApiModule,
    KommunikationApiModule,
    BenutzerverwaltungApiModule,
    VeranstaltungenApiModule,
    DienstplanApiModule,
    PandemieApiModule,
    IncidentsApiModule,
    EinlasskontrolleApiModule,
    DisplaysteuerungApiModule,
    QschecksApiModule,
  ],
  providers: [provideHttpClient(withInterceptorsFromDi())],
})
export class ClientsModule {
  static forRoot(apiUrl: string): ModuleWithProviders<ClientsModule> {
    return {
      ngModule: ClientsModule,
      providers: BASE_PATHS.map((basePath) => ({ provide: basePath, useValue: apiUrl })),
    };
  }
}
