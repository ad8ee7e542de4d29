/** Notifications that the app schedules on the phone itself. */
export const LOCAL_NOTIFICATION_TYPES = [{type: 'setup_guide', cd: 0}] as const;
