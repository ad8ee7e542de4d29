import {handedOver} from './api';

const KEY = 'qnPagePlace';

/** Where the member is, so that a page that is loaded anew comes back there. */
export type Place = {
  user_id: string;
  company_id: string;
  view: 'smartFile';
  id: string;
  tab: 'edit' | 'responses';
  firstTab: 'edit' | 'responses';
  page_id: string | null;
  /** How far the member had come on that page. */
  scrolled?: number;
  block_id: string | null;
  contract_id?: string;
};

export const keepPlace = (place: Place) => localStorage.setItem(KEY, JSON.stringify(place));

export const forgetPlace = () => localStorage.removeItem(KEY);

/** The kept place, unless it is somebody else's. */
export function keptPlace(): Place | undefined {
  const kept = localStorage.getItem(KEY);
  if (!kept) return undefined;
  const place: Place = JSON.parse(kept);
  if (place.user_id === handedOver().QN_CURR_USER?._id) return place;
  forgetPlace();
  return undefined;
}
