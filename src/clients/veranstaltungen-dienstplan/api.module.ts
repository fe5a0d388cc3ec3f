// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import { type ModuleWithProviders, NgModule } from '@angular/core';
import { checkApiModule } from 'vrek/rest';
import { Configuration } from './configuration';

/**
 * Registers Configuration through a caller's factory, which Angular runs on injection rather than
 * when forRoot is called. Constructing the module passes its class to checkApiModule.
 */
@NgModule()
export class ApiModule {
  static forRoot(configurationFactory: () => Configuration): ModuleWithProviders<ApiModule> {
    return { ngModule: ApiModule, providers: [{ provide: Configuration, useFactory: configurationFactory }] };
  }

  constructor() {
    checkApiModule(ApiModule);
  }
}
