/*
 * Judges a scanned or demo certificate and answers with flags, codes and texts.
 */
import { type Operation, Refused } from '../operation.ts';
import { zertifikate, zertifikatOf } from '../world-einlass.ts';

export const getEinlasskontrolleBenutzerZugriff: Operation = ({ user }) => ({
  ist_aktiv: user.zugriff.includes('einlasskontrolle'),
  ist_protokollierung_aktivierbar: user.gibtFrei.length > 0,
});

export const postCoronaCertValidation: Operation = ({ user, body }) => {
  if (!user.zugriff.includes('einlasskontrolle')) {
    throw new Refused('Du darfst keine Zertifikate prüfen.', 403);
  }
  // The remainder keeps a growing demo index within the list: with 4 certificates, index 5 gives
  // entry 1.
  const zertifikat = body.demo_modus ? zertifikate[body.demo_index % zertifikate.length] : zertifikatOf(body.qr_code);
  // Expiry is tested first, so an expired test is reported as expired even where tests are not
  // allowed.
  const abgelehnt =
    zertifikat?.befund === 'abgelaufen'
      ? 'Das Zertifikat ist abgelaufen.'
      : zertifikat?.t === 't' && !body.test_erlaubt
        ? 'Ein Test genügt hier nicht.'
        : '';
  // Exactly one of `ist_ok`, `ist_nicht_ok` and `ist_fehler` is true, since a missing certificate
  // never gets a reason for rejection.
  const ist_ok = !!zertifikat && !abgelehnt;
  // The name "Anna Berg" becomes the `standard_name` "ANNA<BERG".
  return {
    t: zertifikat?.t ?? null,
    ist_ok,
    ist_nicht_ok: !!abgelehnt,
    ist_fehler: !zertifikat,
    ist_stichprobe: ist_ok && (body.immer_stichprobe || zertifikat.befund === 'stichprobe'),
    ist_2g_plus_ok: ist_ok && zertifikat.befund === 'geboostert',
    standard_name: zertifikat?.name.toUpperCase().replace(/\W+/g, '<') ?? '',
    check_date_utc: new Date().toISOString(),
    fehler_text: zertifikat ? '' : 'Das ist kein Zertifikat.',
    fehler_code: zertifikat ? 0 : 400,
    nicht_ok_text: abgelehnt,
    nicht_ok_code: abgelehnt ? 487 : 0,
    display_vorname_nachname: zertifikat?.name,
    display_geburtsdatum: zertifikat?.geburtsdatum,
  };
};
