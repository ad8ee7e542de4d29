// These modules are needed when the connection or the session is lost, so they have to be loaded before that.
import './endExpiredSession';
import './sessionData';
import './showOfflineNotice';
import './tellOfLostScripts';

/** Everything that only a signed-in member needs, in one module, so that a single `import()` loads it. */
export {UserController} from '@/model/controllers/UserController';
export {PushNotificationsController} from '../PushNotifications/PushNotificationsController';
export {clearMemberState} from './clearMemberState';
export {DeepLinkingController} from './DeepLinkingController';
export {preload} from './preload';
export {prepareTabs, showTabs} from './signedInRoot';
export {startServices} from './startServices';
