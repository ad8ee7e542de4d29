/**
 * Gives two screens their page names; the strings say 'center' where the keys say SCREEN, so
 * neither can be derived from the other.
 */
export const APPSEE_PAGES = {
  _NOTIFICATION_SCREEN: 'notification_center',
  _PROFILE_SCREEN: 'profile_center',
} as const;
