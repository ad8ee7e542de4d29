/*
 * Turns the data of a notification into the message, caption and icon of its row. `textsOf` looks
 * up the type in a table whose entries either build a text from the data or are made by the small
 * factories `flow`, `service` and `classic`. An entry signals that it can't build a message by
 * returning an empty text, and `textsOf` then moves on to the record's own message and at last to
 * a fixed text. Nothing here keeps state or changes the data, so the texts can be worked out again
 * at any time.
 */
import type {NotificationType} from '@/constants/NotificationTypes';
import {getNewHotInquiryData, getNewInquiryMessage} from './inquiryTexts';
import {getSessionCancelledMessage, getSessionMessage} from './meetingTexts';
import {isOn, type NotificationData, recordOf, textOf} from './notificationData';
import type {NonRealmNotification} from './notificationRecord';
import {
  getConnectionPostMessage,
  getNearbyOpportunitiesMessage,
  getOpportunityCaption,
  getReaderCommentCaption,
  getReaderCommentMessage,
  opportunityIdsOf,
} from './opportunityTexts';
import {getFlowPaymentMessage, getPaymentReceivedMessage} from './paymentTexts';

/**
 * Readers get only the data of the notification (`dataProps`), not the whole record. The record's
 * own message is out of their reach, which is why `textsOf` adds that fallback.
 */
type Read<Result> = (data: NotificationData) => Result;

interface ItemTexts {
  /**
   * May return an empty text: `textsOf` treats it as "no message" and falls back.
   */
  message: Read<string>;
  /** The second line of the row. By default, this is the project's name. */
  caption?: Read<string>;
  /**
   * A function if the icon depends on the data. It may return undefined, as it does for a hot
   * inquiry with an AI reply and no subtype.
   */
  icon: string | Read<string | undefined>;
}

/**
 * The first name that isn't empty wins: the project's name, then the name inside `event`, then the
 * one at the top level. `textsOf` uses this for each entry without a caption, and for unknown
 * types.
 */
const projectOf: Read<string> = data =>
  textOf(data, 'projectName') || textOf(recordOf(data.event), 'eventName') || textOf(data, 'eventName');

/** For smart files. If the client's name or the file's title is missing, the row shows the server's message. */
const flow = (text: (client: string, title: string, data: NotificationData) => string, icon: string): ItemTexts => ({
  // Both names must be there before `text` is called, so the templates below needn't handle gaps.
  // The third argument is for templates that need more than the two names, such as the number of
  // signatures left.
  message(data) {
    const client = textOf(data, 'clientName', 'clientFullName');
    const title = textOf(data, 'flowTitle', 'flowName');
    return client && title ? text(client, title, data) : textOf(data, 'message');
  },
  icon,
});

const service = (icon: string): ItemTexts => ({
  // `message` inside the data is tried as a text first, and then as a record with a `title`.
  message: data => textOf(data, 'message') || textOf(recordOf(data.message), 'title'),
  icon,
});

/** For classic files. The text is shorter if the client's name or the file's title is missing. */
const classic = (verb: string, withoutFile: string, withoutName: string, icon: string): ItemTexts => ({
  message(data) {
    const name = textOf(data, 'fullName');
    const file = textOf(data, 'fileTitle');
    // The name is checked first, so a known file is left out if nobody can be named. With the verb
    // "signed", the three results are "Ada signed Terms", "Ada signed contract" and "Contract
    // signed".
    if (!name) return withoutName;
    return file ? `${name} ${verb} ${file}` : `${name} ${withoutFile}`;
  },
  icon,
});

function countersignMessage(client: string, title: string, {missingMemberSignData: missing}: NotificationData) {
  // Anything but a list counts as nobody missing, and the message then says that the member can
  // countersign. Two people, Ada and Ben, give "Now awaiting a countersignature from Ada, Ben."
  const names = Array.isArray(missing) ? missing.map(person => textOf(recordOf(person), 'fullName')) : [];
  const next = names.length ? `Now awaiting a countersignature from ${names.join(', ')}.` : 'You can now countersign.';
  return `Final required signature collected from ${client} in ${title}. ${next}`;
}

function packageMessage(data: NotificationData) {
  // The names are taken by position, so the order of the fields must match the order on the left.
  const [name, chosen, file] = ['fullName', 'packageName', 'fileTitle'].map(field => textOf(data, field));
  if (!name) return 'New brochure package was selected';
  // Without a file, the package isn't named even if `packageName` is known. The last line
  // therefore only has to tell apart whether the package has a name.
  if (!file) return `${name} selected a brochure package`;
  return chosen ? `${name} selected ${chosen} from ${file}` : `${name} has selected from ${file}`;
}

function getNewFeedMessage(data: NotificationData) {
  // Runs of spaces and line breaks become one space, so a message of several lines reads as one:
  // "Hi,\n\nAda" becomes "Hi, Ada".
  const text = textOf(data, 'msgText').replace(/\s+/g, ' ');
  const firstName = textOf(data, 'firstName');
  // The first name goes with a quoted text only. Without a text, the full name is used instead, as
  // in "New message from Ada Moss".
  if (text) return firstName ? `${firstName}: "${text}"` : `"${text}"`;
  const name = textOf(data, 'fullName');
  return name ? `New message from ${name}` : 'New message';
}

const shortMessage: Read<string> = data => textOf(data, 'shortMessage');

/**
 * The `Record` over `NotificationType` makes the type check fail if a type has no entry here.
 * Entries without `caption` show the project's name, so a caption is set only where something else
 * should stand there.
 */
