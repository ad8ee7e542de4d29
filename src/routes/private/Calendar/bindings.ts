import {notReady} from '@/src/routes/Binding';

export const calendarBindings = {
  Calendar: {load: notReady},
  Meeting: {load: notReady},
  EditableMeeting: {load: notReady},
  FilterCalendar: {load: notReady, hasGestureRoot: true},
  CalendarPaymentEventsActionSheet: {load: notReady},
  CalendarAllDayEventsActionSheet: {load: notReady},
  StackedButtons: {load: notReady, hasGestureRoot: true},
} as const;
