/** Fails when the build in www/ knows more than its own stage, or lets the app speak plain HTTP outside the local ones. */
import { globSync, readFileSync } from 'node:fs';

const addressOf = (file: string) => new URL(JSON.parse(readFileSync(file, 'utf8')).themeUrl).origin;

const own = addressOf('www/assets/config/app.json');
const foreign = globSync('src/environments/*/app.json')
  .map(addressOf)
  .filter((address) => address !== own);
const found = globSync('www/**/*.{html,js,json}').flatMap((file) => {
  const text = readFileSync(file, 'utf8');
  const unwanted = own.startsWith('https:') && file.endsWith('preboot.js') ? [...foreign, 'http://'] : foreign;
  return unwanted.filter((address) => text.includes(address)).map((address) => `${file} contains ${address}`);
});
if (found.length) {
  console.error(found.join('\n'));
  process.exit(1);
}
