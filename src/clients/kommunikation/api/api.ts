// Generated from api/kommunikation.yaml by "npm run generate".

import { KommunikationCommandService } from './kommunikationCommand.service';
import { KommunikationQueryService } from './kommunikationQuery.service';
import { KommunikationTemplatesService } from './kommunikationTemplates.service';
import { MailCommandService } from './mailCommand.service';
import { MitteilungenCommandService } from './mitteilungenCommand.service';
import { MitteilungenQueryService } from './mitteilungenQuery.service';
import { MitteilungsVorlageCommandService } from './mitteilungsVorlageCommand.service';
import { MitteilungsVorlageQueryService } from './mitteilungsVorlageQuery.service';
import { TroubleTicketCommandService } from './troubleTicketCommand.service';
import { TroubleTicketQueryService } from './troubleTicketQuery.service';

/**
 * Collects the ten service classes of the kommunikation client in one array and re-exports what
 * their files export, so callers can import them from this single module. Each class is registered
 * with providedIn 'root', so Angular can inject it even when the array is not put in a providers
 * list; the array holds classes, not instances. A service has to appear three times here, as
 * import, array entry and export line, because the import alone makes it usable only inside this
 * module.
 */
export const APIS = [
  KommunikationCommandService,
  KommunikationQueryService,
  KommunikationTemplatesService,
  MailCommandService,
  MitteilungenCommandService,
  MitteilungenQueryService,
  MitteilungsVorlageCommandService,
  MitteilungsVorlageQueryService,
  TroubleTicketCommandService,
  TroubleTicketQueryService,
];
export * from './kommunikationCommand.service';
export * from './kommunikationQuery.service';
export * from './kommunikationTemplates.service';
export * from './mailCommand.service';
export * from './mitteilungenCommand.service';
export * from './mitteilungenQuery.service';
export * from './mitteilungsVorlageCommand.service';
export * from './mitteilungsVorlageQuery.service';
export * from './troubleTicketCommand.service';
export * from './troubleTicketQuery.service';
