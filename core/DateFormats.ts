import {QN_TBD_DATE} from '@/constants/AppConstants/QN_TBD_DATE';
import {extractDateFromDetails} from './common/text';
import {formatWithPattern} from './date/formatWithPattern';
import {MONTH_NAMES, SHORT_MONTH_NAMES} from './date/names';
import {type DateLike, parseDate} from './date/parseDate';

type MaybeDate = DateLike | null | undefined;

const DATE_FORMAT = 'YYYY-MM-DD';
const DAY_MONTH_DATE_YEAR_FORMAT = 'ddd, MMM D, YYYY';
const MONTH_DATE_YEAR_FORMAT = 'MMM D, YYYY';

/** Reads a date. Returns undefined for a text that doesn't have exactly the format of the pattern. */
function readStrictly(value: MaybeDate, pattern: string) {
  const date = value === null || value === undefined ? undefined : parseDate(value);
  const isMeant = typeof value !== 'string' || (date && formatWithPattern(date, pattern) === value);
  return isMeant ? date : undefined;
}

export const DateFormats = {
  /** In spite of its name, this is the 12-hour clock. */
  TIME_FORMAT_24: 'hh:mm',
  TIME_FORMAT_12: 'hh:mma',
  DATE_FORMAT_FULL: 'YYYY-MM-DDTHH:mm:ss.SSSZ',
  DATE_FORMAT,
  DATE_MONTH_FORMAT: 'MMM yyyy',
  DAY_MONTH_DATE_YEAR_FORMAT,
  MONTH_DATE_YEAR_FORMAT,
  MONTH_DAY_TIME_FORMAT: 'MMM D, hh:mm A',

  /** Maps the abbreviations that projects use to the names of time zones. */
  qnZoneToTzZoneNameMap: {
    PDT: 'America/Los_Angeles',
    MDT: 'America/Denver',
    EDT: 'America/New_York',
    CDT: 'America/Chicago',
    HST: 'HST',
    AKDT: 'America/Anchorage',
    AST: 'America/Puerto_Rico',
  } as Record<string, string | undefined>,

  /** " September " becomes "SEP". Returns '' if the text isn't a month. */
  formatRawMonthToMMM(text: string) {
    const month = MONTH_NAMES.findIndex(name => name.toLowerCase() === text.trim().toLowerCase());
    return (SHORT_MONTH_NAMES[month] ?? '').toUpperCase();
  },

  /** Returns "MAR 5, 2024". Without a valid date, returns the date from the details of a lead, or else "TBD". */
  formatDate(value: MaybeDate, details?: string | null) {
    const date = readStrictly(value, DATE_FORMAT);
    return date
      ? formatWithPattern(date, MONTH_DATE_YEAR_FORMAT).toUpperCase()
      : (extractDateFromDetails(details) ?? QN_TBD_DATE);
  },

  /** "Tue, Mar 5, 2024" */
  formatDate2(value: MaybeDate) {
    const date = readStrictly(value, DATE_FORMAT);
    return date ? formatWithPattern(date, DAY_MONTH_DATE_YEAR_FORMAT) : QN_TBD_DATE;
  },

  /** Converts "Tue, Mar 5, 2024" back to "2024-03-05". */
  formatDate3(value: MaybeDate) {
    const date = readStrictly(value, DAY_MONTH_DATE_YEAR_FORMAT);
    return date ? formatWithPattern(date, DATE_FORMAT) : QN_TBD_DATE;
  },

  /** Returns today at the time in the text, such as "9:05 pm". If the text has no time, uses the other arguments. */
  timeStringToDateObject(text?: string | null, hours = 0, minutes = 0, seconds = 0) {
    const time = new Date();
    time.setHours(hours, minutes, seconds);

    const [before, after = ''] = (text ?? '').split(':');
    const hour = Number.parseInt(before, 10);
    const minute = Number.parseInt(after.slice(0, 2), 10);
    if (!Number.isNaN(hour + minute)) time.setHours((hour % 12) + (/pm/i.test(text ?? '') ? 12 : 0), minute);
    return time;
  },
};
