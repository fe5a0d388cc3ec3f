/** The certificates that the stage can tell apart. Their codes are readable, and as long as real ones. */
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import { FileAnswer } from './operation.ts';

export interface Zertifikat {
  /** Vaccination, recovery or test, as the answer calls them. */
  t: 'v' | 'r' | 't';
  name: string;
  geburtsdatum: string;
  /** What the check finds, if not simply that all is well. */
  befund?: 'abgelaufen' | 'geboostert' | 'stichprobe';
}

/** What a demo scan meets, one after the other. */
export const zertifikate: Zertifikat[] = [
  { t: 'v', name: 'Lena Vogt', geburtsdatum: '12.08.1991' },
  { t: 't', name: 'Lena Vogt', geburtsdatum: '12.08.1991' },
  { t: 'r', name: 'Karl-Heinz Oberschwarzenberger', geburtsdatum: '03.02.1958', befund: 'geboostert' },
  { t: 'v', name: 'Mehmet Yıldız', geburtsdatum: '27.11.1984', befund: 'abgelaufen' },
  { t: 'v', name: 'Sofia Lindqvist', geburtsdatum: '30.05.2001', befund: 'stichprobe' },
  { t: 't', name: 'Emil Wagner', geburtsdatum: '19.09.1999' },
];

const KENNUNG = 'STAGE';

export function codeOf({ t, name, geburtsdatum, befund }: Zertifikat): string {
  return [KENNUNG, t, name, geburtsdatum, befund, ''].join(':').padEnd(600, '0123456789ABCDEF');
}

/** Null for any other code, such as that on a poster. */
export function zertifikatOf(code: string): Zertifikat | null {
  const [kennung, t, name, geburtsdatum, befund] = code.split(':');
  return kennung === KENNUNG ? ({ t, name, geburtsdatum, befund } as Zertifikat) : null;
}

const machineCode = await readFile(fileURLToPath(import.meta.resolve('zxing-wasm/writer/zxing_writer.wasm')));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(machineCode).buffer } });

/** The QR code as a vector picture. */
export async function drawCode(code: string): Promise<string> {
  const { svg } = await writeBarcode(code, { format: 'QRCode' });
  return svg.slice(svg.indexOf('<svg')).replace(/width="(\d+)" height="(\d+)"/, 'viewBox="0 0 $1 $2"');
}

/** A page of certificates to hold before a camera. */
export async function zertifikatePage(): Promise<FileAnswer> {
  const figures = await Promise.all(
    zertifikate.map(async (zertifikat) => {
      const { t, name, befund = 'gültig' } = zertifikat;
      const art = { v: 'Impfung', r: 'Genesung', t: 'Test' }[t];
      return `<figure>${await drawCode(codeOf(zertifikat))}<figcaption>${name}: ${art}, ${befund}</figcaption></figure>`;
    }),
  );
  const style =
    'body{font:1.2rem system-ui;text-align:center} svg{width:min(90vw,24rem);height:auto} figure{margin:30vh 0}';
  return new FileAnswer('text/html; charset=utf-8', Buffer.from(`<style>${style}</style>${figures.join('')}`));
}
