// Generated from api/qschecks.yaml by "npm run generate".

export interface QsChecksBenutzerZugriff {
  ist_qs_pruefer?: boolean | null;
}
