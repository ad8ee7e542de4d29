import type {Report} from '../../protocol';

/** When a booked session begins, in the browser's time zone. */
export const sessionTime = ({startsAt}: Report) =>
  new Date(String(startsAt)).toLocaleString('en-US', {dateStyle: 'medium', timeStyle: 'short'});
