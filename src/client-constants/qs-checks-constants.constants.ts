/**
 * Gives the QsChecks context's name as a readonly literal type.
 */
export const QsChecksConstants = {
  BOUNDED_CONTEXT_NAME: 'QsChecks',
} as const;
