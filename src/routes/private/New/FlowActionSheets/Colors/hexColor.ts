const BLACK = '000000';

export const isColor = (text: string) => /^#([\dA-F]{3}|[\dA-F]{6})$/i.test(text);

/** What of a typed or stored colour can stand behind its "#". */
export const digitsOf = (text: string) => (text === 'transparent' ? '' : text.replace(/[^\dA-F]/gi, '').slice(0, 6));

/** All six digits, also of the short form "F0A"; an unfinished code counts as black. */
function wholeOf(digits: string) {
  if (digits.length === 6) return digits;
  return digits.length === 3 ? digits.replace(/./g, '$&$&') : BLACK;
}

/** Red, green or blue, from 0 to 255. */
export const partOf = (digits: string, index: number) =>
  Number.parseInt(wholeOf(digits).slice(2 * index, 2 * index + 2), 16);

export function withPart(digits: string, index: number, value: number) {
  const whole = wholeOf(digits);
  const part = value.toString(16).padStart(2, '0').toUpperCase();
  return whole.slice(0, 2 * index) + part + whole.slice(2 * index + 2);
}
