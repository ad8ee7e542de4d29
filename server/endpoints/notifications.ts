/*
 * Serves a member's notifications page by page, changes their seen state and opens short links.
 * Lists and counts are kept per reader, which is a user within one company, so the same user has
 * separate notifications in each business.
 */
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {links} from '../records/links';
import {notifications, type Reader, unreadOf} from '../records/notifications';

const readerOf = ({caller, company}: Call): Reader => ({user_id: caller._id, company_id: company._id});

const inSeconds = (instant: string) => Math.floor(Date.parse(instant) / 1000);

/** Leaves out notifications that have arrived since the first page, or later pages would repeat some. */
function pageOfNotifications(call: Call) {
  const {records, input} = call;
  const reader = readerOf(call);
  const {page, limit, offset} = input.page('page', 'limit', {first: 0, size: 20});
  // The first page has no anchor. NaN, also the result of a date that can't be parsed, turns the
  // filter below off.
  const anchor = page > 0 ? inSeconds(input.textOr('lastKnownDate', '')) : Number.NaN;
  // Both sides are compared in whole seconds. Otherwise a row from 09:30:15.250 would count as
  // later than its own anchor, sent as 09:30:15, and drop out.
  const known = records
    .all(notifications, reader, {sortBy: 'created_at', isDescending: true})
    .filter(({created_at}) => Number.isNaN(anchor) || inSeconds(created_at) <= anchor);
  return {mobile_notifications: known.slice(offset, offset + limit), unread: unreadOf(records, reader)};
}

/**
 * Going back to unseen also clears the time.
 */
const seenNow = (seen: boolean) => ({seen, seen_at: seen ? new Date().toISOString() : null});

export const notificationEndpoints = forMembers({
  'GET m/notifications': pageOfNotifications,
  'PUT m/notifications/seen': call => {
    const {records} = call;
    const unseen = records.all(notifications, {...readerOf(call), seen: false});
    const mobile_notifications = records.together(() =>
      unseen.map(({_id}) => records.change(notifications, _id, seenNow(true))),
    );
    return {mobile_notifications, unread: 0};
  },
  'PUT m/notifications/:notification/seen_status': ({records, caller, params, input}) => {
    const notification = records.get(notifications, params.notification);
    if (notification?.user_id !== caller._id) throw notFound('This notification');
    const changed = records.change(notifications, notification._id, seenNow(input.text('new_status') === 'seen'));
    // Counts for the company of the notification itself, which may differ from the one selected in
    // the call.
    return {...changed, unread: unreadOf(records, changed)};
  },
  'GET m/links/:link/:token': ({records, caller, params}) => {
    const link = records.get(links, params.link);
    // A missing link fails the token comparison, so company_id is only read from a link that
    // exists.
    if (link?.token !== params.token || !caller.company_ids.includes(link.company_id)) throw notFound('This link');
    return link.opens;
  },
});
