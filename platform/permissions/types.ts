/**
 * A subject without a stored answer counts as 'undetermined'.
 */
export type Permission = 'granted' | 'denied' | 'undetermined';

export type Subject = 'notifications' | 'calendar';
