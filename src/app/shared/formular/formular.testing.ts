import { importProvidersFrom, signal } from '@angular/core';
import { StoreModule } from '@ngrx/store';
import { MandantFeature, reducers } from '@lumra-app/mandant/reducer';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';

/** What forms need around them: a tenant. There is no hub, so that none waits for its word on what was sent. */
export const provideFormularTesting = () => [
  importProvidersFrom(StoreModule.forFeature(MandantFeature, reducers)),
  { provide: WebsocketService, useValue: { verbundenSeit: signal(null) } },
];
