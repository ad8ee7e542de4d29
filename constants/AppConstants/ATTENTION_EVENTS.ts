/**
 * Names the events for user activity and route changes. 'routechanged' is all lower case, unlike
 * its neighbours, and event names match by exact case.
 */
export const ATTENTION_EVENTS = {
  _ACTIVE: 'userActive',
  _INACTIVE: 'userInactive',
  _ROUTE_CHANGED: 'routechanged',
} as const;
