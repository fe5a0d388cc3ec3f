import type { Operation } from '../operation.ts';

export const getQsChecksBenutzerZugriff: Operation = ({ user }) => ({
  ist_qs_pruefer: user.zugriff.includes('qschecks'),
});
