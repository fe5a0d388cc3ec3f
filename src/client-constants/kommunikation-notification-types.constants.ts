/**
 * Holds the notification code under which a user's message arrives.
 */
export const KommunikationNotificationTypes = {
  MITTEILUNG_NOTIFICATION: 'KOMMUNIKATION.MITTEILUNG',
} as const;
