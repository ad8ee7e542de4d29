import type {Report} from '../../protocol';

/** The start of a session, in the browser's time zone. */
export const sessionTime = ({startsAt}: Report) =>
  new Date(String(startsAt)).toLocaleString('en-US', {dateStyle: 'medium', timeStyle: 'short'});
