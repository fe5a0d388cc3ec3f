/**
 * Config keys for mail and trouble tickets, both starting with kom-.
 */
export const KommunikationConfigTypes = {
  SMTP_MANDANT_OPTIONS: 'kom-smtp',
  TROUBLE_TICKET_MANDANT_OPTIONS: 'kom-troubleticket',
} as const;
