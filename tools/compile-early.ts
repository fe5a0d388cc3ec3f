/**
 * Has Chromium compile the app's first file on another thread while it loads. Else the start compiles function by function
 * what it comes to, a third of its work on a phone. Safari takes the line for a comment.
 */
import { globSync, readFileSync, writeFileSync } from 'node:fs';

const HINT = '//# allFunctionsCalledOnLoad\n';

for (const file of globSync('www/main-*.js')) {
  writeFileSync(file, HINT + readFileSync(file, 'utf8'));
}
