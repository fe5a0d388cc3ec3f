/** Everything that is a file: pictures, documents, the theme store, the update manifest and, for journeys, the built app. */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { gzipSync } from 'node:zlib';
import { PDFDocument, StandardFonts } from 'pdf-lib';
import sharp from 'sharp';
import { FileAnswer, Refused } from './operation.ts';
import type { Mandant, World } from './world.ts';

const folder = new URL('..', import.meta.url);

/** What the photos of the world show, on a canvas of 1200 by 900. */
const motifs = [
  // an emergency exit
  '<path d="M420 250h360v650H420z" fill="#e8ecee"/><path d="M455 285h290v615H455z" fill="#5d7480"/><path d="M475 560h250v26H475z" fill="#c9d3d8"/><path d="M500 120h200v90H500z" fill="#1b7a3a"/><path d="m545 165 40-26v16h65v20h-65v16z" fill="#fff"/>',
  // a fire extinguisher
  '<path d="M450 180h300v560H450z" fill="#f4f6f7"/><rect x="530" y="330" width="140" height="360" rx="62" fill="#b3261e"/><path d="M575 270h50v70h-50zM560 250h120v26H560z" fill="#2b363b"/><path d="M680 262q70 60 20 190" fill="none" stroke="#2b363b" stroke-width="16"/><path d="M548 450h104v110H548z" fill="#fff"/>',
  // rows of seats
  Array.from({ length: 24 }, (_, i) => {
    const [x, y] = [60 + (i % 6) * 185, 260 + Math.floor(i / 6) * 150];
    return `<rect x="${x}" y="${y}" width="140" height="86" rx="20" fill="${i === 15 ? '#e6a700' : '#2f6f8f'}"/><path d="M${x + 12} ${y + 92}h116v20H${x + 12}z" fill="#37474f"/>`;
  }).join(''),
  // a puddle with a warning sign
  '<ellipse cx="600" cy="700" rx="430" ry="90" fill="#a9c4d2"/><path d="m560 240 190 430H370z" fill="#f2c230"/><path d="M545 390h32l-7 130h-18zM547 545h28v28h-28z" fill="#2b363b"/>',
];

async function photo(bild_id: string): Promise<Uint8Array> {
  const seed = parseInt(bild_id.slice(0, 6), 16);
  const [wall, floor] = [`hsl(${seed % 360} 12% 68%)`, `hsl(${seed % 360} 10% 38%)`];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="900"><path d="M0 0h1200v900H0z" fill="${wall}"/><path d="M0 740h1200v160H0z" fill="${floor}"/>${motifs[seed % motifs.length]}</svg>`;
  return sharp(Buffer.from(svg)).jpeg().toBuffer();
}

/** A picture of the world, made up from its id unless somebody uploaded it, no larger than asked. */
export async function picture(world: World, bild_id: string, width: number, height: number): Promise<FileAnswer> {
  const id = bild_id.replaceAll('_~_', '/');
  const original = world.uploads.get(id) ?? (await photo(id));
  const scaled = sharp(original).rotate().resize(width, height, { fit: 'inside', withoutEnlargement: true });
  return new FileAnswer('image/jpeg', await scaled.jpeg().toBuffer());
}

function logoSvg({ farbe }: Mandant): Buffer {
  const wave = (y: number) => `<path d="M14 ${y}q12-12 25 0t25 0 25 0" fill="none" stroke="#fff" stroke-width="7"/>`;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="200" height="200"><rect width="100" height="100" rx="24" fill="${farbe}"/>${wave(40)}${wave(62)}</svg>`,
  );
}

export async function logo(mandant: Mandant, width: number, height: number): Promise<FileAnswer> {
  return new FileAnswer('image/png', await sharp(logoSvg(mandant)).resize(width, height).png().toBuffer());
}

/** What the standard fonts of a PDF can write: people type everything else as well. */
const printable = (text: string) => text.replace(/[^\x20-\x7e\xa0-\xff–—„“”‚‘’…•€]/gu, ' ');

export async function pdf(title: string, lines: string[]): Promise<FileAnswer> {
  const document = await PDFDocument.create();
  document.setTitle(title);
  const [regular, bold] = [StandardFonts.Helvetica, StandardFonts.HelveticaBold].map((font) =>
    document.embedFont(font),
  );
  const linesOfPage = 48;
  for (let first = 0; first === 0 || first < lines.length; first += linesOfPage) {
    const page = document.addPage([595, 842]);
    page.drawText(printable(title), { x: 50, y: 780, size: 18, font: await bold });
    for (const [i, line] of lines.slice(first, first + linesOfPage).entries()) {
      page.drawText(printable(line), { x: 50, y: 745 - i * 14.5, size: 10, font: await regular });
    }
  }
  return new FileAnswer('application/pdf', await document.save());
}

