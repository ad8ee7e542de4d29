/**
 * Groups identifiers by area. Their spelling is not uniform, so use the constants instead of
 * building a string from the keys.
 */
export const Intercoms = {
  REGISTERED: {
    _IDENTIFIED_USER_FROM_START_LOGGED_IN: 'registered_identified_user_from_startLoggedIn',
    _IDENTIFIED_USER_FROM_SETUP_GUIDE: 'registered_identified_user_from_setupGuide',
  },
  FLOW: {
    BUILDER: {
      _EDIT_DRAFT: 'flow_builder_edit_draft',
      _EDIT_SHARED: 'flow_builder_edit_shared',
    },
  },
} as const;
