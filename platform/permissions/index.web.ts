/** A web page has no system settings, so the app shows similar ones itself. */
export const openSystemSettings = () => import('./settingsCard').then(card => card.openSettingsCard());
