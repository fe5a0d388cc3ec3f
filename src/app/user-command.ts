import { Action } from '@ngrx/store';
import { POST_REGISTRIERE_PUSH_NOTIFICATION, POST_SCHREIBE_SCANNERLOG } from '@lumra-app/clients/benutzerverwaltung';
import { POST_CORONA_CERT_VALIDATION } from '@lumra-app/clients/einlasskontrolle';
import { operationOf, type OperationState } from 'vrek/store';

/** The app itself sends the first two; the admission screen shows for itself that a certificate was not checked. */
const others: string[] = [POST_REGISTRIERE_PUSH_NOTIFICATION, POST_SCHREIBE_SCANNERLOG, POST_CORONA_CERT_VALIDATION];

/** Null for an action that is not about a command by which the user changes something. */
export function userCommandOf(action: Action): OperationState | null {
  const operation = operationOf(action);
  return operation?.isCommand && !others.includes(operation.request) ? operation : null;
}
