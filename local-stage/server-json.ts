/**
 * Answers and reports as the real server writes them: their times have neither a zone nor zeros at the end,
 * "2027-01-03T13:00:00.12".
 */
export const serverJson = (record: unknown): string =>
  JSON.stringify(record, (name, value: unknown) =>
    name.endsWith('_utc') && typeof value === 'string' ? value.replace(/(\.0+|(\.\d+?)0*)?Z$/, '$2') : value,
  );
