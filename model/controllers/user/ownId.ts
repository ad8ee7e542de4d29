import {UserStoreAccessors} from '../UserStoreAccessors';

/** The member's id for a path. With nobody signed in it is empty, and the service refuses the call. */
export const ownId = () => UserStoreAccessors.getConnectedUserId() ?? '';
