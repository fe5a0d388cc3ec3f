import { readFileSync } from 'node:fs';
import { appConfigDev, appConfigKwWorkstation, appConfigLocalHost, appConfigProd, appConfigStag } from './app-config';

/** The page reads the address of the theme store before the app runs, from a file of its own. */
it.each([
  ['local', appConfigLocalHost],
  ['workstation', appConfigKwWorkstation],
  ['dev', appConfigDev],
  ['stag', appConfigStag],
  ['prod', appConfigProd],
])('names one theme store for the page and the app in the stage "%s"', (stage, { themeUrl }) => {
  expect(JSON.parse(readFileSync(`src/environments/${stage}/app.json`, 'utf8'))).toEqual({ themeUrl });
});
