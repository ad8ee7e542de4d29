/**
 * Labels the server environments to choose from. The skulls are part of the production value, so a
 * comparison with plain 'Production' fails.
 */
export const QN_DOMAIN_SELECT = {
  _PRODUCTION: 'Production- ☠️☠️☠️',
  _QA: 'QA',
  _LOCALHOST_SIMULATOR: 'localhost-simulator',
  _LOCALHOST_DEVICE: 'localhost-device',
} as const;
