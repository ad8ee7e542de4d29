export const calendarBindings = {
  Calendar: {load: () => import('./Calendar/Calendar').then(module => module.Calendar)},
  Meeting: {load: () => import('./Meeting/ShowMeetingScreen').then(module => module.ShowMeetingScreen)},
  EditableMeeting: {
    load: () => import('./EditableMeeting/EditableMeetingScreen').then(module => module.EditableMeetingScreen),
  },
  FilterCalendar: {
    load: () => import('./FilterCalendar/CalendarFilterActionList').then(module => module.CalendarFilterActionList),
    hasGestureRoot: true,
  },
  CalendarPaymentEventsActionSheet: {
    load: () =>
      import('./DaySheets/PaymentCalendarItemsActionSheet').then(module => module.PaymentCalendarItemsActionSheet),
    hasGestureRoot: true,
  },
  CalendarAllDayEventsActionSheet: {
    load: () =>
      import('./DaySheets/CalendarAllDayEventsActionSheet').then(module => module.CalendarAllDayEventsActionSheet),
    hasGestureRoot: true,
  },
  StackedButtons: {
    load: () => import('./StackedButtons/StackedButtons').then(module => module.StackedButtons),
    hasGestureRoot: true,
  },
} as const;
