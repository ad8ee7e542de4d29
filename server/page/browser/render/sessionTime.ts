import type {Report} from '../../protocol';

/** When a booked session begins, as clocks tell it where the page is open. */
export const sessionTime = ({startsAt}: Report) =>
  new Date(String(startsAt)).toLocaleString('en-US', {dateStyle: 'medium', timeStyle: 'short'});
