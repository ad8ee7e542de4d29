/**
 * Lists the ways to sort projects, with recent activity first. `index` repeats the position in the
 * list, so moving or inserting a row means renumbering the others.
 */
export const SORT_PROJECT_PROPERTIES = [
  {
    key: 'eventLastActivityDate',
    selectorName: 'Recent activity',
    displayName: 'RECENT ACTIVITY',
    label: 'RECENT ACTIVITY',
    index: 0,
  },
  {key: 'eventDate', selectorName: 'Project date', displayName: 'PROJECT DATE', label: 'PROJECT DATE', index: 1},
  {key: 'eventName', selectorName: 'A - Z', displayName: 'A - Z', label: 'A - Z', index: 2},
  {key: 'movedOn', selectorName: 'Moved', displayName: 'MOVED', label: 'MOVED', index: 3},
] as const;