const dunkel = (farbe: string) => `color-mix(in srgb, ${farbe} 45%, #11181b)`;

/** /themes/<tenant id>/2021/<file>: a light and a dark theme in the tenant's colour. */
async function themeFile(world: World, [mandant_id, , ...rest]: string[]): Promise<FileAnswer> {
  const mandant = world.mandanten.find((each) => each.mandant_id === mandant_id);
  if (!mandant) {
    throw new Refused('This tenant has no theme.');
  }
  const { beschreibung, farbe } = mandant;
  const name = beschreibung.toLowerCase().replace(/\W/g, '');
  const file = rest.join('/');
  if (file === 'themes.json') {
    const images = {
      loginBackground: 'hintergrund.jpg',
      updateBackground: 'hintergrund.jpg',
      loadingBackground: 'hintergrund.jpg',
      logoSVG: 'logo.svg',
      logoHeaderSVG: 'logo.svg',
    };
    const names = [
      ['Hell', farbe],
      ['Dunkel', dunkel(farbe)],
    ].map(([title, color], i) => ({
      value: `theme-${name}-${title.toLowerCase()}`,
      title: `${beschreibung} ${title}`,
      color,
      ...images,
      clubName: beschreibung,
      clubNameShort: beschreibung,
      statusBarDarkText: false,
      isDefault: i === 0,
    }));
    return json({ versionId: '1', files: ['hell.css', 'dunkel.css'], names });
  } else if (file === 'hell.css') {
    const css = `.theme-${name}-hell { --control-color: ${farbe}; --button-background-color: ${farbe} }`;
    return new FileAnswer('text/css', Buffer.from(css));
  } else if (file === 'dunkel.css') {
    // The app carries only its light look as a base, so a dark one names everything.
    const dark = await readFile(new URL('src/assets/mandanten/default/theme.lumra.dunkel.css', folder), 'utf8');
    const css = dark
      .replace('theme-lumra-dunkel', `theme-${name}-dunkel`)
      .replace(/--control-color:[^;]+/, `--control-color: ${dunkel(farbe)}`);
    return new FileAnswer('text/css', Buffer.from(css));
  } else if (file === 'logo.svg') {
    return new FileAnswer('image/svg+xml', logoSvg(mandant));
  } else if (file === 'hintergrund.jpg') {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="1600"><linearGradient id="g" x2=".3" y2="1"><stop stop-color="${farbe}"/><stop offset="1" stop-color="#11181b"/></linearGradient><path d="M0 0h900v1600H0z" fill="url(#g)"/></svg>`;
    return new FileAnswer('image/jpeg', await sharp(Buffer.from(svg)).jpeg().toBuffer());
  }
  throw new Refused('The theme has no such file.');
}

/** /downloads/<app id>/<platform>.json: a newer app is always there. */
function download([, file]: string[]): FileAnswer {
  if (/^(android|ios)\.json$/.test(file)) {
    return json({ version: '99.0.0', method: 'download' });
  } else if (/^(android|ios)\.install\.html$/.test(file)) {
    return new FileAnswer('text/html; charset=utf-8', Buffer.from('<h1>Hier läge die neue App.</h1>'));
  }
  throw new Refused('There is no such download.');
}

const json = (value: object) => new FileAnswer('application/json', Buffer.from(JSON.stringify(value)));

/** The theme store and the downloads, both open to everyone. */
export async function publicFile(world: World, path: string): Promise<FileAnswer> {
  const [, store, ...rest] = path.split('/').map(decodeURIComponent);
  return store === 'themes' ? themeFile(world, rest) : download(rest);
}

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mjs': 'text/javascript',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
};

/**
 * A file of a built app, whose own paths lead to index.html. The build knows the stage at its usual address; it is told the
 * real one, so that every journey can have a stage of its own.
 */
export async function appFile(app: string, path: string, stageUrl: string): Promise<FileAnswer> {
  const name = extname(path) ? decodeURIComponent(path).replaceAll('..', '') : '/index.html';
  const bytes = await readFile(app + name).catch(() => {
    throw new Refused(`${app} has no file ${name}.`);
  });
  const type = types[extname(name)] ?? 'application/octet-stream';
  const knowsStage = ['.js', '.json'].includes(extname(name));
  const text = knowsStage && bytes.toString('utf8').replaceAll('http://localhost:7000', stageUrl);
  return new FileAnswer(type, text ? Buffer.from(text) : bytes);
}

/** Texts go out compressed, as from any real server: the app's load times are measured against this one. */
export function send({ headers }: IncomingMessage, response: ServerResponse, { type, bytes }: FileAnswer) {
  const zip = /text|json|svg/.test(type) && headers['accept-encoding']?.includes('gzip');
  response.writeHead(200, { 'content-type': type, ...(zip && { 'content-encoding': 'gzip' }) });
  response.end(zip ? gzipSync(bytes) : bytes);
}
