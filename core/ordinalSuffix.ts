const suffixes = ['th', 'st', 'nd', 'rd'];

/** What follows a number that counts a place: 1st, 2nd, 11th. */
export function ordinalSuffix(count: number) {
  const isTeen = Math.floor((count % 100) / 10) === 1;
  return (!isTeen && suffixes[count % 10]) || 'th';
}
