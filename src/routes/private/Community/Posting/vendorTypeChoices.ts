import {COMPANY_TYPES} from '@/constants/DomainConstants/COMPANY_TYPES';
import {SUPPORTED_CREATIVE_TYPES} from '@/constants/DomainConstants/SUPPORTED_CREATIVE_TYPES';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import {escapeRegExp} from '@/core/common/text';

const compare = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/** Sorts the types by name, with "Other" at the end. */
const sorted = (types: readonly CreativeTag[]) =>
  [...types].sort(
    (one, other) =>
      Number(one.type === 'other') - Number(other.type === 'other') || compare(one.displayName, other.displayName),
  );

export const VENDOR_TYPE_CHOICES = sorted(SUPPORTED_CREATIVE_TYPES);
export const COMPANY_TYPE_CHOICES = sorted(COMPANY_TYPES);

/** Returns the types whose names contain the typed words in this order. Other text may be between the words. */
export function vendorTypesFor(text: string, choices = VENDOR_TYPE_CHOICES) {
  const words = text.trim().toLowerCase();
  if (!words) return choices;
  const pattern = new RegExp(words.split(/ +/).map(escapeRegExp).join('.*'));
  return choices.filter(({displayName}) => pattern.test(displayName.toLowerCase()));
}
