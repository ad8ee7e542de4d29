/*
 * Builds the wording for each way of sharing a post or a profile. The type field decides between
 * the two, and isMe then separates the member's own profile from someone else's. Emails have their
 * own texts, while the general texts reuse the message for other people's profiles. The functions
 * only build strings, and expect the caller to have checked that url is set, since a missing one
 * would be printed as "undefined".
 */
import {SHARE} from '@/constants/AppConstants/SHARE';

interface ShareBase {
  id: string;
  url?: string;
  contentType?: string;
  /** Called with the way of sharing that the member has chosen, such as 'email'. */
  afterShareTap?(channel: string): void;
}

export interface SharedPost extends ShareBase {
  type: typeof SHARE._OPPORTUNITY;
  city?: string | null;
  subject?: string;
  message?: string;
}

export interface SharedProfile extends ShareBase {
  type: typeof SHARE._PROFILE;
  isMe: boolean;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  companyName?: string | null;
  companyType?: string | null;
}

/**
 * Comparing type with SHARE._OPPORTUNITY narrows this union, so after that branch returns, the
 * profile's fields can be read without a cast.
 */
export type Shared = SharedPost | SharedProfile;
type ShareContent = {subject: string; text: string};

const MAX_TITLE_LENGTH = 97;
/** The cut may leave half an emoji at the end, which can't be encoded in a URL. */
const HALF_AN_EMOJI = /[\uD800-\uDBFF]$/;
/**
 * The limit counts UTF-16 units and excludes the dots: 97 stay as they are, while 99 become 97
 * plus "...", or 96 plus "..." if the cut splits an emoji.
 */
const titleOf = ({subject = ''}: SharedPost) =>
  subject.length > MAX_TITLE_LENGTH ? `${subject.slice(0, MAX_TITLE_LENGTH).replace(HALF_AN_EMOJI, '')}...` : subject;
/**
 * A null, missing or empty city gives the general wording.
 */
const placeOf = ({city}: SharedPost) => (city ? `posted to ${city}` : 'that might be relevant for you');
/**
 * The leading space belongs to the result, so "Wren Halloran" is followed either by " a
 * Photographer" or directly by the comma. "Other" is matched in any case.
 */
const professionOf = ({companyType}: SharedProfile) =>
  !companyType || companyType.toLowerCase() === 'other' ? '' : ` a ${companyType}`;

const ownProfile = ({url}: Shared): ShareContent => ({
  subject: 'Check out my profile',
  text: `Heya, check out my profile on Quillnest: ${url}`,
});

export function emailAbout(shared: Shared): ShareContent {
  if (shared.type === SHARE._OPPORTUNITY) {
    const [title, place] = [titleOf(shared), placeOf(shared)];
    return {
      subject: `Opportunity near ${place}: "${title}"`,
      text: `Heya, check out this business opportunity ${place} I found on Quillnest: ${title} ${shared.url}`,
    };
  }
  if (shared.isMe) return ownProfile(shared);
  // The email uses companyType as it is, without professionOf, so "Other" does appear here.
  const {firstName, fullName, companyName, companyType, url} = shared;
  return {
    subject: `Check out ${firstName || fullName}${companyName ? ` who runs ${companyName}` : ''}`,
    text: `Heya, check out ${fullName}${companyType ? ` a ${companyType}` : ''}, whom I found on Quillnest and is available for work: ${url}`,
  };
}

export function messageAbout(shared: Shared) {
  if (shared.type === SHARE._OPPORTUNITY) {
    return `Heya, check out this business opportunity ${placeOf(shared)}, I found on Quillnest: ${shared.url}`;
  }
  if (shared.isMe) return ownProfile(shared).text;
  const who = `${shared.fullName}${professionOf(shared)}`;
  return `Heya, check out ${who}, whom I found on Quillnest and is available for work: ${shared.url}`;
}

export function generalTexts(shared: Shared): ShareContent & {dialogTitle: string} {
  if (shared.type === SHARE._OPPORTUNITY) {
    const place = placeOf(shared);
    return {
      subject: `Check out this Opportunity ${place}: ${titleOf(shared)}`,
      text: `Heya, check out this opportunity ${place}: ${shared.url} #opportunitycommunity`,
      dialogTitle: 'Share opportunity via:',
    };
  }
  return shared.isMe
    ? {...ownProfile(shared), dialogTitle: 'Share your profile link via:'}
    : {subject: 'Check out this profile', text: messageAbout(shared), dialogTitle: 'Share profile link via:'};
}
