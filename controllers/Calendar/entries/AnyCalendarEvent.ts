/*
 * Joins the four kinds of calendar entry in one union; checking an entry's `type` narrows it to
 * its kind.
 */
import type {CalendarItemEvent} from './CalendarItemEvent';
import type {CalendarItemGoogle} from './CalendarItemGoogle';
import type {CalendarPaymentEvent} from './CalendarPaymentEvent';
import type {CalendarProjectEvent} from './CalendarProjectEvent';

export type AnyCalendarEvent = CalendarItemEvent | CalendarItemGoogle | CalendarPaymentEvent | CalendarProjectEvent;
