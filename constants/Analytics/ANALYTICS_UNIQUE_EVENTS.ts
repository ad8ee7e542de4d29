/**
 * Groups the strings that identify analytics events by the area of the app they belong to. A
 * leading underscore doesn't reliably mark a leaf: _CLIENT_WORKSPACE and _CONTACT_DETAILS are
 * groups, while _CONTACT_FORM and _GIFT_CARD are plain strings. Several strings, such as 'close',
 * 'edit' and 'email', don't name their area, so on their own they don't tell which screen was
 * used. Renaming a string splits its past and future counts in whatever collects them.
 */
export const ANALYTICS_UNIQUE_EVENTS = {
  ACCOUNT: {
    _USER_SESSION: 'User Session',
  },
  FEED: {
    FEED_MESSAGE: {
      _TAP_ON_TOP: 'tap_on_top',
      _TAP_ON_ITEM: 'tap_on_item',
      _DETAIL_VIEW: 'detail_view',
    },
  },
  EMAIL: {
    _VIEW_ATTACHMENT: 'email_view_attachment',
  },
  CALENDAR: {
    _DISPLAY_FILTER: 'calendar_display_filters',
  },
  _CLIENT_WORKSPACE: {
    _CONTACT_SELECTED: 'contact_selected',
    _SEE_MORE_DETAILS: 'see_more_details',
    _CLOSE: 'close',
    _THREE_DOTS: 'three_dots',
    _EDIT: 'edit',
    _ADD_TO_PROJECT: 'add_to_project',
    _DELETE_CONTACT: 'delete_contact',
    _EDIT_NOTES: 'edit_notes',
    _ALL_PROJECTS: 'client_workspace_all_projects',
    _RELOAD_DATA: 'reload_data',
    _VIEW_MORE: 'view_more',
    _VIEW_ALL_PROJECTS: 'view_all_projects',
    _SELECT_WORKSPACE: 'select_workspace',
  },
  _CONTACT_DETAILS: {
    _EMAIL: 'email',
    _COPY_EMAIL: 'copy_email',
    _ADDRESS: 'address',
    _WEBSITE: 'website',
    _PHONE: 'phone',
  },
  _CONTACT_FORM: 'contact_form_select',
  _GIFT_CARD: 'gift_card_select',
  _RECAPTCHA_RESET_PASSWORD: 'recaptcha_reset_password',
  _LOAD_QN_APP_IN_WEBVIEW: 'load_qn_app_in_webview',
} as const;
