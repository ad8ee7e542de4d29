const DAY = /^(\d{4})-(\d{2})-(\d{2})$/;

/** The server's instants and days. A day begins at the member's own midnight. */
export function toDate(source: string | number | Date) {
  const day = typeof source === 'string' && DAY.exec(source);
  return day ? new Date(Number(day[1]), Number(day[2]) - 1, Number(day[3])) : new Date(source);
}
