import {Timezones} from '../Timezones';

/** In the order in which the app lists them. */
export const TIMEZONES = Object.values(Timezones);
