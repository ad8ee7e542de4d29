/*
 * Turns an activity about a smart file into the pieces of a sentence, and tells whether a card
 * follows and whether the activity is private. `describeFlowActivity` picks a describer by action
 * type alone and gives it the parameters, with the person's name filled in, and the text that
 * marks a deleted file. Most sentences come from `event` or `marked`, and some describers extend
 * the pieces that `event` returns. An action type that isn't in the table gives no pieces.
 */
import {FLOW_INVOICE_FEED_ITEM_ACTION_TYPES} from '@/constants/DomainConstants/FLOW_INVOICE_FEED_ITEM_ACTION_TYPES';
import {FLOW_INVOICE_PAYMENT_METHODS} from '@/constants/DomainConstants/FLOW_INVOICE_PAYMENT_METHODS';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import {actor, nameOf} from './actor';
import {note, type Params, type Piece, strong} from './Piece';

interface FlowActivity {
  pieces: Piece[];
  /** Whether the card of the smart file is shown below the sentence. */
  hasCard?: boolean;
  /**
   * Only the activity about a deleted file sets this.
   */
  isPrivate?: boolean;
}

/** `deleted` is the text after the title if the file was deleted. */
type Describe = (params: Params, deleted: string) => FlowActivity;

/** The server sends boolean values as text. */
const isSet = (flag?: string) => Boolean(flag) && flag !== 'false';

/**
 * Builds the common sentence: person, words, title. `words` is a function where the wording
 * depends on the parameters, and gets its surrounding spaces here. `more` is spread last, so
 * pieces in it would replace the sentence.
 */
const event =
  (words: string | ((params: Params) => string), more?: Partial<FlowActivity>): Describe =>
  (params, deleted) => ({
    pieces: [
      strong(params.userFullName),
      ` ${typeof words === 'string' ? words : words(params)} `,
      strong(params.title),
      deleted,
    ],
    ...more,
  });

const withCard = {hasCard: true};

/**
 * Here and in the payment sentences `actor` is used, so the connected member reads 'You'.
 * Sentences from `event` show the name instead.
 */
const removed: Describe = (params, deleted) => ({
  pieces: [strong(actor(params)), ' deleted ', strong(params.title), deleted],
  isPrivate: true,
});

/**
 * The new sentence is added after the pieces of `event`, and so after the mark of a deleted file.
 */
const revalued: Describe = (params, deleted) => {
  const {pieces} = event('just made some changes to their service selections in')(params, deleted);
  return {pieces: [...pieces, ` They are now valued at $${params.price}`]};
};

/**
 * The note about remaining signatures is left out when the server sends no count.
 */
const countersigned: Describe = (params, deleted) => {
  const {pieces} = event('have countersigned and completed your contract in')(params, deleted);
  const left = params.clientSignaturesLeftCount;
  return {
    ...withCard,
    pieces: left ? [...pieces, note(`There are now ${left} required signatures remaining.`)] : pieces,
  };
};

/**
 * `missingMemberSignData` is a list of raw records, although `Params` types it differently, hence
 * the cast. A missing list counts as empty, and then the member is told to countersign. With two
 * records the full names are joined by a comma, as in 'Ann, Ben'.
 */
const countersignReady: Describe = ({userFullName, title, missingMemberSignData}, deleted) => {
  const people = (missingMemberSignData ?? []) as unknown as RawRecord[];
  const missing = people.map(person => readRaw<string>(person, 'fullName'));
  const next = missing.length
    ? ['Now awaiting a countersignature from ', strong(missing.join(', ')), '.']
    : ['You can now countersign.'];
  return {
    ...withCard,
    pieces: [
      'Final required signature collected from ',
      strong(userFullName),
      ' in ',
      strong(title),
      '. ',
      ...next,
      deleted,
    ],
  };
};

const complete: Describe = ({title}, deleted) => ({
  ...withCard,
  pieces: ['All required signatures have been collected on contract in ', strong(title), deleted],
});

/**
 * A payment method that isn't in the list is left out of the sentence. The gratuity is text: '5'
 * adds ' and added $5 gratuity', while '0' and a missing value add nothing, as `Number(undefined)`
 * is NaN and not above 0.
 */
const paid: Describe = (params, deleted) => {
  const {paymentAmount, paymentMethod, gratuity, title, countDescription} = params;
  const method = FLOW_INVOICE_PAYMENT_METHODS.find(({type}) => type === paymentMethod)?.text;
  return {
    pieces: [
      strong(actor(params)),
      ` paid $${paymentAmount}`,
      method && ` via ${method}`,
      Number(gratuity) > 0 ? ` and added $${gratuity} gratuity` : '',
      ' for ',
      strong(title),
      deleted,
      countDescription && note(countDescription),
    ],
  };
};

/** For a partial refund, the server sends both the refunded amount and the amount of the whole payment. */
const sumOf = ({refundedAmount, paymentAmount}: Params) =>
  `$${Number(refundedAmount) ? refundedAmount : paymentAmount}`;

/**
 * With a refunded amount of 20 from a payment of 100 this says 'refunded $20 to'. Without a
 * refunded amount it names the $100.
 */
const refunded: Describe = (params, deleted) => ({
  pieces: [
    strong(actor(params)),
    ` refunded ${sumOf(params)} to `,
    strong(params.payerFullName),
    ' from ',
    strong(params.title),
    deleted,
  ],
});

/**
 * `words` ends with the preposition before the title, such as 'as paid in'. The sum follows the
 * same rule as for refunds.
 */
const marked =
  (words: string): Describe =>
  (params, deleted) => ({
    pieces: [strong(actor(params)), ` marked ${sumOf(params)} ${words} `, strong(params.title), deleted],
  });

/**
 * These constants serve as keys of the table below, so the payment actions are found by the values
 * they hold.
 */
const {PENDING, PAID, REFUND, MARK_AS_PAID, UNDO_MARK_AS_PAID, MARK_AS_REFUND} = FLOW_INVOICE_FEED_ITEM_ACTION_TYPES;

/**
 * A pending payment and a finished one share a describer and read the same.
 */
const activities: Record<string, Describe | undefined> = {
  flow_deleted: removed,
  flow_viewed: event('viewed'),
  flow_published: event('published some changes to'),
  flow_completed: event(({recompleted}) => (isSet(recompleted) ? 'recompleted' : 'completed'), withCard),
  flow_submitted: event('submitted', withCard),
  flow_service_selected: event(({price}) => `made service selections valued at a total of $${price} in`),
  flow_service_selection_changes: revalued,
  flow_signature_collected: countersigned,
  flow_countersign_ready: countersignReady,
  flow_contract_complete: complete,
  [PENDING]: paid,
  [PAID]: paid,
  [REFUND]: refunded,
  [MARK_AS_PAID]: marked('as paid in'),
  [UNDO_MARK_AS_PAID]: marked('as unpaid in'),
  [MARK_AS_REFUND]: marked('as refunded from'),
};

/**
 * The mark for a deleted file starts with a space because it directly follows the title. It is
 * empty for other files, so describers can add it without a check.
 */
export const describeFlowActivity = (actionType = '', params: Params, isDeleted: boolean): FlowActivity =>
  activities[actionType]?.({...params, userFullName: nameOf(params)}, isDeleted ? ' (Deleted)' : '') ?? {pieces: []};
