import {forMembers} from '../http/endpoints';

/** Endpoints that the app has functions for, but that no screen uses. */
export const unusedEndpoints = forMembers({
  'GET users/:user/ae_calendly_link': () => ({}),
  'GET m/account/notifications/count': () => ({}),
  'GET users/:user/calendar_provider/calendar_importer/origin_calendars_list': () => [],
  'PUT network/users/:user/onboarding/steps/unlock': () => ({}),
  'GET network/user/:member/feed': () => ({}),
  'GET network/project/:project': () => ({}),
  'GET network/connections/:member': () => [],
  'GET network/suggested_connections': () => [],
});