export const NotificationItemTexts: Record<NotificationType, ItemTexts> = {
  flow_viewed: flow((client, title) => `${client} viewed ${title}`, 'flow-activity'),
  flow_submitted: flow((client, title) => `${client} submitted ${title}`, 'flow-activity'),
  flow_completed: flow(
    (client, title, {recompleted}) => `${client} ${isOn(recompleted) ? 'recompleted' : 'completed'} ${title}`,
    'flow-activity',
  ),
  flow_signature_collected: flow(
    (client, title, data) =>
      `${client} signed a contract in ${title}. There are now ${Number(data.clientSignaturesLeftCount) || 0} required signatures remaining`,
    'signature',
  ),
  flow_countersign_ready: flow(countersignMessage, 'signature'),
  flow_awaiting_countersign: flow(
    (_, title) => `You still need to sign a contract in ${title}. Countersign now.`,
    'signature',
  ),
  flow_contract_complete: flow(
    (_, title) => `All required signatures have been collected for a contract in ${title}`,
    'signature',
  ),
  public_flow_submitted: flow((client, title) => `${client} submitted a form: ${title}`, 'contact-forms'),
  flow_payment_received: {message: getFlowPaymentMessage, icon: 'payments'},
  flow_service_selected: service('service-selected'),
  flow_automatically_created_by_selected_service: service('service-selected'),
  flow_service_selection_changes: service('service-changed'),

  new_inquiry: {message: getNewInquiryMessage, icon: 'inquiry'},
  new_hot_inquiry: {
    // Message and icon come from two separate calls with the same data, so both rest on the same
    // choice of subtype.
    message: data => getNewHotInquiryData(data).message,
    icon: data => getNewHotInquiryData(data).icon,
  },
  new_feed_message: {message: getNewFeedMessage, icon: 'message'},

  session_scheduled: {message: getSessionMessage('scheduled'), icon: 'scheduler'},
  session_rescheduled: {message: getSessionMessage('rescheduled'), icon: 'scheduler'},
  session_canceled: {message: getSessionCancelledMessage, icon: 'meeting-cancelled'},

  payment_received: {
    message: getPaymentReceivedMessage,
    icon: data => (isOn(data.allowChargedInstantPayout) ? 'instant-deposit' : 'payments'),
  },
  brochure_package_selected: {message: packageMessage, icon: 'blank-file'},
  agreement_signed: classic('signed', 'signed contract', 'Contract signed', 'signature'),
  questionnaire_submitted: classic('answered', 'answered questionnaire', 'Questionnaire answered', 'blank-file'),
  proposal_viewed: classic('viewed', 'viewed file', 'File viewed by client', 'eye'),

  network_connection_request: {
    // The name is shown only if there is a `userId` as well; a name alone still gives "Someone".
    message: data => `${(data.userId && textOf(data, 'fullName')) || 'Someone'} wants to connect with you`,
    icon: 'connection-request',
  },
  network_connection_approval: {
    message(data) {
      // This may be an empty text or a missing id rather than a name. It is only tested for being
      // truthy, so each such value leads to the "Someone" sentence.
      const name = data.userId && textOf(data, 'fullName');
      return name
        ? `🙊 Yay, ${name} just accepted your connection request!`
        : 'Someone just accepted your connection request!';
    },
    icon: 'connection-accepted',
  },

  hyper_relevant_opportunity: {
    message: getNearbyOpportunitiesMessage,
    caption: data => (opportunityIdsOf(data) ? textOf(data, 'lookingFor') : getOpportunityCaption(data)),
    icon: 'opportunities',
  },
  reader_comment_on_opportunity: {
    message: getReaderCommentMessage,
    caption: getReaderCommentCaption,
    icon: 'opportunities',
  },
  author_comment_on_opportunity: {
    message: data => `${textOf(data, 'firstName')}, author of "${textOf(data, 'lookingFor')}" just commented`,
    caption: getOpportunityCaption,
    icon: 'opportunities',
  },
  connection_posted_opportunity: {
    message: getConnectionPostMessage,
    caption: getOpportunityCaption,
    icon: 'connection-post',
  },

  project_task: {message: shortMessage, icon: 'tasks'},
  general_task: {message: shortMessage, caption: () => 'No project connected', icon: 'tasks'},
  finance_app_expense: {
    message: data => `New expense: ${textOf(data, 'vendor')}`,
    caption: () => 'What project is this for?',
    icon: 'card-bank',
  },
  year_in_review: {
    message: () => '🎉 Your year-in-review is here!',
    caption: () => 'See what you accomplished in 2022',
    icon: 'year-in-review',
  },
};

/** If this version of the app doesn't know the type, the row shows the server's message. */
export function textsOf({type = '', message, dataProps: data}: NonRealmNotification) {
  // `hasOwn` keeps a type such as "constructor" from finding a member that each object inherits,
  // which would then be used as if it were an entry.
  const texts = Object.hasOwn(NotificationItemTexts, type)
    ? NotificationItemTexts[type as NotificationType]
    : undefined;
  const icon = texts?.icon;
  // An empty message falls through to the next one, but an empty caption stays: `??` picks the
  // function, not its result, so an entry with its own caption never falls back to the project's
  // name.
  return {
    message: texts?.message(data) || message || 'New notification',
    caption: (texts?.caption ?? projectOf)(data),
    icon: typeof icon === 'function' ? icon(data) : icon,
  };
}
