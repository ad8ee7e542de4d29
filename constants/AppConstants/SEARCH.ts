/**
 * Collects the vocabulary of the search screen: categories, tab titles, result types, endpoint
 * names and badges. One thing has a different string in each: flows are 'SMART FILES' as a
 * category, 'smart files' as a tab, 'Flow' as a type and 'flows' for the endpoint. Case matters,
 * since the categories 'files' and 'FILES' differ in nothing else and a comparison that ignores
 * case would merge them.
 */
export const SEARCH = {
  SEARCH_RESULTS: {
    CATEGORIES: {
      ALL: 'all',
      PROJECTS: 'projects',
      FILES: 'files',
      CONTACTS: 'contacts',
      FILES_AND_FLOWS: 'FILES',
      FLOWS: 'SMART FILES',
    },
    TAB_TITLES: {
      ALL: 'all',
      PROJECTS: 'projects',
      FILES: 'files',
      CONTACTS: 'contacts',
      FLOWS: 'smart files',
    },
    TYPES: {
      PROJECT: 'Event',
      FILE: 'File',
      FLOW: 'Flow',
      FLOW_TEMPLATE: 'Flow_Template',
      CONTACT: 'Contact',
    },
    API_ENDPOINT_BUSINESS_UNIT_NAMES: {
      PROJECTS: 'events',
      FILES: 'workspace_files',
      FLOWS: 'flows',
    },
    RESULTS_PER_SECTION: 8,
  },
  IMAGE_TYPES: {
    URL: 'url',
    CONTACT: 'contact',
    SVG: 'svg',
    ICON: 'icon',
  },
  BADGE_TYPES: {
    FILE_STATUS: 'file-status',
    FLOW_STATUS: 'flow-status',
  },
  ANALYTICS_PATH: 'Search',
  CALLBACK_EVENTS: {
    ON_SUBMIT_SEARCH: 'onSubmitSearch',
    ON_CHANGE_TEXT: 'onChangeText',
  },
} as const;
