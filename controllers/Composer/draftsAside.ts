import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';

/** Begins the names of all that a letter leaves in the storage until it is sent. */
export const DRAFT = 'draft_';

const keyOf = (memberId: string) => `${OF_DEVICE}letters.${memberId}`;

/** The server has ended the session, which wipes the storage: the letters wait for the member to sign in again. */
export function setDraftsAside(memberId: string) {
  takeDraftsBack(memberId);
  const drafts = storage.getAllKeys().filter(key => key.startsWith(DRAFT));
  if (drafts.length) storage.setItem(keyOf(memberId), JSON.stringify(drafts.map(key => [key, storage.getItem(key)])));
}

/** What was written since stays. */
export function takeDraftsBack(memberId: string) {
  const aside = storage.getItem(keyOf(memberId));
  if (!aside) return;
  for (const [key, text] of JSON.parse(aside) as [string, string][]) {
    if (storage.getItem(key) === null) storage.setItem(key, text);
  }
  forgetDraftsAside(memberId);
}

export const forgetDraftsAside = (memberId: string) => storage.removeItem(keyOf(memberId));
