/*
 * Turns the parameters of an activity about a payment, gift card, selection, signature or meeting
 * into the pieces of one sentence, with an icon and the file or meeting it concerns.
 * `describeActivity` finds a describer in a table, first by object type and then by action type,
 * and calls it with the parameters and the object's id. It fills in the person's name beforehand,
 * so the describers can use `userFullName` directly. An activity without a describer ends up with
 * no pieces.
 */
import {formatPaymentPrice, translatePaymentOption} from '@/core/common/money';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {actor, nameOf} from './actor';
import {money, type Params, type Piece, strong} from './Piece';

/**
 * `pieces` are in reading order and bring their own spaces and line breaks. Some are undefined or
 * empty when an optional parameter is missing.
 */
export interface Activity {
  icon?: string;
  pieces: Piece[];
  fileId?: string;
  meeting?: Params;
}

/** `objectId` is the id of the object that the activity is about. */
type Describe = (params: Params, objectId?: string) => Activity;

const sum = ({amount, tip}: Params) => `$${formatPaymentPrice(amount, tip)}`;
/**
 * The text '2 of 3 / Retainer' becomes '(2 of 3)'. Without a description the result stays empty,
 * so no bare brackets appear.
 */
const count = ({countDescription}: Params) => countDescription && `(${countDescription.replace(' / Retainer', '')})`;

/**
 * Puts the person's name in front of the pieces from `describe`, so the first of those has to
 * begin with a space.
 */
const payment =
  (icon: string, describe: (params: Params) => Piece[]): Describe =>
  params => ({icon, fileId: params.fileId, pieces: [params.userFullName, ...describe(params)]});

/**
 * `paymentIndex` is compared as text: a number 1 would not count as the retainer.
 */
const paid = payment('payments', params => [
  params.paymentIndex === '1' ? ' booked and paid a retainer of ' : ' paid ',
  money(sum(params)),
  ' on ',
  strong(`${params.fileTitle} `),
  count(params),
]);

/**
 * Keeps the first three words of the description: '2 of 3 / Retainer' gives 'Payment 2 of 3.'
 */
const setAsPaid = payment('payments', params => [
  ' marked a payment of ',
  money(sum(params)),
  ' on ',
  strong(params.fileTitle),
  ' as paid. ',
  params.countDescription && `Payment ${params.countDescription.split(' ').slice(0, 3).join(' ')}.`,
]);

const pending = payment('payments', params => [
  ' booked and paid a retainer of ',
  strong(sum(params)),
  ' on ',
  strong(params.fileTitle),
  params.paymentMethodType && ` via ${translatePaymentOption(params.paymentMethodType)}`,
  '.\nYou will be notified when the payment is approved. ',
  params.countDescription && `\n${params.countDescription}`,
]);

/**
 * `words` needs a space at both ends, because it stands between the name and the sum.
 */
const refund = (words: string) =>
  payment('invoice', params => [words, strong(sum(params)), ' on ', strong(params.fileTitle)]);

const reminder = payment('invoice', ({targetFullName}) => [' sent a payment reminder to ', targetFullName]);

/**
 * The price is mentioned only if both the discount and its type are known. A value of 100, an
 * amount of 90 and a discount of 10 that isn't absolute give 'a $100 gift card for $90 (a 10%
 * discount)!'.
 */
const giftCard: Describe = ({userFullName, value, amount, discount, discountType, voucherCode, onObjectId}) => {
  const reduction = discountType === 'absolute' ? `$${discount}` : `${discount}%`;
  const price = discount && discountType ? ` for $${amount} (a ${reduction} discount)` : '';
  return {
    icon: 'gift-cards',
    fileId: onObjectId,
    pieces: [
      userFullName,
      ' ',
      strong(`just bought a $${value} gift card${price}!`),
      " When you're both ready, the gift card can be redeemed using the following code: ",
      strong(voucherCode),
    ],
  };
};

/**
 * Leaves `fileId` out. Each caller adds the one that fits its activity.
 */
