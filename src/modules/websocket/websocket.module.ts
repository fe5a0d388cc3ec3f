/*
 * Registers the websocket effects and, through forRoot, the address of the hub; without an address
 * the service opens no connection.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { WebsocketEffects } from './effects';
import { WS_PATH } from './variables';

@NgModule({ imports: [EffectsModule.forFeature([WebsocketEffects])] })
export class WebsocketModule {
  static forRoot(wsPath: string): ModuleWithProviders<WebsocketModule> {
    return { ngModule: WebsocketModule, providers: [{ provide: WS_PATH, useValue: wsPath }] };
  }
}
