export type Permission = 'granted' | 'denied' | 'undetermined';

/** What a member may allow or forbid the app. */
export type Subject = 'notifications' | 'calendar';
