/**
 * The app that the journeys run against: the one of this very code, built when a run begins and it is not there yet. Each
 * state of the code has a folder of its own, so that no run takes away what another one beside it uses.
 */
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

const folder = '.angular/journeys';

/** Known to the workers of a run as well. */
export const appFolder = () => process.env['JOURNEYS_APP'] ?? '';

function stateOfTheCode(): string {
  const hash = createHash('sha256');
  const sources = globSync(['src/**/*.*', '*.json', 'node_modules/.package-lock.json'], {
    exclude: ['**/*.spec.ts', 'src/modules/env/versions.ts'],
  });
  for (const file of sources.sort()) {
    hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 12);
}

export default function buildApp(): void {
  for (const old of globSync([`${folder}/*`, 'test-results/*'])) {
    if (Date.now() - statSync(old).mtimeMs > 24 * 60 * 60_000) {
      rmSync(old, { recursive: true, force: true });
    }
  }
  const app = join(folder, stateOfTheCode());
  process.env['JOURNEYS_APP'] = join(app, 'browser');
  if (!existsSync(app)) {
    const own = `${app}-${process.pid}`;
    const ng = ['node_modules/@angular/cli/bin/ng.js', 'build', '-c', 'local', '--output-path', own];
    execFileSync(process.execPath, ng, { stdio: 'inherit' });
    try {
      renameSync(own, app);
    } catch (error) {
      // A run beside this one was first.
      if (!existsSync(app)) {
        throw error;
      }
      rmSync(own, { recursive: true });
    }
  }
}
