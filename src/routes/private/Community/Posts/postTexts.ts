/*
 * Turns the facts of a community post into the short texts on its card and page: tags, budget,
 * counters, business name and linked description. The functions keep no state and don't change the
 * post, so they can be called on every render. Missing values lead to an empty text, a prompt such
 * as "No replies yet", or a tag that is left out.
 */
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {countBeautifier} from '@/core/common/counts';
import {smartConcat} from '@/core/common/text';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import type {Opportunity} from '@/model/entities/Opportunity';

export type Tag = {kind: 'booked' | 'place' | 'type'; text: string; isHighlighted?: boolean};

type Budget = {minBudget?: number | null; maxBudget?: number | null};

/**
 * The minimum decides whether anything is shown: without it, or with 0, the text is empty even if
 * a maximum is set. A missing or zero maximum leaves the minimum alone.
 */
export function budgetText({minBudget, maxBudget}: Budget) {
  if (!minBudget) return '';
  return maxBudget ? `$${minBudget} - $${maxBudget}` : `$${minBudget}`;
}

type Tagged = Pick<Opportunity, 'distType' | 'location' | 'creator' | 'getVendorTypes' | 'isOppActive' | 'isOppBooked'>;

function placeOf(post: Tagged) {
  // Distribution everywhere wins over a stored location. Otherwise an empty location falls through
  // to the creator's city, and the result may still be undefined.
  if (post.distType === OPPORTUNITY.DISTRIBUTION_TYPES._EVERYWHERE) return 'All Locations';
  return post.location || post.creator()?.network?.cityState;
}

/**
 * Returns the tags of a post: its location, and the types of businesses for which it's meant. Types that the member
 * follows come first, then the others by name, and "Other" last.
 */
export function tagsOf(post: Tagged, followed: ReadonlySet<string>): Tag[] {
  // Highlighting stops once a post is inactive or booked, but the ranking below doesn't use this
  // flag, so followed types still come first.
  const canMatch = post.isOppActive() && !post.isOppBooked();
  // A type without a map entry becomes an empty list and disappears. Rank 0 is followed, 1 is the
  // rest and 2 is "other", which is tested first and so stays last even when followed. Names
  // decide within a rank.
  const types = post
    .getVendorTypes()
    .flatMap(type => EXTENDED_CREATIVE_TYPES_MAP[type] ?? [])
    .map(({type, displayName}) => ({
      text: displayName,
      rank: type === 'other' ? 2 : followed.has(type) ? 0 : 1,
      isHighlighted: canMatch && followed.has(type),
    }))
    .sort((one, other) => one.rank - other.rank || (one.text < other.text ? -1 : 1));
  const place = placeOf(post);

  return [
    ...(post.isOppBooked() ? [{kind: 'booked', text: 'Booked'} as const] : []),
    ...(place ? [{kind: 'place', text: place} as const] : []),
    ...types.map(({text, isHighlighted}) => ({kind: 'type', text, isHighlighted}) as const),
  ];
}

/** "Ortiz & Daughters · Planning" */
export const businessOf = ({network, company}: CommunityMember) =>
  smartConcat(network ?? company ?? {}, ['companyName', 'companyTypeName'], ' · ');

export function repliesText(count: number) {
  // Zero has its own text, so the plural below starts at 2.
  if (!count) return 'No replies yet';
  return count === 1 ? '1 Reply' : `${count} Replies`;
}

export function likesText(count?: number) {
  if (!count) return 'Like this first';
  return count === 1 ? '1 Like' : `${count} Likes`;
}

/**
 * Counts up to 999 are printed in full; from 1000 they are shortened, so 1234 becomes "1.23k
 * Views".
 */
export const viewsText = (count: number) => `${count > 999 ? countBeautifier(count, 2) : count} Views`;

const ADDRESS =
  /\b(?:https?:\/\/|www\.)[^\s<>"]+|[\w.+-]+@[\w-]+(?:\.[\w-]+)+|\b[a-z\d-]+(?:\.[a-z\d-]+)*\.[a-z]{2,}(?:\/[^\s<>"]*)?/gi;
/**
 * Removes the whole run of closing punctuation, since the URL patterns also accept such characters
 * and would swallow the end of a sentence.
 */
const AFTER_ADDRESS = /[.,;:!?)\]'’]+$/;

type TextPiece = {text: string; url?: string};

/** Splits a text into pieces, so that each web or email address is a piece with a URL. */
export function splitLinks(text: string): TextPiece[] {
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const {0: match, index} of text.matchAll(ADDRESS)) {
    const address = match.replace(AFTER_ADDRESS, '');
    // An @ can also occur in a web path, so an address with a slash is treated as web.
    const isMail = address.includes('@') && !address.includes('/');
    if (index > end) pieces.push({text: text.slice(end, index)});
    const web = /^https?:/i.test(address) ? address : `https://${address}`;
    // The visible text loses one final slash, while the URL keeps it.
    pieces.push({text: address.replace(/\/$/, ''), url: isMail ? `mailto:${address}` : web});
    // Counts the trimmed address, not the whole match, so that removed punctuation opens the next
    // plain piece. If a 28-character match at index 4 ends in a comma, the end is 4 + 27 = 31 and
    // the following text starts with that comma.
    end = index + address.length;
  }
  // Adds what follows the last address. A text without addresses becomes one piece, and an empty
  // text gives none.
  if (end < text.length) pieces.push({text: text.slice(end)});
  return pieces;
}
