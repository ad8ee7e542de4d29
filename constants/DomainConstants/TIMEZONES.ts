import {Timezones} from '../Timezones';

/** The time zones that a project can have, in the order in which the app lists them. */
export const TIMEZONES = Object.values(Timezones);
