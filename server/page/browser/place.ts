import {handedOver} from './api';

const KEY = 'qnPagePlace';

/** The member's place in a file, so that the page can return to it after a reload. */
export type Place = {
  user_id: string;
  company_id: string;
  view: 'smartFile';
  id: string;
  tab: 'edit' | 'responses';
  firstTab: 'edit' | 'responses';
  page_id: string | null;
  scrolled?: number;
  block_id: string | null;
  contract_id?: string;
};

export const keepPlace = (place: Place) => localStorage.setItem(KEY, JSON.stringify(place));

export const forgetPlace = () => localStorage.removeItem(KEY);

/** The stored place, unless it belongs to another user. */
export function keptPlace(): Place | undefined {
  const kept = localStorage.getItem(KEY);
  if (!kept) return undefined;
  const place: Place = JSON.parse(kept);
  if (place.user_id === handedOver().QN_CURR_USER?._id) return place;
  forgetPlace();
  return undefined;
}
