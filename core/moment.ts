import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';

/**
 * The date library, with time zones for only ten years. It adds 30 kB to the bundle, so use `formatWithPattern` for
 * simple dates.
 */
export {moment};
