import {filterAmountInput} from './common/parseAmount';
import {ordinalSuffix} from './ordinalSuffix';
import {pluralize} from './pluralize';

export const StringUtil = {
  addOrdinalIndicatorToNumber: ordinalSuffix,

  /** "007" becomes "7", "0.5" stays. `parseAmount` converts the result to a number. */
  sanitizeNumber: (text: string) => filterAmountInput(text).replace(/^(-?)0+(?=\d)/, '$1'),

  pluralize,

  addEscapeCharToNewLine: (text?: string | null) => (text ?? '').replace(/\n/g, '\\n'),

  isValidHex: (text: string) => /^#(?:[\da-f]{3}){1,2}$/i.test(text),

  /** Formats a phone number while the member types it: "(212) 555-0". Removes the country code 1 of a pasted number. */
  formatPhoneNumber(text: string) {
    const digits = text
      .replace(/\D/g, '')
      .replace(/^1(?=\d{10})/, '')
      .slice(0, 10);
    if (digits.length > 6) return `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`;
    if (digits.length > 3) return `(${digits.slice(0, 3)}) ${digits.slice(3)}`;
    return digits && `(${digits}`;
  },
};

export {StringUtil as StringUtils};
