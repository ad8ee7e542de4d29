import {StringUtil} from '@/core/StringUtil';

const DIGITS = 10;

const digitsIn = (text: string) => text.replace(/\D/g, '');

/** Codes reach numbers of one country alone. Another one's digits, without their "+", may be a stranger's number there. */
const isForeign = (text: string) => /^\D*\+/.test(text) && !digitsIn(text).startsWith('1');

/** Something behind the caret has stayed as it was. */
const isWithin = (before: string, text: string) =>
  !before.startsWith(text) && !text.startsWith(before) && before.at(-1) === text.at(-1);

/**
 * What the field shows after a change. Brackets come with what is typed at the end: to write the number anew takes the
 * caret there, and the next digit would land in the wrong place.
 */
export function typedPhoneNumber(before: string, text: string) {
  const isTooLong = digitsIn(before).length > DIGITS;
  return isTooLong || isForeign(text) || isWithin(before, text) ? text : StringUtil.formatPhoneNumber(text);
}

/** The digits of a whole number, without the country's 1. */
export function wholePhoneNumber(text: string) {
  const digits = digitsIn(text).replace(/^1(?=\d{10}$)/, '');
  return digits.length === DIGITS && !isForeign(text) ? digits : undefined;
}
