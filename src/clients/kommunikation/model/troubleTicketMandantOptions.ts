// Generated from api/kommunikation.yaml by "npm run generate".

import type { TroubleTicketRecipient } from './troubleTicketRecipient';

export interface TroubleTicketMandantOptions {
  betreff: string;
  recipients: TroubleTicketRecipient[];
}
