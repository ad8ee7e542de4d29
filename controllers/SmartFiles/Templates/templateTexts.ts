import {EntityUINames} from '@/constants/EntityUINames';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';

const DAY_MS = 24 * 60 * 60 * 1000;

/** "Shared 3 days ago in Spring Gala". Parts that aren't known are left out. */
export function getSharedAtString(sharedAt?: string | null, projectName?: string | null, now = Date.now()) {
  const sentOn = sharedAt ? parseDate(sharedAt) : undefined;
  const days = sentOn ? Math.trunc((now - sentOn.getTime()) / DAY_MS) : 0;
  const parts = [days > 0 && `${days} days ago`, projectName && `in ${projectName}`].filter(Boolean);
  return parts.length ? `Shared ${parts.join(' ')}` : '';
}

export function getCreatedAtString(createdAt?: string | null) {
  const date = createdAt ? parseDate(createdAt) : undefined;
  return date ? `Created on ${formatWithPattern(date, 'MMM DD, YYYY')}` : '';
}

/** Templates without a folder are listed in one for saved templates. */
export const getItemFolderNameByPath = (path?: string) => path || EntityUINames.SAVED_TEMPLATES_MANY_FIRST_CAPITAL;
