const suffixes = ['th', 'st', 'nd', 'rd'];

/** The ending of an ordinal number, as in 1st, 2nd and 11th. */
export function ordinalSuffix(count: number) {
  const isTeen = Math.floor((count % 100) / 10) === 1;
  return (!isTeen && suffixes[count % 10]) || 'th';
}
