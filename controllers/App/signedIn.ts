// These are needed when the connection or the session is lost, so they have to be here before.
import './endExpiredSession';
import './sessionData';
import './showOfflineNotice';
import './tellOfLostScripts';

/** One door to everything that only a signed-in member needs, so that it loads in one go. */
export {UserController} from '@/model/controllers/UserController';
export {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
export {clearMemberState} from './clearMemberState';
export {DeepLinkingController} from './DeepLinkingController';
export {preload} from './preload';
export {prepareTabs, showTabs} from './signedInRoot';
export {startServices} from './startServices';
