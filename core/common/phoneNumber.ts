const MIN_WHOLE_NUMBER_LENGTH = 7;

/** A whole number up to an extension or a second one. A slash may also stand within a number. */
const NUMBER_BEFORE_ANOTHER = /^((?:\D*\d){10}[^+#]*?)(?:[+#]|\/(?=(?:\D{0,9}\d){7}))/;

/** What stands beside a number, such as an extension or a second one, is not part of it. */
export function numberIn(text: string) {
  const parts = text.split(/[\p{L},;:|&]/u);
  const number = parts.find(part => part.replace(/\D/g, '').length >= MIN_WHOLE_NUMBER_LENGTH) ?? text;
  return NUMBER_BEFORE_ANOTHER.exec(number)?.[1] ?? number;
}

/**
 * A stored number as it is shown: "(212) 555 0123". One of another country is its digits, after the "+" that it needs.
 * With another number or an extension beside it, it stays as it was typed.
 */
export function formatPhoneNumber(text: string | null | undefined) {
  const digits = (text ?? '').replace(/\D/g, '');
  if (text && numberIn(text).replace(/\D/g, '') !== digits) return text;
  const number = digits && /^\D*\+/.test(text ?? '') ? `+${digits}` : digits;
  const [, area, office, line] = /^(?:\+?1)?(\d{3})(\d{3})(\d{4})$/.exec(number) ?? [];
  return area ? `(${area}) ${office} ${line}` : number || undefined;
}
