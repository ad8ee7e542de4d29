/*
 * Publishes drafts, validates pages before that, copies files and cancels scheduled sending.
 * Publishing can take three ways: straight to clients, through a merge if a client acted after the
 * draft was begun, or through an email if the draft lost a client's signature. The last two only
 * tell the page what to do next; merge_flow_revisions, publish_after_share or leave_draft then
 * continue from there. The state between these steps is kept on the file, in draft_begun_at and
 * is_published_by_letter.
 */
import {cancelScheduledSend, stopScheduledSend} from '../../endpoints/smartFiles';
import {billedTo, clientNamedIn, wasRemoved} from '../../records/clients';
import {datesOf} from '../../records/fileDates';
import {bill, recalculateInvoice} from '../../records/invoices';
import {blankCopy, forgetPassedDays, newSmartFile} from '../../records/newSmartFile';
import {publishChanges} from '../../records/publishing';
import {assignClients} from '../../records/signers';
import {type SmartFile, smartFiles} from '../../records/smartFiles';
import type {Edit, EditCommands} from './Edit';
import {isDirtyFlow, pageLoaded, pagesIn, says} from './replies';

/**
 * True if a client signed a published contract and the draft has no signature at the same position
 * of the same block. This happens when a changed text empties the signatures. A contract deleted
 * from the draft doesn't count, nor does a file that has no published version.
 */
const hasLostSignatures = ({blocks, published_revision}: SmartFile) =>
  published_revision?.blocks.some(({block_id, signatures = []}) => {
    const now = blocks.find(block => block.block_id === block_id);
    return (
      now &&
      signatures.some(({is_client, signed_on}, index) => is_client && signed_on && !now.signatures?.[index]?.signed_on)
    );
  });

/**
 * Does no checks of its own, so callers have to decide first whether clients may get the draft.
 */
function publishNow(edit: Edit) {
  const {call, records, file} = edit;
  Object.assign(file, publishChanges(records, file, call.caller));
  edit.isPublished = true;
}

/**
 * The two commands differ only in the function that cancels. Afterwards the page returns to the
 * responses if the file was ever published, otherwise to the editor.
 */
const cancelSend = (cancel: typeof cancelScheduledSend) => (edit: Edit) => {
  const {file} = edit;
  cancel(edit, file);
  file.scheduled_to_be_sent = null;
  return says('finished_cancel_schedule_send', {status: file.first_published_at ? 'responses' : 'edit'});
};

function copyFile({records, file}: Edit) {
  const {title, company_id, workspace_id, theme, thumbnail_image} = file;
  const copy = newSmartFile({title, company_id, workspace_id, theme, thumbnail_image, ...blankCopy(file)});
  forgetPassedDays(copy);
  // Signers have to be assigned before the billed client is determined below, since the copy
  // starts from blank contents.
  for (const block of copy.blocks) if (block.signatures) assignClients(records, copy, copy.blocks, block);
  const shown = {records, file: copy, revision: copy};
  const billed = billedTo(shown);
  // No explicit choice is stored if it would name the same client anyway, or if that client was
  // removed. Two missing clients also compare as equal.
  const isBilledAnyway = billed?._id === clientNamedIn(shown)?._id;
  if (isBilledAnyway || wasRemoved(records, file, billed)) bill(copy, undefined);
  // Comes last, when the dates and the billed client of the copy are settled.
  recalculateInvoice(copy, datesOf(records, copy));
  return records.put(smartFiles, copy)._id;
}

export const publishingCommands: EditCommands = {
  /** Sent by the page itself, not by the app. */
  edit_copy: edit => says('navigate_to_edit', {newSmartFileId: copyFile(edit)}),

  validate_flow: edit => {
    const shouldPublish = edit.input.flag('shouldPublish');
    const {pages, selectedPage} = pagesIn(edit);
    // The selected page is checked first, so a member who is already on an unfinished page stays
    // there instead of jumping to an earlier one.
    const unfinished = [selectedPage, ...pages].find(({isValid}) => !isValid);
    // Must happen before the replies run, because pageLoaded picks the page to open from page_id.
    if (shouldPublish && unfinished) edit.page_id = String(unfinished.page_id);
    const eventName = shouldPublish ? 'flow_validation_status' : 'flow_validation_only';
    return [
      pageLoaded,
      edit => ({eventName, eventData: {isValid: pagesIn(edit).pages.every(({isValid}) => isValid), shouldPublish}}),
    ];
  },

  publish_flow: edit => {
    const {draft_begun_at, client_acted_at} = edit.file;
    // Compared as text, which is time order for ISO strings. If the draft began at 09:00 and a
    // client acted at 10:00, a merge is needed; merging at 10:05 moves the start of the draft, and
    // the next attempt passes.
    if (draft_begun_at && client_acted_at && client_acted_at > draft_begun_at) {
      return says('publish_flow', {publishType: 'mergeAndReview'});
    }
    if (hasLostSignatures(edit.file)) {
      // Nothing is published yet. The flag stays until the email is sent or leave_draft clears it.
      edit.file.is_published_by_letter = true;
      return says('publish_flow', {publishType: 'shareUpdatesEmail'});
    }
    publishNow(edit);
    return says('publish_flow', {publishType: 'flowPublished'});
  },

  /** Sent by the page itself: the member leaves the draft without the email that was going to publish it. */
  leave_draft: ({file}) => {
    file.is_published_by_letter = undefined;
    return [];
  },

  publish_after_share: edit => {
    // Skips the checks of publish_flow, because the member has already gone through sharing.
    publishNow(edit);
    return isDirtyFlow;
  },

  /** The draft already contains what clients did. From now on the member knows about it. */
  merge_flow_revisions: ({file}) => {
    file.draft_begun_at = new Date().toISOString();
    return [says('merge_flow_revisions'), pageLoaded];
  },

  cancel_schedule_send: cancelSend(stopScheduledSend),
  /** The app has already canceled the scheduled email. */
  cancel_schedule_send_ui_only: cancelSend(cancelScheduledSend),
};
