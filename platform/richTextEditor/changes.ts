function sharedStart(one: string, other: string) {
  let length = 0;
  while (length < one.length && one[length] === other[length]) length += 1;
  return length;
}

function sharedEnd(one: string, other: string, most = Math.min(one.length, other.length)) {
  let length = 0;
  while (length < most && one[one.length - 1 - length] === other[other.length - 1 - length]) length += 1;
  return length;
}

const emptyLines = (text: string) => /\n*$/.exec(text)?.[0].length ?? 0;

/**
 * Returns the new position of the caret, which was at `place`, after the text has changed. A change right next to the
 * caret doesn't move it to another line.
 */
export function placeAfter(before: string, after: string, place: number) {
  const spare = Math.max(0, emptyLines(before) - emptyLines(after)); // empty lines that the editor has added at the end
  const length = before.length - spare;
  const start = sharedStart(before, after);
  const end = sharedEnd(before.slice(0, length), after);
  const isBehind = length - place <= end;
  const behind = Math.min(after.length, after.length - length + place);
  if (place <= start) {
    const isSameLine = !/[\n\v]/.test(after.slice(Math.min(place, behind), Math.max(place, behind)));
    return isBehind && isSameLine ? behind : place;
  }
  return isBehind ? behind : Math.max(start, after.length - end);
}

/**
 * Merges two changes of the text `before`: `after`, and `typed`, which the member has typed in the meantime. If both
 * have changed the same words, the result is `typed`.
 */
export function withTyped(before: string, after: string, typed: string) {
  if (typed === before) return after;
  const start = sharedStart(before, typed);
  const rest = sharedEnd(before, typed, Math.min(before.length, typed.length) - start);
  const end = before.length - rest;
  const isAhead = end <= sharedStart(before, after);
  if (!isAhead && start < before.length - sharedEnd(before, after)) return typed;
  const shift = isAhead ? 0 : after.length - before.length;
  return after.slice(0, start + shift) + typed.slice(start, typed.length - rest) + after.slice(end + shift);
}
