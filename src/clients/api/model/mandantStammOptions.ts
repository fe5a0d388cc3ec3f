// Generated from api/api.yaml by "npm run generate".

export interface MandantStammOptions {
  firma?: string | null;
  anschrift?: string | null;
  vertreten_durch?: string | null;
  rufnummer?: string | null;
  mail?: string | null;
  impressum_text?: string | null;
}
