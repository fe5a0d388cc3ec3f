/*
 * Turns the build's environment record into an injectable options object. forRoot registers the
 * record under a token, and Angular hands it through that token to the factory, which copies it
 * into a new instance.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { BuildEnvironment, EnvironmentOptions } from './model';
import { MY_ENV } from './variables';

export function provideEnvironmentOptions(environment?: BuildEnvironment | null): EnvironmentOptions {
  const options = new EnvironmentOptions();
  // Null or undefined yields an instance without values. Nested records such as appConfig are
  // shared with the source, not cloned.
  if (environment) {
    options.appConfig = environment.appConfig;
    options.appTitle = environment.appTitle;
    options.azureAd = environment.azureAd;
    options.debug = environment.debug;
    options.homeRoute = environment.homeRoute;
    options.loginRoute = environment.loginRoute;
    options.mobile = environment.mobile;
    options.production = environment.production;
    options.testMode = environment.testMode;
    options.version = environment.version;
  }
  return options;
}

@NgModule()
export class EnvModule {
  static forRoot(environment: BuildEnvironment): ModuleWithProviders<EnvModule> {
    return {
      ngModule: EnvModule,
      providers: [
        { provide: MY_ENV, useValue: environment },
        { provide: EnvironmentOptions, useFactory: provideEnvironmentOptions, deps: [MY_ENV] },
      ],
    };
  }
}
