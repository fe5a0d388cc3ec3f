import type { Operation } from '../operation.ts';

export const getEinlasskontrolleBenutzerZugriff: Operation = ({ user }) => ({
  ist_aktiv: user.zugriff.includes('einlasskontrolle'),
  ist_protokollierung_aktivierbar: user.gibtFrei.length > 0,
});
