import {replaceHTMLTags} from '@/core/common/replaceHTMLTags';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {NonRealmFeedItemManager} from '@/model/entities/NonRealmFeedItemManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {seenStatusOf} from './seenStatusOf';

export const EmailStatus = {_FAILED: 'failed', _BOUNCED: 'bounced', _VIEWED: 'viewed', _SENT: 'sent'} as const;

/** One recipient on the sheet that tells what became of an e-mail. */
export interface DeliveryRow {
  user: {name?: string | null; email?: string | null};
  status?: (typeof EmailStatus)[keyof typeof EmailStatus];
  error?: string;
  date?: string;
}

export const isUndelivered = ({status}: Pick<DeliveryRow, 'status'>) =>
  status === EmailStatus._FAILED || status === EmailStatus._BOUNCED;

const TRACKED_ORIGINS = ['quillnest', 'postmark'];

/** Nobody follows what goes out through a member's own mailbox. */
export const isTracked = ({itemOrigin}: Pick<NonRealmFeedItem, 'itemOrigin'>) =>
  !itemOrigin || TRACKED_ORIGINS.includes(itemOrigin);

/** The e-mails of projects: their text as the feed shows it, whether they arrived and who has read them. */
export class FeedController {
  private static _instance?: FeedController;
  private readonly parsedMessages = new Map<string, string>();

  static get instance() {
    FeedController._instance ??= new FeedController();
    return FeedController._instance;
  }

  getKey = (feedItemId: string) => this.parsedMessages.get(feedItemId);
  putKey = (feedItemId: string, html: string) => void this.parsedMessages.set(feedItemId, html);

  generateAndPutHtml(feedItemId: string, htmlBody: string) {
    const html = replaceHTMLTags(htmlBody);
    this.putKey(feedItemId, html);
    return html;
  }

  getFeedItemById = (feedItemId: string) => NonRealmFeedItemManager.instance.getById(feedItemId);

  getEmailDeliverabilityStatus = (feedItemId: string) => this.getFeedItemById(feedItemId)?.emailTracking ?? [];

  /** Problems first. */
  getEmailDeliverabilityStatusList({emailTracking = []}: Pick<NonRealmFeedItem, 'emailTracking'>): DeliveryRow[] {
    return emailTracking
      .map(({recipientName, status, error, date}) => ({user: {name: recipientName, email: ''}, status, error, date}))
      .sort((a, b) => Number(isUndelivered(b)) - Number(isUndelivered(a)));
  }

  /** For an e-mail whose way was not followed: everybody who was to get it. */
  getEmailSentList({workspaceId, senderId}: {workspaceId: string; senderId?: string}): DeliveryRow[] {
    const people = NonRealmWorkspaceManager.instance.getById(workspaceId)?.members ?? [];
    return people.filter(({id}) => id !== senderId).map(({fullName, email}) => ({user: {name: fullName, email}}));
  }

  getSeenStatus = (feedItemId: string) => seenStatusOf(this.getFeedItemById(feedItemId));
}
