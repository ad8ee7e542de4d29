/** "1 day", "2 days"; "day(s)" while the count is undecided. */
export function pluralize(word: string, count: number, undecided = false) {
  if (undecided) return `${word}(s)`;
  return count === 1 ? word : `${word}s`;
}
