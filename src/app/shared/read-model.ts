import { ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { filter, map, Observable, pipe } from 'rxjs';
import { parseRecord, textOf } from 'vrek/json';
import { WS_READ_MODEL_UPDATED, WsReadModelUpdatedAction } from 'app/websocket.actions';

/** What the server says has changed. Consumers compare the ids and load anew; they take no data from it. */
export interface ReadModelUpdate {
  reason: string;
  /** "DELETE" if the record is gone. */
  method: string;
  /** Empty if it cannot be read: then no id in it is that of a shown record. */
  entity: Partial<Record<string, unknown>>;
}

/** Lets pass the changes of one entity type, of all its parts or of those named. */
export function ofReadModel(
  entityType: string,
  ...entityParts: string[]
): (actions$: Observable<Action>) => Observable<ReadModelUpdate> {
  return pipe(
    ofType<WsReadModelUpdatedAction>(WS_READ_MODEL_UPDATED),
    filter(({ message }) => textOf(message.entity_type).toUpperCase() === entityType),
    filter(
      ({ message }) => entityParts.length === 0 || entityParts.includes(textOf(message.entity_part).toUpperCase()),
    ),
    map(({ message }) => ({
      reason: textOf(message.reason),
      method: textOf(message.method),
      entity: parseRecord<ReadModelUpdate['entity']>(message.entity) ?? {},
    })),
  );
}

/** Lets pass the changes that belong to the record on the screen, named by one of its ids, and gives that id. */
export function ofShownRecord<Id extends string>(
  idName: Id,
  shown: () => Partial<Record<Id, string>> | null,
  entityType: string,
  ...entityParts: string[]
): (actions$: Observable<Action>) => Observable<string> {
  return pipe(
    ofReadModel(entityType, ...entityParts),
    map(({ entity }) => entity[idName]),
    filter((id): id is string => typeof id === 'string' && id === shown()?.[idName]),
  );
}
