import {type DateLike, parseDate} from './parseDate';

const units = [
  {name: 'year', seconds: 31_536_000},
  {name: 'month', seconds: 2_592_000},
  {name: 'day', seconds: 86_400},
  {name: 'hour', seconds: 3600},
  {name: 'minute', seconds: 60},
];

/** The age of a date in words: "3 days". A phone whose clock is slow does not count below nothing. */
export function timeSince(value: DateLike): string {
  const date = parseDate(value);
  if (!date) return '';
  const seconds = Math.max(0, Math.floor((Date.now() - date.getTime()) / 1000));
  const unit = units.find(each => seconds >= each.seconds) ?? {name: 'second', seconds: 1};
  const count = Math.floor(seconds / unit.seconds);
  return `${count} ${unit.name}${count === 1 ? '' : 's'}`;
}
