import {filterAmountInput} from './common/parseAmount';
import {ordinalSuffix} from './ordinalSuffix';
import {pluralize} from './pluralize';

export const StringUtil = {
  addOrdinalIndicatorToNumber: ordinalSuffix,

  /** What an amount field keeps of what was typed: "007" is "7", "0.5" stays. `parseAmount` tells what it comes to. */
  sanitizeNumber: (text: string) => filterAmountInput(text).replace(/^(-?)0+(?=\d)/, '$1'),

  pluralize,

  addEscapeCharToNewLine: (text?: string | null) => (text ?? '').replace(/\n/g, '\\n'),

  isValidHex: (text: string) => /^#(?:[\da-f]{3}){1,2}$/i.test(text),

  /** A phone number while it is typed: "(212) 555-0". A pasted one may bring the country's 1. */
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
