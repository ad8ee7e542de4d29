const THOUSANDS = /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;
const PLAIN = /^-?(\d+\.?\d*|\.\d+)$/;

/** Whether the comma is the decimal separator, as in "1.234,5", "12,50" or "0,145". */
const hasDecimalComma = (text: string) =>
  text.includes('.') ? text.lastIndexOf(',') > text.lastIndexOf('.') : /^([^,]*,\d{0,2}|-?0+,\d+)$/.test(text);

/** Reads a typed or pasted price or quantity. The field itself checks further limits, such as a range. */
export function parseAmount(text: string): number | undefined {
  const typed = text.replace(/[\s$]/g, '');
  const amount = hasDecimalComma(typed) ? typed.replace(/[.,]/g, mark => (mark === ',' ? '.' : ',')) : typed;
  if (PLAIN.test(amount)) return Number(amount);
  return THOUSANDS.test(amount) ? Number(amount.replaceAll(',', '')) : undefined;
}

/** In a percentage, a comma is always the decimal separator: the tax rate "9,975" means 9.975. */
export const parsePercentage = (text: string) => parseAmount(text.replace(/%\s*$/, '').replaceAll(',', '.'));

/** Removes everything that an amount field doesn't accept. Digits, commas, points and a leading minus stay. */
export const filterAmountInput = (text: string) => text.replace(/[^\d.,-]/g, '').replace(/(?!^)-/g, '');
