/** Takes the last change off the history and tells what the letter was before. The first text stays in it. */
export function undoContentChanges(history: string[], current: string) {
  while (history.length > 1) {
    const previous = history.pop();
    if (previous !== current) return previous;
  }
  return history.at(0);
}
