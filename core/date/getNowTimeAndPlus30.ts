const HALF_HOUR = 30;
const LAST_SLOT = 24 * 60 - HALF_HOUR;

/** The next full or half hour, and 30 minutes later. With a chosen day, returns the same times on that day. */
export function getNowTimeAndPlus30(chosenDay?: Date) {
  const clock = new Date();
  const next = (Math.floor((clock.getHours() * 60 + clock.getMinutes()) / HALF_HOUR) + 1) * HALF_HOUR;
  // Shortly before midnight the next half hour is no longer on the chosen day.
  const start = chosenDay ? Math.min(next, LAST_SLOT) : next;

  const day = chosenDay ?? clock;
  const at = (minutes: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, minutes);
  return {now: at(start), nowPlus: at(start + HALF_HOUR)};
}
