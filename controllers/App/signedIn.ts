// These are needed when the connection or the session is lost, so they have to be here before.
import './endRefusedSession';
import './sessionTraces';
import './showOfflineNotice';
import './tellOfLostScripts';

/** One door to everything that only a signed-in member needs, so that it loads in one go. */
export {UserController} from '@/model/controllers/UserController';
export {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
export {DeepLinkingController} from './DeepLinkingController';
export {forgetMember} from './forgetMember';
export {loadAhead} from './loadAhead';
export {prepareTabs, showTabs} from './signedInRoot';
export {startServices} from './startServices';
