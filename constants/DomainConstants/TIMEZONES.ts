import {Timezones} from '../Timezones';

/** The time zones that a project can have, in the order in which they are offered. */
export const TIMEZONES = Object.values(Timezones);
