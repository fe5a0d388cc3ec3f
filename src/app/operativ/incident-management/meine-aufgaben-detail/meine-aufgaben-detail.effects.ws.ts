/*
 * Hands this page's selectors and the client's detail action to the shared IncidentHandler, which
 * makes the single effect registered here.
 */
import { Injectable } from '@angular/core';
import * as op from '@lumra-app/clients/incidents';
import { IncidentHandler } from '../incident-detail/incident-handler';
import * as selectors from './meine-aufgaben-detail.selectors';

@Injectable()
export class MeineAufgabenDetailPageWsEffects {
  readonly wsUpdateDetail$ = new IncidentHandler(selectors).neuLaden(op.GetIncidentDetailAction);
}
