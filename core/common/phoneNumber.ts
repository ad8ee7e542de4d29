const MIN_WHOLE_NUMBER_LENGTH = 7;

/** A slash can be part of a number, so it only separates two if enough digits for the second one follow. */
const NUMBER_BEFORE_ANOTHER = /^((?:\D*\d){10}[^+#]*?)(?:[+#]|\/(?=(?:\D{0,9}\d){7}))/;

/** Returns the first phone number in a text, without an extension, a second number or other words. */
export function numberIn(text: string) {
  const parts = text.split(/[\p{L},;:|&]/u);
  const number = parts.find(part => part.replace(/\D/g, '').length >= MIN_WHOLE_NUMBER_LENGTH) ?? text;
  return NUMBER_BEFORE_ANOTHER.exec(number)?.[1] ?? number;
}

/**
 * Formats a stored phone number: "(212) 555 0123". A number from another country is returned as digits, with a leading
 * "+" if it has one. If the text also contains an extension or another number, it's returned unchanged.
 */
export function formatPhoneNumber(text: string | null | undefined) {
  const digits = (text ?? '').replace(/\D/g, '');
  if (text && numberIn(text).replace(/\D/g, '') !== digits) return text;
  const number = digits && /^\D*\+/.test(text ?? '') ? `+${digits}` : digits;
  const [, area, office, line] = /^(?:\+?1)?(\d{3})(\d{3})(\d{4})$/.exec(number) ?? [];
  return area ? `(${area}) ${office} ${line}` : number || undefined;
}
