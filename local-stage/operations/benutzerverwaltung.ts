/*
 * Each operation here works on the user of the call: queries derive rights and texts from that
 * record, and commands overwrite one field of it with the body.
 */
import { benutzerInfo, type Operation } from '../operation.ts';
import { nutzungsbedingungen } from '../world-texts.ts';

export const getBenutzerInfo: Operation = ({ user }) => benutzerInfo(user);

export const getBenutzerverwaltungBenutzerZugriff: Operation = ({ user }) => ({
  ist_admin: false,
  ist_funktionsbereich_admin: user.gibtFrei.length > 0,
  incidentmanagement_sichtbar: user.zugriff.includes('incidents'),
  troubletickets_sichtbar: user.zugriff.includes('troubletickets'),
});

/**
 * The stored consent is spread last, so a field of the same name in it wins over the two above.
 */
export const getBenutzerNutzungsbedingungen: Operation = ({ user }) => ({
  benutzer_id: user.benutzer_id,
  text: nutzungsbedingungen,
  ...user.nutzungsbedingungen,
});

export const postNutzungsbedingungen: Operation = ({ user, body, changed }) => {
  user.nutzungsbedingungen = body;
  // With `ist_akzeptiert` true the reason is "NutzungsbedingungenAkzeptiertEvent".
  const reason = `Nutzungsbedingungen${body.ist_akzeptiert ? 'Akzeptiert' : 'Abgelehnt'}Event`;
  changed('BV.BEN', 'NUTZB', { benutzer_id: user.benutzer_id }, reason);
};

export const postRegistrierePushNotification: Operation = ({ user, body }) => {
  user.push = body;
};

export const postSchreibeScannerlog: Operation = ({ user, body }) => {
  user.scanner = body;
};
