/*
 * Tells whether an id differs from the connected user's, by strict comparison.
 */
import {UserStoreAccessors} from './UserStoreAccessors';

export const isOtherUser = (userId?: string | null) => userId !== UserStoreAccessors.getConnectedUserId();
