/*
 * Builds the two links to this app's Play Store entry from the bundle id of the running build, so
 * builds with different ids link to different entries.
 */
import {deviceFacts} from '@/platform/device';

/**
 * Read once when the module loads, before either link is put together.
 */
const {bundleId} = deviceFacts();

/**
 * The https link works in a browser as well, while the market: link needs an installed store app
 * that handles that scheme.
 */
export const ANDROID_PLAY_STORE = {
  _URL: `https://play.google.com/store/apps/details?id=${bundleId}`,
  _GENERIC_URL: `market://details?id=${bundleId}`,
} as const;
