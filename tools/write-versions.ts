/** Tells the app and the Xcode project what this build is made of. Gradle reads package.json by itself. */
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';

function git(...args: string[]): string {
  try {
    return execFileSync('git', args, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return ''; // no git, or no commit yet
  }
}

const { version, name, description } = JSON.parse(readFileSync('package.json', 'utf8'));
const hash = git('rev-parse', '--short', 'HEAD');
const commitDate = git('log', '-1', '--format=%cI');
const gitCommitHash = `g${hash || '0000000'}`;
const now = new Date();

const versions = {
  version,
  name,
  versionDate: now.toISOString(),
  description,
  gitCommitHash,
  gitCommitDate: (commitDate ? new Date(commitDate) : now).toISOString(),
  versionLong: `${version}-${gitCommitHash}`,
  gitTag: `v${version}`,
};

writeFileSync(
  'src/modules/env/versions.ts',
  `import type { Versions } from './model';\n\n// Written by each build.\nexport const versions: Versions = ${JSON.stringify(versions, null, 2)};\n`,
);

// The store takes an upload only with a higher build number than the last one.
writeFileSync(
  'ios/version.xcconfig',
  `// Written by each build.\nMARKETING_VERSION = ${version}\nCURRENT_PROJECT_VERSION = ${version}\n`,
);
