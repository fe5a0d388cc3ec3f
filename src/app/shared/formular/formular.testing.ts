import { importProvidersFrom, signal } from '@angular/core';
import { StoreModule } from '@ngrx/store';
import { MandantFeature, reducers } from '@lumra-app/mandant/reducer';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';

/** What forms need around them: a tenant, and a hub that listens all the time. */
export const provideFormularTesting = () => [
  importProvidersFrom(StoreModule.forFeature(MandantFeature, reducers)),
  { provide: WebsocketService, useValue: { verbundenSeit: signal(1) } },
];
