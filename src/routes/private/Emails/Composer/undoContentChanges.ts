/** Returns the email's previous text. The first text always stays in the history. */
export function undoContentChanges(history: string[], current: string) {
  while (history.length > 1) {
    const previous = history.pop();
    if (previous !== current) return previous;
  }
  return history.at(0);
}
