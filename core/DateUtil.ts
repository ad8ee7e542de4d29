/*
 * Gathers date helpers, name lists, the due date format and a calendar theme in one object, so
 * that callers need a single import. The other date functions come from the `date` folder; only
 * the difference in seconds and the time zone abbreviation are computed here.
 */
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {formatDate} from './date/formatDate';
import {formatDateWithLeadingZero} from './date/formatDateWithLeadingZero';
import {getAbsoluteDate} from './date/getAbsoluteDate';
import {getNowTimeAndPlus30} from './date/getNowTimeAndPlus30';
import {MONTH_NAMES, SHORT_DAY_NAMES, SHORT_MONTH_NAMES} from './date/names';
import {timeSince} from './date/timeSince';
import {moment} from './moment';

export const DateUtil = {
  SHORT_DAY_NAMES,
  MONTH_NAMES,
  SHORT_MONTH_NAMES,
  /** The format in which due dates are shown and read. */
  DATE_FORMAT: 'MMM DD, YYYY',

  DEFAULT_CALENDAR_THEME: {
    arrowColor: Colors.BLACK._TWO,
    textSectionTitleColor: Colors.BLACK._TWO,
    dayTextColor: Colors.BLACK._TWO,
    todayTextColor: Colors.BLUE._THREE,
    selectedDayBackgroundColor: Colors._QUILLNEST,
    textDayFontFamily: FONTS._PROXIMA_NOVA,
    textMonthFontFamily: FONTS._PROXIMA_NOVA,
    textDayHeaderFontFamily: FONTS._PROXIMA_NOVA,
    textDayFontWeight: '400',
    textMonthFontWeight: '600',
    textDayHeaderFontWeight: '600',
    textDayFontSize: 18,
    textMonthFontSize: 16,
    textDayHeaderFontSize: 14,
  },

  formatDate,
  formatDateWithLeadingZero,
  getAbsoluteDate,
  getNowTimeAndPlus30,
  timeSince,

  // Returns text with one decimal, not a number: dates 1500 ms apart give "1.5". The result is
  // negative if `later` is in fact the earlier date.
  secondsDifference: (later: Date, earlier: Date) => ((later.getTime() - earlier.getTime()) / 1000).toFixed(1),

  /** The abbreviation of the device's current time zone, such as "EST". */
  getLongTimeZone: () => moment.tz(moment.tz.guess()).zoneAbbr(),
} as const;

/**
 * The same object under a second name, so both imports share one set of values.
 */
export {DateUtil as DateUtils};
