/**
 * Gathers the strings that choose a notification's colour scheme and layout, the upload channel's
 * id, and the page size. A page holds 20 notifications, so 45 of them take three pages, the last
 * with five.
 */
export const NOTIFICATION = {
  SCHEME: {_INFO: 'notif_info', _ERROR: 'notif_error', _SUCCESS: 'notif_success'},
  LAYOUT: {
    _NAV_BAR_DARK: 'nav_bar_notification_dark',
    _NAV_BAR_LIGHT: 'nav_bar_notification_light',
    _THICK_BAR: 'thick_bar_notification',
    _STATUS_BAR: 'status_bar_notification',
  },
  CHANNELS: {_UPLOAD_TASK_NEW: 'qn_upload_task_channel_new'},
  PAGINATION: {_LIMIT: 20},
} as const;
