import {UserStoreAccessors} from './UserStoreAccessors';

/** Whether somebody is another person than the connected user. */
export const isMember = (userId?: string | null) => userId !== UserStoreAccessors.getConnectedUserId();
