/**
 * Defines the ways to sort templates and lists those on offer, default first. `_MOST_USED` is in
 * the table but not in the list, so it can be looked up by name without being among the choices.
 * `index` is the place in this table and not in the list: `_CREATED_AT_NEWEST` has index 3 but is
 * element 0 of SortTemplateProperties. Don't use it to read from that array.
 */
export const SortTemplatePropertiesObj = {
  _MOST_USED: {
    key: 'mostUsed',
    selectorName: 'Most used',
    displayName: 'MOST USED',
    label: 'MOST USED',
    index: 0,
  },
  _FLOW_NAME_ASC: {
    key: 'flowNameAsc',
    selectorName: 'A - Z',
    displayName: 'A - Z',
    label: 'A - Z',
    index: 1,
  },
  _FLOW_NAME_DESC: {
    key: 'flowNameDesc',
    selectorName: 'Z - A',
    displayName: 'Z - A',
    label: 'Z - A',
    index: 2,
  },
  _CREATED_AT_NEWEST: {
    key: 'createdAtNewest',
    selectorName: 'Newest to oldest',
    displayName: 'NEWEST TO OLDEST',
    label: 'NEWEST TO OLDEST',
    index: 3,
  },
  _CREATED_AT_OLDEST: {
    key: 'createdAtOldest',
    selectorName: 'Oldest to newest',
    displayName: 'OLDEST TO NEWEST',
    label: 'OLDEST TO NEWEST',
    index: 4,
  },
} as const;

/** The first one is the default. */
export const SortTemplateProperties = [
  SortTemplatePropertiesObj._CREATED_AT_NEWEST,
  SortTemplatePropertiesObj._CREATED_AT_OLDEST,
  SortTemplatePropertiesObj._FLOW_NAME_ASC,
  SortTemplatePropertiesObj._FLOW_NAME_DESC,
] as const;
