/*
 * Builds links that open a map, the device's calendar or Facebook's share page. Maps and calendars
 * have different links on iPhones and other devices.
 */
import {IS_IPHONE} from '@/platform/device';
import {parseDate} from './date/parseDate';

/**
 * The iPhone calendar counts seconds from the start of 2001, not from 1970.
 */
const SECONDS_TO_2001 = Date.UTC(2001, 0, 1) / 1000;

export function mapUrl(place: string) {
  const query = encodeURIComponent(place);
  return IS_IPHONE ? `https://maps.apple.com/?q=${query}` : `https://www.google.com/maps/search/?api=1&query=${query}`;
}

export function calendarUrl(date: Date | string) {
  // Without a readable date, the calendar opens at the current time.
  const time = (parseDate(date) ?? new Date()).getTime();
  return IS_IPHONE
    ? `calshow:${Math.floor(time / 1000) - SECONDS_TO_2001}`
    : `content://com.android.calendar/time/${time}`;
}

export const facebookShareUrl = (url: string) =>
  `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(url)}`;
