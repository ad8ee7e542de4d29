/*
 * Works out from an email's tracking entries who has read it, how often, and whom it didn't reach.
 * One pass over the entries fills two maps that exclude each other: a reader is never listed as
 * bounced.
 */
import {UserController} from '@/model/controllers/UserController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';

interface Reader {
  user: NonRealmUser;
  views: number;
  seenAt: string;
}

/** Clients come first. Somebody who has opened the email counts as reached, even if it has bounced once. */
export function seenStatusOf(item?: Pick<NonRealmFeedItem, 'senderId' | 'feedTracking'> | null) {
  // Keyed by user id. A Map keeps the order of insertion, so readers at the same distance stay in
  // the order of their first counted view.
  const readers = new Map<string, Reader>();
  const bounced = new Map<string, {user: NonRealmUser; bouncedOn: string}>();
  const counted = new Set<string>();

  for (const {toUserId, viewed, bouncedOn} of item?.feedTracking ?? []) {
    const user = UserController.getCachedUser(toUserId);
    // The same view can be listed twice. Two entries of one user with equal times count once, two
    // with different times give `views: 2`.
    const view = `${toUserId} ${viewed}`;
    // Skips users who aren't in the cache and the sender's own views.
    if (!user || toUserId === item?.senderId || (viewed && counted.has(view))) continue;
    counted.add(view);

    const reader = readers.get(toUserId);
    if (bouncedOn) {
      // Keeps the first bounce only, and none for somebody who has already read the email.
      if (!reader && !bounced.has(toUserId)) bounced.set(toUserId, {user, bouncedOn});
    } else if (reader && viewed) {
      reader.views += 1;
    } else if (viewed) {
      readers.set(toUserId, {user, views: 1, seenAt: viewed});
      bounced.delete(toUserId);
    }
  }

  const seenUsers = [...readers.values()].sort((a, b) => distance(a.user) - distance(b.user));
  return {
    isSeen: seenUsers.length > 0,
    seenUsers,
    numberOfSeen: seenUsers.reduce((sum, {views}) => sum + views, 0),
    bounced,
    hasBounced: bounced.size > 0,
  };
}

/**
 * Sort rank: 0 for clients, 1 for the member's own company, 2 for others. Without the first check,
 * a user with no company could match a member with none.
 */
function distance(user: NonRealmUser) {
  if (user.isClient()) return 0;
  return user.companyId && user.companyId === UserStoreAccessors.getConnectedCompanyId() ? 1 : 2;
}
