/** Browsers put the caret before a text of several lines. */
export function focusAtEnd(field: unknown) {
  const input = field as HTMLTextAreaElement;
  input.focus();
  if (input.matches('textarea')) input.setSelectionRange(input.textLength, input.textLength);
}
