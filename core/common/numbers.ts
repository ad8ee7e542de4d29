/**
 * Rounds a number as it's written, and halves away from zero: 1.005 becomes 1.01, although its binary value is slightly
 * smaller. `toPrecision` first removes the small errors of earlier calculations: in JavaScript, 15 % of 533.30 is
 * 79.99499999999999.
 */
export function roundTo(value: number, decimals: number) {
  const shift = (number: number, places: number) => {
    const [digits, exponent = '0'] = number.toPrecision(14).split('e');
    return Number(`${digits}e${Number(exponent) + places}`);
  };
  return Math.sign(value) * shift(Math.round(shift(Math.abs(value), decimals)), -decimals);
}

export const isWhole = (value: number) => Math.abs(value - Math.round(value)) <= 0.0001;

/** "1234.5" becomes "1,234.5". */
export function groupThousands(digits: string) {
  const [whole, fraction] = digits.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction === undefined ? grouped : `${grouped}.${fraction}`;
}
