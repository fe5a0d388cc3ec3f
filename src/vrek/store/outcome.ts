import type { Action } from '@ngrx/store';

/** What an action says of an operation of the server. */
export interface OperationState {
  /** The type of the action that asks for the operation. */
  request: string;
  /** A command changes something; all others are questions. */
  isCommand: boolean;
  state: 'requested' | 'succeeded' | 'failed';
}

/** "[XModul] GetY laden", "[XModul] GetY laden erfolgreich" and "[XModul] GetY Ladefehler". */
const operation = /^(\[\w+Modul\] (Get|Post)\w+) (laden|laden erfolgreich|Ladefehler)$/;
const states = { laden: 'requested', 'laden erfolgreich': 'succeeded', Ladefehler: 'failed' } as const;

/** Null for an action that is not about an operation. */
export function operationOf({ type }: Action): OperationState | null {
  const [, name, verb, ending] = operation.exec(type) ?? [];
  return name
    ? { request: `${name} laden`, isCommand: verb === 'Post', state: states[ending as keyof typeof states] }
    : null;
}

/** The type of the action that tells that a requested operation has failed. */
export const failureOf = (request: string) => request.replace(/laden$/, 'Ladefehler');
