/*
 * Puts one fault at a time into a real description and expects readDescription to refuse it,
 * naming the operation or record at fault.
 */
import assert from 'node:assert/strict';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { readDescription } from './generate/description.ts';

test('a description that has no code is refused, with the place of the fault', async (context) => {
  const sound = await readFile('api/veranstaltungen-dienstplan.yaml', 'utf8');
  const folder = await mkdtemp(join(tmpdir(), 'api-'));
  context.after(() => rm(folder, { recursive: true }));

  const withParameter = (name: string) => `parameters:\n        - { name: ${name}, in: query, schema: {} }`;
  // The first case collides only after conversion: veranstaltung_id becomes the argument
  // veranstaltungId, which the path already has. The second is a fine argument but a reserved
  // field of an action.
  const faults: [was: string, is: string, refusal: RegExp][] = [
    ['parameters:', withParameter('veranstaltung_id'), /^getVeranstaltungDienstplan2: .*"veranstaltungId" is taken/],
    ['parameters:', withParameter('type'), /^getVeranstaltungDienstplan2: .*"type" is taken/],
    ['get:', 'put:', /^getVeranstaltungDienstplan2: only GET and POST/],
    ['TelefonbuchEintrag2', 'Telefonbuch.Eintrag2', /^Telefonbuch\.Eintrag2: the name of a record/],
    ['typ: { type: string }', 'typ: { type: string, nullable: true }', /^DienstplanEintrag2: .*"nullable"/],
  ];
  for (const [was, is, message] of faults) {
    const file = join(folder, 'fault.yaml');
    // If the description no longer contains the text to replace, it stays sound and the missing
    // rejection fails the test.
    await writeFile(file, sound.replaceAll(was, is));
    await assert.rejects(readDescription(file), { message });
  }
});
