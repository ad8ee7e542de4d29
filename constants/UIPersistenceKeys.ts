/** Keys of the settings and states of screens that the server stores for each member. */
export const UIPersistenceKeys = {
  _CALENDAR_VIEW: 'calendarView',
  CALENDAR_VIEW: {
    _TOGGLED_TEAM_MEMBERS: 'toggledTeamMembers',
    _SHOW_PAYMENTS: 'showPayments',
    _SHOW_LEAD_EVENTS: 'showLeadEvents',
    _MINIMIZE_ALL_DAY_EVENTS: 'minimizeAllDayEvents',
  },
  _COMPLETED_SETUP_GUIDE_STEPS: 'setupGuideCompletedSteps',
  _MOBILE_APP_REVIEW: 'mobileAppReview',
  _MOBILE_INVOICE_TOUR: 'mobileInvoiceTour',
  _YEAR_LAST_SAW_BIRTHDAY_MODAL: 'yearLastSawBirthdayModal',
} as const;
