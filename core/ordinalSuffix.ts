/**
 * Chooses by the last digit, except for teens: 22 gives "nd", but 12 gives "th".
 */
const suffixes = ['th', 'st', 'nd', 'rd'];

export function ordinalSuffix(count: number) {
  const isTeen = Math.floor((count % 100) / 10) === 1;
  return (!isTeen && suffixes[count % 10]) || 'th';
}
