export const durationText = (minutes: number) => `${Math.floor(minutes / 60)}hrs ${minutes % 60}min`;

/** The minutes that the form suggests for the tracked seconds: rounded, and at least one. */
export const minutesOf = (seconds: number) => Math.max(Math.floor(seconds / 60) + (seconds % 60 > 30 ? 1 : 0), 1);
