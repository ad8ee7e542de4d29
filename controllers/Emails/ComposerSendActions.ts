/*
 * Turns a written email into the message event that sends it, and into the analytics event that
 * describes it. `sendMessage` builds the payload with `messageOf`, adds the caller's callbacks and
 * emits it on the event bus; the listener does the sending. `trackSend` is separate and emits no
 * message, so a caller has to call both. Both treat an email as scheduled only if its time is
 * still ahead when they run.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HANDLE_WORKSPACE} from '@/constants/AppConstants/HANDLE_WORKSPACE';
import {PaymentController} from '@/controllers/ClassicFiles/PaymentController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {MessagePayload} from '@/model/controllers/workspace/messages/Message';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {AttachmentsObject} from './AttachmentsObject';
import {ComposerController} from './ComposerController';
import type {ComposerData} from './ComposerData';
import type {WrittenEmail} from './ComposerDraft';

interface OutgoingEmail extends WrittenEmail {
  data: ComposerData;
  attachments: AttachmentsObject;
  /** If this time has passed, the email is sent at once. */
  scheduledToBeSent?: Date | null;
}

const MINUTE_IN_MS = 60_000;

/**
 * Returns `undefined` for a missing date and for one that is now or earlier, so callers can use
 * the result both as the date and as a condition.
 */
const later = (date?: Date | null) => (date && date.getTime() > Date.now() ? date : undefined);

/** Removes "Re:", as subjects of the same thread may have it or not. */
const withoutReply = (subject: string) => subject.replace(/^(\s*re:)*\s*/i, '');

/** A reply with a changed subject starts a new thread. */
export function messageOf({
  html,
  subject,
  data,
  attachments,
  scheduledToBeSent,
}: OutgoingEmail): MessagePayload['data'] {
  const {workspaceId, replyToThread: thread} = data;
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  // Evaluated once, so that `scheduledAt` and `scheduledSendDate` are either both set to the same
  // moment or both undefined.
  const date = later(scheduledToBeSent);
  // Repeated prefixes are removed in any case, so "Re: RE: Rain" matches "Rain". The rest is
  // compared exactly: "rain" would start a new thread, with null as `feedToReplyToId`.
  return {
    feedToReplyToId: thread && withoutReply(thread.subject) === withoutReply(subject) ? thread.feedItemId : null,
    subject,
    indArchive: false,
    html,
    workspace,
    attachmentObj: attachments,
    recipientsArr: workspace?.members,
    isSendToSelf: false,
    scheduledAt: date?.toISOString(),
    scheduledSendDate: date?.getTime(),
  };
}

export function sendMessage(
  email: OutgoingEmail,
  news: Pick<MessagePayload['data'], 'callback' | 'onSending' | 'firstSentAfter'>,
) {
  // `news` is spread last, so its fields win over those of the payload.
  AppEventBus.syncEmit(HANDLE_WORKSPACE, {
    type: EVENT.HANDLE_WORKSPACE_EVENTS._SEND_MESSAGE,
    data: {...messageOf(email), ...news},
  });
}

/**
 * Whole minutes since the project was created, rounded down: 90 seconds give 1. Stays undefined if
 * the project or its creation date is missing.
 */
const minutesSince = (workspace?: NonRealmWorkspace) =>
  workspace?.createdAt && Math.trunc((Date.now() - workspace.createdAt.getTime()) / MINUTE_IN_MS);

const kindOf = (payment: NonRealmPayment) =>
  PaymentController.getDueDateObject(payment, {start: undefined, mid: undefined}).dueDateType;

export function trackSend({html, data, attachments, scheduledToBeSent}: OutgoingEmail, page: string) {
  const {QNFile: file} = attachments;
  // Only these two types add payment properties. For others, the spread of `false` below adds
  // nothing. Each kind of payment becomes its own key, so two payments of the same kind set one
  // flag.
  const isPriced = file?.type === 'invoice' || file?.type === 'proposal';
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'send_message', {
    page,
    source: data.source,
    response_time: minutesSince(WorkspaceController.getWorkspaceById(data.workspaceId)),
    QNFileType: attachments.analyticsQNFileType,
    discount: file?.hasDiscount() ?? 'none',
    NonQNFileType: attachments.analyticsNonQNFileType,
    library_files_attached: attachments.files.length,
    library_photos_attached: attachments.images.length,
    type: data.type,
    wsId: data.workspaceId,
    from_reply: data.fromReply ? 'Yes' : 'no',
    scheduled_at: later(scheduledToBeSent) ? 'Yes' : 'no',
    ...(isPriced && {
      payable_payments: file.getNumberOfPayments(),
      payable_items: Math.trunc(file.getTotalNumberOfItems()),
      ...Object.fromEntries(file.getPayments().map(payment => [`payment_types_${kindOf(payment)}`, true])),
    }),
    scheduling_attached: ComposerController.getIsAttachedScheduling(html),
  });
}
