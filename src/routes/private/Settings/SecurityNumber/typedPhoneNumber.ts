import {StringUtil} from '@/core/StringUtil';

const DIGITS = 10;

const digitsIn = (text: string) => text.replace(/\D/g, '');

/**
 * Codes can only be sent to numbers with the country code 1. The digits of a foreign number, without the "+", could
 * belong to another person there.
 */
const isForeign = (text: string) => /^\D*\+/.test(text) && !digitsIn(text).startsWith('1');

/** Whether the change was in the middle of the text, so that the text after the caret has stayed the same. */
const isWithin = (before: string, text: string) =>
  !before.startsWith(text) && !text.startsWith(before) && before.at(-1) === text.at(-1);

/**
 * Returns the text of the field after a change. The number is only formatted when the member types at its end.
 * Formatting moves the caret to the end, so after a change in the middle, the next digit would land in the wrong place.
 */
export function typedPhoneNumber(before: string, text: string) {
  const isTooLong = digitsIn(before).length > DIGITS;
  return isTooLong || isForeign(text) || isWithin(before, text) ? text : StringUtil.formatPhoneNumber(text);
}

/** Returns the ten digits of a complete number, without the country code 1. */
export function wholePhoneNumber(text: string) {
  const digits = digitsIn(text).replace(/^1(?=\d{10}$)/, '');
  return digits.length === DIGITS && !isForeign(text) ? digits : undefined;
}
