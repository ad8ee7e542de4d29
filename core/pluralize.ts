/** Returns "day" for one and "days" for several, or "day(s)" if the count isn't decided yet. */
export function pluralize(word: string, count: number, undecided = false) {
  if (undecided) return `${word}(s)`;
  return count === 1 ? word : `${word}s`;
}
