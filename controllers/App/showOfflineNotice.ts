import {InAppNotification} from '@/navigation/InAppNotification';

/** Stays until the connection is back. */
export const showOfflineNotice = () =>
  new InAppNotification().text('No internet connection').error(false).lasting().statusBarIOS().show();
