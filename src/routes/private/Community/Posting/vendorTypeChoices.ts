import {SUPPORTED_CREATIVE_TYPES} from '@/constants/DomainConstants/SUPPORTED_CREATIVE_TYPES';
import {escapeRegExp} from '@/core/common/text';

const compare = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/** All kinds of business by name, "Other" last. */
export const VENDOR_TYPE_CHOICES = [...SUPPORTED_CREATIVE_TYPES].sort(
  (one, other) =>
    Number(one.type === 'other') - Number(other.type === 'other') || compare(one.displayName, other.displayName),
);

/** Those that hold the typed words in this order, whatever stands between them. */
export function vendorTypesFor(text: string) {
  const words = text.trim().toLowerCase();
  if (!words) return VENDOR_TYPE_CHOICES;
  const pattern = new RegExp(words.split(/ +/).map(escapeRegExp).join('.*'));
  return VENDOR_TYPE_CHOICES.filter(({displayName}) => pattern.test(displayName.toLowerCase()));
}
