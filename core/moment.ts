import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';

/** The date library with the time zones of these years. It weighs 30 kB: plain texts come from `formatWithPattern`. */
export {moment};
