/** "1/5/2024" becomes "01/05/2024". A value that doesn't begin with a numeric date is returned unchanged. */
export function formatDateWithLeadingZero<Value>(text: Value): Value | string {
  if (typeof text !== 'string' || !/^\d+[/-]\d/.test(text)) return text;
  const [day, rest] = text.split(text.includes('T') ? 'T' : ',');
  const padded = day.replace(/\b\d\b/g, '0$&');
  return rest ? `${padded}T${rest}` : padded;
}
