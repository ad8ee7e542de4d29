import type {CalendarItemEvent} from './CalendarItemEvent';
import type {CalendarItemGoogle} from './CalendarItemGoogle';
import type {CalendarPaymentEvent} from './CalendarPaymentEvent';
import type {CalendarProjectEvent} from './CalendarProjectEvent';

/** Told apart by `type`. */
export type AnyCalendarEvent = CalendarItemEvent | CalendarItemGoogle | CalendarPaymentEvent | CalendarProjectEvent;
