/*
 * Registers the theme slice and its effects, while forRoot also supplies the two values that
 * SettingsProvider injects. That provider lives in the root injector, so forRoot belongs in the
 * root imports; the plain class brings no values.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { SettingsEffects } from './effects';
import { reducers, SettingsFeature } from './reducer';
import { THEME_TYPE, THEME_URL } from './variables';

@NgModule({ imports: [StoreModule.forFeature(SettingsFeature, reducers), EffectsModule.forFeature([SettingsEffects])] })
export class SettingsModule {
  static forRoot(themeUrl: string, themeType: string): ModuleWithProviders<SettingsModule> {
    return {
      ngModule: SettingsModule,
      providers: [
        { provide: THEME_URL, useValue: themeUrl },
        { provide: THEME_TYPE, useValue: themeType },
      ],
    };
  }
}
