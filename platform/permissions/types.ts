export type Permission = 'granted' | 'denied' | 'undetermined';

/** The permissions for which the app asks the member. */
export type Subject = 'notifications' | 'calendar';
