import {type DateLike, parseDate} from './parseDate';

const units = [
  {name: 'year', seconds: 31_536_000},
  {name: 'month', seconds: 2_592_000},
  {name: 'day', seconds: 86_400},
  {name: 'hour', seconds: 3600},
  {name: 'minute', seconds: 60},
];

/** "3 days". If the device's clock is slow, a date can be in the future, and its age is 0. */
export function timeSince(value: DateLike): string {
  const date = parseDate(value);
  if (!date) return '';
  const seconds = Math.max(0, Math.floor((Date.now() - date.getTime()) / 1000));
  const unit = units.find(each => seconds >= each.seconds) ?? {name: 'second', seconds: 1};
  const count = Math.floor(seconds / unit.seconds);
  return `${count} ${unit.name}${count === 1 ? '' : 's'}`;
}
