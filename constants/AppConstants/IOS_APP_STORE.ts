/*
 * Builds the App Store link from the configured store id and also exposes the bare id, for callers
 * that need it without the address.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';

const {appStoreId} = buildConfiguration;

export const IOS_APP_STORE = {
  _URL: `https://apps.apple.com/app/id${appStoreId}`,
  _APP_ID: appStoreId,
} as const;
