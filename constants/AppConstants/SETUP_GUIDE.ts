/**
 * Holds the identifiers of the setup guide's tasks, the texts of the calendar entry that reminds
 * the user to visit the desktop site, and the two colour variants of the progress display. The
 * tasks' order here carries no ranking; they are looked up by name.
 */
export const SETUP_GUIDE = {
  TASK: {
    _SEND_INVOICE: 'send_invoice',
    _PERSONALIZE_ACCOUNT: 'personalize_account',
    _BRAND_ELEMENTS: 'brand_elements',
    _CONNECT_BANK: 'connect_bank',
    _CHECK_PROJECT: 'check_project',
    _CHECK_CLIENT: 'check_client',
    _CREATE_PROJECT: 'create_project',
    _VISIT_DESKTOP: 'visit_desktop',
  },
  DESKTOP: {
    CALENDAR: {
      _TITLE: 'Check out Quillnest on desktop',
      _COMPUTER: 'My awesome computer',
    },
  },
  PROGRESS: {
    _DARK: 'dark',
    _LIGHT: 'light',
  },
} as const;
