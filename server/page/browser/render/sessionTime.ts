import type {Report} from '../../protocol';

/** In the browser's time zone. */
export const sessionTime = ({startsAt}: Report) =>
  new Date(String(startsAt)).toLocaleString('en-US', {dateStyle: 'medium', timeStyle: 'short'});
