/*
 * Answers what the app shows about an email in the feed: its HTML, its delivery to each recipient
 * and who has seen it. Feed items and workspaces are read from the model's managers at each call,
 * while the converted HTML is kept in a map that the whole module shares. For tracked emails the
 * rows come from the item's tracking, for others from the members of the workspace.
 */
import {replaceHTMLTags} from '@/core/common/replaceHTMLTags';
import {withInstance} from '@/core/withInstance';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {NonRealmFeedItemManager} from '@/model/entities/NonRealmFeedItemManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {seenStatusOf} from './seenStatusOf';

export const EmailStatus = {_FAILED: 'failed', _BOUNCED: 'bounced', _VIEWED: 'viewed', _SENT: 'sent'} as const;

export interface DeliveryRow {
  user: {name?: string | null; email?: string | null};
  status?: (typeof EmailStatus)[keyof typeof EmailStatus];
  error?: string;
  date?: string;
}

/**
 * A row without a status, as `getEmailSentList` returns it, doesn't count as undelivered.
 */
export const isUndelivered = ({status}: Pick<DeliveryRow, 'status'>) =>
  status === EmailStatus._FAILED || status === EmailStatus._BOUNCED;

const TRACKED_ORIGINS = ['quillnest', 'postmark'];

/** Emails that were sent through the member's own mailbox aren't tracked. */
export const isTracked = ({itemOrigin}: Pick<NonRealmFeedItem, 'itemOrigin'>) =>
  !itemOrigin || TRACKED_ORIGINS.includes(itemOrigin);

/**
 * Converted HTML by feed item id. An entry stays until another one is put under the same id.
 */
const parsedMessages = new Map<string, string>();

const getFeedItemById = (feedItemId: string) => NonRealmFeedItemManager.instance.getById(feedItemId);

export const FeedController = withInstance({
  getKey: (feedItemId: string) => parsedMessages.get(feedItemId),

  putKey(feedItemId: string, html: string) {
    parsedMessages.set(feedItemId, html);
  },

  // Converts the body again at each call and replaces the stored result; callers that want to
  // reuse it have to ask `getKey` first.
  generateAndPutHtml(feedItemId: string, htmlBody: string) {
    const html = replaceHTMLTags(htmlBody);
    FeedController.putKey(feedItemId, html);
    return html;
  },

  getFeedItemById,

  getEmailDeliverabilityStatus: (feedItemId: string) => getFeedItemById(feedItemId)?.emailTracking ?? [],

  /** Recipients whose email wasn't delivered come first. */
  getEmailDeliverabilityStatusList({emailTracking = []}: Pick<NonRealmFeedItem, 'emailTracking'>): DeliveryRow[] {
    // `map` creates a new array, so sorting doesn't change the order in the feed item. For a
    // delivered a and an undelivered b, the comparison gives 1 - 0 = 1, which moves b forward;
    // equal rows give 0 and keep their order.
    return emailTracking
      .map(({recipientName, status, error, date}) => ({user: {name: recipientName, email: ''}, status, error, date}))
      .sort((a, b) => Number(isUndelivered(b)) - Number(isUndelivered(a)));
  },

  /** For an email that isn't tracked: everyone who should have got it. */
  getEmailSentList({workspaceId, senderId}: {workspaceId: string; senderId?: string}): DeliveryRow[] {
    const people = NonRealmWorkspaceManager.instance.getById(workspaceId)?.members ?? [];
    // The sender is left out. An unknown workspace gives an empty list.
    return people.filter(({id}) => id !== senderId).map(({fullName, email}) => ({user: {name: fullName, email}}));
  },

  getSeenStatus: (feedItemId: string) => seenStatusOf(getFeedItemById(feedItemId)),
});
