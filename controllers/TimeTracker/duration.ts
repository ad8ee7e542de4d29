const MOST_MINUTES = 24 * 60 - 1;

export const durationText = (minutes: number) => `${Math.floor(minutes / 60)}hrs ${minutes % 60}min`;

/** What a stopped clock proposes for an entry, which holds less than a day. */
export function minutesOf(seconds: number): number {
  const minutes = Math.floor(seconds / 60) + (seconds % 60 > 30 ? 1 : 0);
  return Math.min(Math.max(minutes, 1), MOST_MINUTES);
}
