import {IS_IPHONE} from '@/platform/device';
import {parseDate} from './date/parseDate';

const SECONDS_TO_2001 = Date.UTC(2001, 0, 1) / 1000;

/** A postal address in the phone's maps app. */
export function mapUrl(place: string) {
  const query = encodeURIComponent(place);
  return IS_IPHONE ? `https://maps.apple.com/?q=${query}` : `https://www.google.com/maps/search/?api=1&query=${query}`;
}

/** A day in the phone's calendar app. */
export function calendarUrl(date: Date | string) {
  const time = (parseDate(date) ?? new Date()).getTime();
  return IS_IPHONE
    ? `calshow:${Math.floor(time / 1000) - SECONDS_TO_2001}`
    : `content://com.android.calendar/time/${time}`;
}

/** Where a member posts a link to their friends. */
export const facebookShareUrl = (url: string) =>
  `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(url)}`;
