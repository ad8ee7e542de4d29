/** A stored number as it is shown: "(212) 555 0123". One of another country is its digits, after the "+" that it needs. */
export function formatPhoneNumber(text: string | null | undefined) {
  const digits = (text ?? '').replace(/\D/g, '');
  const number = digits && /^\D*\+/.test(text ?? '') ? `+${digits}` : digits;
  const [, area, office, line] = /^(?:\+?1)?(\d{3})(\d{3})(\d{4})$/.exec(number) ?? [];
  return area ? `(${area}) ${office} ${line}` : number || undefined;
}
