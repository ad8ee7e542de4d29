/**
 * Describes the tasks of the setup guide by type, display name and icon, and picks some of them
 * for a list. The types 'brand_elements', 'connect_bank' and 'visit_desktop' also occur as values
 * in SetupGuideStepsKeys, so a change to one of these texts has to be made in both tables.
 */
export const SetupGuideItems = {
  _BRAND_ELEMENTS: {
    type: 'brand_elements',
    displayName: 'Add your brand elements',
    icon: 'brand',
  },
  _CONNECT_BANK: {
    type: 'connect_bank',
    displayName: 'Accept online payments',
    icon: 'bank',
  },
  _FINISH_ACCOUNT_DETAILS: {
    type: 'personalize_account',
    displayName: 'Add profile details',
    icon: 'person',
  },
  _UNLOCK_DESKTOP_APP: {
    type: 'visit_desktop',
    displayName: 'Get the desktop app',
    icon: 'desktop',
  },
  _CHECK_OUT_SAMPLE_PROJECT: {
    type: 'check_project',
    displayName: 'Create a sample project',
    icon: 'projects',
  },
  _SEND_FIRST_INVOICE: {
    type: 'send_invoice',
    displayName: 'Create & send your first invoice',
    icon: 'invoice',
  },
} as const;

/**
 * Holds three of the six items in an order of its own, not that of the table. An item added to the
 * table stays out of this list until it is named here.
 */
export const SetupGuideItemsArray = [
  SetupGuideItems._FINISH_ACCOUNT_DETAILS,
  SetupGuideItems._UNLOCK_DESKTOP_APP,
  SetupGuideItems._CHECK_OUT_SAMPLE_PROJECT,
] as const;
