/** One door to everything that only a signed-in member needs, so that it loads in one go. */
export {UserController} from '@/model/controllers/UserController';
export {DeepLinkingController} from './DeepLinkingController';
export {showSignedInRoot} from './signedInRoot';
export {startServices} from './startServices';
