/** A stored number as it is shown: "(212) 555 0123". Numbers of other countries keep their digits only. */
export function formatPhoneNumber(text: string | null | undefined) {
  const digits = (text ?? '').replace(/\D/g, '');
  const [, area, office, line] = /^1?(\d{3})(\d{3})(\d{4})$/.exec(digits) ?? [];
  return area ? `(${area}) ${office} ${line}` : digits || undefined;
}
