/*
 * These operations tell the client which tenants there are and how the current one is configured,
 * and take in uploaded pictures. An upload is kept in `world.uploads` under a fresh id, and that
 * id is what later commands name when they attach a photo.
 */
import { randomUUID } from 'node:crypto';
import { logo } from '../files.ts';
import { type Operation, Refused } from '../operation.ts';
import { ticketOptionen } from '../world-nachrichten.ts';

/**
 * The sizes default to 50 only where the parameter is undefined. `Promise.all` keeps the order of
 * the tenants, and one logo that fails rejects the whole answer.
 */
export const getMeineMandanten: Operation = ({ world, params: { logos, pWidth = 50, pHheight = 50 } }) =>
  Promise.all(
    world.mandanten.map(async (mandant) => {
      const { mandant_id, beschreibung } = mandant;
      if (!logos) {
        return { mandant_id, beschreibung };
      }
      const { bytes } = await logo(mandant, pWidth, pHheight);
      return { mandant_id, beschreibung, logo_base64: Buffer.from(bytes).toString('base64') };
    }),
  );

export const getMandantClientConfig: Operation = ({ mandant }) => ({
  stamm: mandant.stamm,
  'inc-anzeige': { zentrale_text: 'Leitzentrale' },
  'kom-troubleticket': ticketOptionen(mandant),
});

export const postUpload: Operation = ({ world, body }) => {
  if (!body?.file) {
    throw new Refused('The upload has no part "file".', 400);
  }
  // The server's own name for the picture, so that nobody gets away with using the one that was sent.
  const upload_id = `${randomUUID()}.jpeg`;
  // Commands with photos look for this very key, so the id must be returned unchanged.
  world.uploads.set(upload_id, body.file);
  return { upload_id };
};
