import {day} from '../days';
import type {Records} from '../storage/Records';
import {endLostSessions} from './bookings';
import {beginningOn} from './dueDates';
import {forgetSteps} from './editSteps';
import {expiredOn} from './expiration';
import {datesOf} from './fileDates';
import {noteFlowActivity} from './flowActivity';
import {noteReturned, recalculateInvoice} from './invoices';
import {withoutChoices} from './offers';
import {isOpen} from './payments';
import {followProgress} from './progress';
import {assignClients} from './signers';
import {type Block, paymentsOf, type Revision, revisionOf, type SmartFile, smartFiles} from './smartFiles';
import type {User} from './users';

/** The file's status only changes if a client had already begun. */
function progressOf(file: SmartFile): Partial<SmartFile> {
  const seen = {...file, pages: structuredClone(file.pages), published_revision: undefined};
  followProgress({file: seen, everywhere: change => change(seen, true)});
  const {pages, status, was_completed} = seen;
  return ['in_progress', 'completed'].includes(file.status) ? {pages, status, was_completed} : {pages};
}

/** Marks the signers who have signed the previous version of the contract. They are asked to approve the new one. */
function markSigned({published_revision}: SmartFile, {block_id, signatures = []}: Block) {
  const before = published_revision?.blocks.find(block => block.block_id === block_id)?.signatures ?? [];
  const signed = before.filter(({signed_on}) => signed_on).map(({signee_id}) => signee_id);
  for (const one of signatures) if (!one.signed_on && signed.includes(one.signee_id)) one.was_signed = true;
}

/** Sets today as the sending date of payments that clients haven't seen yet. Returns false if there are none. */
function datePayments(file: SmartFile, sent_on: string) {
  const known = file.first_published_at ? paymentsOf(revisionOf(file, true)).map(({_id}) => _id) : [];
  const added = paymentsOf(file).filter(({_id}) => !known.includes(_id));
  for (const payment of added) payment.sent_on = sent_on;
  return added.length > 0;
}

/** Adds the answers to questions that this version removes, so that the member can still read them. */
function formerAnswersOf({blocks, published_revision: seen, former_answers = []}: SmartFile) {
  const asked = new Set(blocks.map(({connected_variable_id}) => connected_variable_id));
  const answers = (seen?.blocks ?? []).flatMap(({type, content, connected_variable_id: id}) => {
    const answer = seen?.variables.find(({variable_id}) => variable_id === id)?.value;
    const isDropped = type === 'question_block' && answer && !asked.has(id);
    return isDropped ? [{question: String(content?.question ?? ''), answer: String(answer)}] : [];
  });
  return [...former_answers, ...answers];
}

/**
 * Whether clients have to choose services again. An unsent copy contains the choice of its original, so that the member
 * can set the prices. If something was already paid on the copy, its choice counts as agreed.
 */
const mustChooseAgain = (file: SmartFile) => !file.first_published_at && paymentsOf(file).every(isOpen);

export function comingRevision(records: Records, file: SmartFile): Revision {
  const revision = revisionOf(file);
  if (!mustChooseAgain(file)) return revision;
  const coming = structuredClone(revision);
  coming.blocks = withoutChoices(coming.blocks);
  recalculateInvoice(coming, datesOf(records, file));
  return coming;
}

/** The member can no longer undo the published changes. A lead form goes live. */
export function publish(records: Records, file: SmartFile, member: User, changes: Partial<SmartFile> = {}) {
  const now = new Date().toISOString();
  const first_published_at = file.first_published_at ?? now;
  const {auto_expiration, ...configuration} = file.configuration;
  const counts = auto_expiration?.state === 'active' && auto_expiration.start_expire_condition === 'after_sent';
  forgetSteps(records, file);
  endLostSessions(records, file, member, revisionOf(file, true), file);
  noteReturned(file);
  if (mustChooseAgain(file)) file.blocks = withoutChoices(file.blocks);
  const hasNewPayments = datePayments(file, now);
  if (hasNewPayments || !file.first_published_at)
    recalculateInvoice(file, datesOf(records, {...file, first_published_at}));
  if (!file.first_published_at) file.recurring_payments = beginningOn(day(0), file.recurring_payments);
  const blocks = structuredClone(file.blocks);
  for (const block of blocks) {
    if (block.signatures) assignClients(records, file, blocks, block);
    markSigned(file, block);
  }
  return records.change(smartFiles, file._id, {
    first_published_at,
    ...progressOf({...file, blocks}),
    blocks,
    variables: file.variables,
    recurring_payments: file.recurring_payments,
    former_answers: formerAnswersOf(file),
    published_revision: undefined,
    is_published_by_letter: undefined,
    ...(!file.first_published_at && {viewed_at: null}),
    ...(file.flow_type === 'public_flow' && {public_flow_status: 'live'}),
    ...(file.flow_type === 'flow' && {
      shared_at: file.shared_at ?? first_published_at,
      ...(file.status === 'draft' && {status: 'sent'}),
    }),
    configuration: {
      ...configuration,
      ...(auto_expiration && {
        auto_expiration: counts
          ? {...auto_expiration, started_on: file.reopened_at ?? first_published_at}
          : auto_expiration,
      }),
    },
    ...changes,
  });
}

/** Publishes a file. If clients already had it and something has changed, the project's feed shows this. */
export function publishChanges(records: Records, file: SmartFile, member: User, changes?: Partial<SmartFile>) {
  const published = publish(records, file, member, changes);
  if (file.first_published_at && file.published_revision) noteFlowActivity(records, file, member, 'flow_published');
  return published;
}

/** If the file had expired, its period starts again. If it was canceled, it no longer expires automatically. */
function reopened({configuration, canceled}: SmartFile, reopened_at: string): Partial<SmartFile> {
  const {auto_expiration} = configuration;
  const changes = canceled
    ? {state: 'inactive' as const, started_on: undefined}
    : {state: 'active' as const, started_on: reopened_at};
  return {
    reopened_at,
    canceled: null,
    configuration: {...configuration, auto_expiration: {...auto_expiration, ...changes}},
  };
}

/**
 * Marks a file as sent by email. This reopens a file that has expired or was canceled, unless that happened after the
 * email was written. If clients already have the file, they only see new changes if the member wants to publish them
 * with this email.
 */
export function markSent(records: Records, file: SmartFile, member: User, written_at = new Date().toISOString()) {
  const now = new Date().toISOString();
  const expired_on = expiredOn(file);
  const changes = {
    shared_at: now,
    scheduled_to_be_sent: null,
    ...(expired_on && expired_on <= written_at && reopened(file, now)),
  };
  const isNew = !file.first_published_at || file.is_published_by_letter;
  return isNew ? publishChanges(records, file, member, changes) : records.change(smartFiles, file._id, changes);
}
