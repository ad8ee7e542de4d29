import type {ValueOf} from './ValueOf';

/** Links with the last value wait until a member is signed in. */
export const DEEP_LINKING_SUPPORTED = {
  _NOT_SUPPORTED: 'not_supported',
  _NOT_SUPPORTED_CLIENT_PORTAL: 'not_supported_client_portal',
  _SUPPORTED_NOT_AUTHENTICATED: 'supported_not_authenticated',
  _SUPPORTED_AUTHENTICATED: 'supported_authenticated',
} as const;

export type DEEP_LINKING_SUPPORTED = ValueOf<typeof DEEP_LINKING_SUPPORTED>;
