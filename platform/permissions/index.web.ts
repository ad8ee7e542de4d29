/** A page has no system settings of its own, so it draws what a phone would show. */
export const openSystemSettings = () => import('./settingsCard').then(card => card.openSettingsCard());
