import {InAppNotification} from '@/navigation/InAppNotification';

/** The notice has no time limit: `ConnectionController` hides it when the connection is back. */
export const showOfflineNotice = () =>
  new InAppNotification().text('No internet connection').error(false).lasting().statusBarIOS().show();
