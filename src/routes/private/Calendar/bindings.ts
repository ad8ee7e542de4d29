/**
 * Maps the names of the calendar's screens and sheets to functions that import them on demand;
 * this object starts no import until a `load` is called. Each `load` picks one named export, so
 * renaming a component means changing its entry here. A key can differ from its component, as
 * `FilterCalendar` does.
 */
export const calendarBindings = {
  Calendar: {load: () => import('./Calendar/Calendar').then(module => module.Calendar)},
  Meeting: {load: () => import('./Meeting/ShowMeetingScreen').then(module => module.ShowMeetingScreen)},
  EditableMeeting: {
    load: () => import('./EditableMeeting/EditableMeetingScreen').then(module => module.EditableMeetingScreen),
  },
  FilterCalendar: {
    load: () => import('./FilterCalendar/CalendarFilterActionList').then(module => module.CalendarFilterActionList),
  },
  CalendarPaymentEventsActionSheet: {
    load: () =>
      import('./DaySheets/PaymentCalendarItemsActionSheet').then(module => module.PaymentCalendarItemsActionSheet),
  },
  CalendarAllDayEventsActionSheet: {
    load: () =>
      import('./DaySheets/CalendarAllDayEventsActionSheet').then(module => module.CalendarAllDayEventsActionSheet),
  },
  StackedButtons: {
    load: () => import('./StackedButtons/StackedButtons').then(module => module.StackedButtons),
  },
} as const;
