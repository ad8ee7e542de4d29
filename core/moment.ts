import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';

/** Has time zones for only ten years. Adds 30 kB to the bundle, so use `formatWithPattern` for simple dates. */
export {moment};
