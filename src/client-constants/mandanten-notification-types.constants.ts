/**
 * Holds the notification code for a changed tenant configuration.
 */
export const MandantenNotificationTypes = {
  MANDANT_CONFIG_UPDATED_NOTIFICATION: 'MANDANT.CONFIGUPDATED',
} as const;
