/**
 * English names in the order of `getDay` and `getMonth`, which serve as indexes. `parseDate` also
 * derives month numbers from the positions.
 */
export const DAY_NAMES = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

export const SHORT_DAY_NAMES = DAY_NAMES.map(name => name.slice(0, 3));

export const MONTH_NAMES = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

export const SHORT_MONTH_NAMES = MONTH_NAMES.map(name => name.slice(0, 3));
