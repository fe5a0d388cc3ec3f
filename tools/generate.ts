/**
 * Turns the descriptions in `api/` into the REST clients and the store operations.
 * With `--check` it writes nothing and fails when the result differs from what is there.
 */
import { globSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { format, resolveConfig } from 'prettier';
import { clientFiles } from './generate/client.ts';
import { readDescription } from './generate/description.ts';
import { storeOperationFiles } from './generate/store-operations.ts';

/**
 * Domains that get a REST client but no store operations. Spreading the resulting false below adds
 * no files.
 */
const WITHOUT_STORE_OPERATIONS = ['pandemie'];

async function generate(source: string): Promise<[file: string, code: string][]> {
  const description = await readDescription(source).catch((error: Error) => {
    // A faulty description ends the whole run here, before any file is removed or written, since
    // that starts only after all descriptions have been turned into code.
    console.error(`${source}: ${error.message}`);
    process.exit(1);
  });
  const files = {
    ...clientFiles(description),
    ...(!WITHOUT_STORE_OPERATIONS.includes(description.domain) && storeOperationFiles(description)),
  };
  // The result is compared as text with what is on disk, so it has to be formatted the same way on
  // each run.
  const style = { ...(await resolveConfig('tools/generate.ts')), parser: 'babel-ts' };
  return Promise.all(
    Object.entries(files).map(async ([file, code]): Promise<[string, string]> => [
      file,
      await format(`// Generated from ${source} by "npm run generate".\n${code}`, style),
    ]),
  );
}

const generated = new Map((await Promise.all(globSync('api/*.yaml').map(generate))).flat());
const existing = globSync(['src/clients/**/*.ts', 'src/store-operations/**/*.ts']);
/**
 * Whatever lies in the two generated folders and comes from no description counts as old and is
 * deleted, a handwritten file included.
 */
const outdated = existing.filter((file) => !generated.has(file));
/**
 * New files and those whose text differs. The check for existence comes first, as reading a
 * missing file would throw.
 */
const changed = [...generated].filter(
  ([file, code]) => !existing.includes(file) || readFileSync(file, 'utf8') !== code,
);

if (!process.argv.includes('--check')) {
  for (const file of outdated) {
    rmSync(file);
  }
  for (const [file, code] of changed) {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, code);
  }
  console.log(
    `${generated.size} files generated, ${changed.length} of them changed, ${outdated.length} old ones removed.`,
  );
} else if (changed.length + outdated.length > 0) {
  const files = [...changed.map(([file]) => file), ...outdated];
  console.error(`The generated code differs from api/ in ${files.length} files. Run "npm run generate".`);
  // Names ten files at most; the count above covers them all.
  console.error(files.slice(0, 10).join('\n'));
  process.exitCode = 1;
}
