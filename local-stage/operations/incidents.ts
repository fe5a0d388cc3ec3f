import type { Operation } from '../operation.ts';

export * from './incidents-funkprotokoll.ts';

export const getIncidentsBenutzerZugriff: Operation = ({ user }) => ({
  ist_aktiv: user.zugriff.includes('incidents'),
  hat_zentrale_leitstand: user.zugriff.includes('incidents'),
  hat_abteilung_leitstand: false,
});