const selection = (heading: string, {userFullName, fileTitle}: Params, lead = ''): Activity => ({
  icon: 'tasks',
  pieces: [`${heading}\n${lead}`, strong(userFullName), ' has selected from ', strong(fileTitle)],
});

/**
 * With a proposal, the activity leads to the proposal's file. Otherwise it leads to the object of
 * the activity itself.
 */
const brochure: Describe = (params, brochureId) => {
  const {proposalFileId} = params;
  return proposalFileId
    ? {...selection('A PROPOSAL WAS CREATED!', params, 'Based on the services '), fileId: proposalFileId}
    : {...selection('A BROCHURE WAS SUBMITTED!', params), fileId: brochureId};
};

/**
 * `allDay` is text, so it is compared with 'true': the text 'false' would be truthy. It decides
 * both which date is read and whether the time is shown.
 */
function meetingDate({allDay, dateStart = '', dateTimeStart = ''}: Params) {
  const isAllDay = allDay === 'true';
  const date = parseDate(isAllDay ? dateStart : dateTimeStart);
  return date ? formatWithPattern(date, isAllDay ? 'MMM Do YYYY' : 'MMM Do YYYY[, at] h:mma') : 'TBD';
}

/**
 * `done` becomes part of the bold title and `preposition` leads to the date, as in 'Tasting
 * rescheduled to' and the new date.
 */
const planned =
  (done: string, preposition: string): Describe =>
  meeting => ({
    icon: 'calendar',
    meeting,
    pieces: [strong(`${meeting.title} ${done}`), ` ${preposition} ${meetingDate(meeting)}`],
  });

/**
 * Uses `actor`, so members who cancelled a meeting themselves read 'You' here instead of their
 * name.
 */
const cancelled: Describe = meeting => ({
  icon: 'meeting-cancelled',
  meeting,
  pieces: [
    actor(meeting),
    strong(` cancelled ${meeting.title}`),
    ` on ${meetingDate(meeting)}`,
    meeting.timezone && ` ${meeting.timezone}`,
  ],
});

/**
 * The outer keys are object types and the inner keys action types. Both levels allow undefined,
 * which makes the lookup deal with types that aren't listed.
 */
const activities: Record<string, Record<string, Describe | undefined> | undefined> = {
  payment: {
    paid,
    set_as_paid: setAsPaid,
    reminder_sent: reminder,
    refund: refund(' was refunded '),
    partial_refund: refund(' was partially refunded '),
    pending,
  },
  couple_card: {
    pvl_request: ({userFullName}) => ({pieces: [strong(userFullName), ' requested recommendations']}),
  },
  workspace_file: {promotion_purchased: giftCard},
  brochure: {selected_brochure_proposal: brochure},
  questionnaire: {
    // The file comes from the second argument, the id of the activity's object, and not from the
    // parameters.
    questionnaire_submitted: (params, fileId) => ({...selection('A QUESTIONNAIRE WAS SUBMITTED!', params), fileId}),
  },
  signature: {
    signed: ({userFullName, fileTitle, fileId}) => ({
      icon: 'signature',
      fileId,
      pieces: [userFullName, ' signed ', strong(fileTitle)],
    }),
  },
  calendar_item: {
    meeting_canceled: cancelled,
    meeting_scheduled: planned('scheduled', 'for'),
    meeting_updated: planned('rescheduled', 'to'),
  },
};

interface ActivityItem {
  activityObjectType?: string;
  activityActionType?: string;
  activityObjectId?: string;
  activityParamsToHash(): Record<string, unknown>;
}

/**
 * The name is put into a copy of the parameters, so the hash from the item isn't changed. `nameOf`
 * falls back to the cached user and then to 'Someone'.
 */
export function describeActivity(item: ActivityItem): Activity {
  const describe = activities[item.activityObjectType ?? '']?.[item.activityActionType ?? ''];
  const params = item.activityParamsToHash() as Params;
  return describe?.({...params, userFullName: nameOf(params)}, item.activityObjectId) ?? {pieces: []};
}
