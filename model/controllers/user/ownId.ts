import {UserStoreAccessors} from '../UserStoreAccessors';

/** The member's id, for the path of a request. It's empty if nobody is signed in, so that the request fails. */
export const ownId = () => UserStoreAccessors.getConnectedUserId() ?? '';
