/**
 * Holds the texts of the `QN-` keys for user, token, client version, fingerprint and platform,
 * together with the numeric code NETWORK_PROBLEM.
 */
export const Network = {
  QN_USER_ID_KEY: 'QN-Api-User-Id',
  QN_AUTH_TOKEN_KEY: 'QN-Api-Auth-Token',
  QN_API_CLIENT_VERSION_KEY: 'QN-Api-Client-Version',
  QN_API_FINGERPRINT_KEY: 'QN-Api-Fingerprint',
  QN_PLATFORM: 'QN-Platform',
  NETWORK_PROBLEM: 1001,
} as const;
