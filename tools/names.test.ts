/** Names that are plain texts for the compiler: what a copied screen keeps of its model goes unnoticed there. */
import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { test } from 'node:test';

const sources = globSync('src/{app,modules,vrek}/**/*.{html,ts}', { exclude: ['**/*.spec.ts', '**/*.testing.ts'] });
/**
 * Yields the first capture group of each match with its file, so that a failure shows where the
 * name stands. `matchAll` throws unless the pattern has the `g` flag.
 */
const named = (pattern: RegExp) =>
  sources.flatMap((file) => [...readFileSync(file, 'utf8').matchAll(pattern)].map(([, name]) => ({ name, file })));

test('each text that a screen names is there', () => {
  const texts = JSON.parse(readFileSync('src/assets/i18n/de.json', 'utf8'));
  // A missing step gives undefined instead of throwing; a key that stops at a group gives an
  // object, which is no text either.
  const textOf = (key: string) => key.split('.').reduce((part, name) => part?.[name], texts);
  const keys = [
    ...named(/'(\w+(?:\.\w+)+)'(?=[^'"{}]*\| translate)/g),
    ...named(/\binstant\(\s*'(\w+(?:\.\w+)+)'/g),
    ...named(/\bbestaetigtText\(\s*'(\w+(?:\.\w+)+)'/g).map(({ name, file }) => ({ name: `${name}Frage`, file })),
  ];
  // Guards against patterns that no longer match: an empty list would pass the next check.
  assert.ok(keys.length > 200);
  assert.deepEqual(
    keys.filter(({ name }) => typeof textOf(name) !== 'string'),
    [],
  );
});

test('no two screens share the name of a slice or of an action', () => {
  const names = [...named(/^export const \w+Feature(?:Name)? = '(.+)'/gm), ...named(/^export const \w+ = '(\[.+)'/gm)];
  const agreed = '[MitteilungenPage] Page State reset';
  assert.ok(names.length > 200);
  // Reports each repeat but not the first occurrence: a name found three times is listed twice.
  assert.deepEqual(
    names.filter(({ name }, index) => name !== agreed && names.findIndex((each) => each.name === name) !== index),
    [],
  );
});
