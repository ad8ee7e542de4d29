const THOUSANDS = /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;
const PLAIN = /^-?(\d+\.?\d*|\.\d+)$/;

/** Commas and points change places where the comma is the decimal mark: "1.234,5", "12,50", "0,145". */
const hasDecimalComma = (text: string) =>
  text.includes('.') ? text.lastIndexOf(',') > text.lastIndexOf('.') : /^([^,]*,\d{0,2}|-?0+,\d+)$/.test(text);

/**
 * The price or quantity that a member has typed or pasted, and nothing when the text is not one as a whole.
 * What a field allows beyond that, such as its range, is for the field to say.
 */
export function parseAmount(text: string): number | undefined {
  const typed = text.replace(/[\s$]/g, '');
  const amount = hasDecimalComma(typed) ? typed.replace(/[.,]/g, mark => (mark === ',' ? '.' : ',')) : typed;
  if (PLAIN.test(amount)) return Number(amount);
  return THOUSANDS.test(amount) ? Number(amount.replaceAll(',', '')) : undefined;
}

/** A percentage has no thousands: "9,975", the rate of a tax, is nearly ten. */
export const parsePercentage = (text: string) => parseAmount(text.replace(/%\s*$/, '').replaceAll(',', '.'));

/** What an amount field keeps while somebody types: digits, a sign in front, commas and points. */
export const filterAmountInput = (text: string) => text.replace(/[^\d.,-]/g, '').replace(/(?!^)-/g, '');
