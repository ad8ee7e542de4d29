/** "1/5/2024" as "01/05/2024". What does not begin with a date in numbers comes back as it is. */
export function formatDateWithLeadingZero<Value>(text: Value): Value | string {
  if (typeof text !== 'string' || !/^\d+[/-]\d/.test(text)) return text;
  const [day, rest] = text.split(text.includes('T') ? 'T' : ',');
  const padded = day.replace(/\b\d\b/g, '0$&');
  return rest ? `${padded}T${rest}` : padded;
}
