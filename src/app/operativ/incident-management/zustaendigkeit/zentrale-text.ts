import { createSelector } from '@ngrx/store';
import { getIncidentsMandantOptions } from '@lumra-app/mandant/reducer';
import { textOf } from 'vrek/json';

/** What the tenant calls its central control room; empty when it does not say. */
export const getZentraleText = createSelector(getIncidentsMandantOptions, (options) =>
  textOf((options as { zentrale_text?: unknown } | null)?.zentrale_text),
);
