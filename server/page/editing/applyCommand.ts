import type {Call} from '../../http/endpoints';
import {HttpError} from '../../http/HttpError';
import {Input} from '../../http/Input';
import {stepsOf} from '../../records/editSteps';
import {noteReturned} from '../../records/invoices';
import {type SmartFile, smartFiles} from '../../records/smartFiles';
import {PAYMENT_COMMANDS} from '../paymentCommands';
import type {Command, CommandResponse, Message} from '../protocol';
import {memberViewOf} from '../viewOf';
import {blockCommands} from './blocks';
import {contractCommands} from './contract';
import type {Edit, EditCommands} from './Edit';
import {addStep, contentOf, everywhereIn, isSame} from './history';
import {invoiceCommands} from './invoice';
import {pageCommands} from './pages';
import {paymentCommands} from './payments';
import {publishingCommands} from './publishing';
import {recalculate} from './recalculate';
import {scheduleCommands} from './schedule';
import {sessionCommands} from './sessions';
import {templateCommands} from './templates';
import {typingCommands} from './typing';
import {undoCommands} from './undo';

/**
 * Everything that a member can do to a smart file, by the name under which the app sends it. A new command goes into the
 * table of its kind; what it answers is in `replies.ts`, what a block tells the app in `reports/`, what it looks like in
 * `browser/render/`. What only moves within the page is answered there, in `browser/smartFile/runCommand.ts`.
 */
const commands: EditCommands = {
  ...pageCommands,
  ...blockCommands,
  ...contractCommands,
  ...invoiceCommands,
  ...scheduleCommands,
  ...paymentCommands,
  ...sessionCommands,
  ...templateCommands,
  ...typingCommands,
  ...undoCommands,
  ...publishingCommands,
};

/** Members read why these were refused, such as that a colleague was quicker. Otherwise they would try again. */
const GIVING_REASONS = ['mark_as_paid', 'mark_as_refunded', 'undo_mark_as_paid', 'send_payment_reminder'];

/** Keeps what the command has changed, and what the file was like before it. */
function save({records, file, call, isStep, isPublished, typingIn}: Edit, before: SmartFile) {
  const isChanged = !isPublished && !isSame(before, file);
  if (isChanged) file.is_published_by_letter = undefined;
  if (isChanged && isStep) {
    recalculate({records, file, revision: file}, before, call.caller._id);
    addStep(stepsOf(records, file), call.caller._id, contentOf(before), typingIn);
  }
  if (isChanged && file.first_published_at && !before.published_revision) {
    file.published_revision = contentOf(before);
    file.draft_begun_at = new Date().toISOString();
  }
  records.put(smartFiles, file);
}

function run(edit: Edit, eventName: string, before: SmartFile): Message[] {
  if (!Object.hasOwn(commands, eventName)) {
    console.warn(`The page was sent an unknown command: ${JSON.stringify(eventName)}`);
    return [];
  }
  const replies = [commands[eventName](edit) ?? []].flat();
  save(edit, before);
  return replies.flatMap(reply => reply(edit));
}

/** Runs a command on a file that the caller may change, saves it, and tells what to draw and what to post. */
export function applyCommand(call: Call, file: SmartFile, command: Command): CommandResponse {
  const {records} = call;
  const {eventName, eventData, selected, page_id} = command;
  // Refunds of older files were not noted when they were made.
  if (file.first_published_at && !file.published_revision) noteReturned(file);
  const before = structuredClone(file);
  const edit: Edit = {
    call,
    records,
    file,
    revision: file,
    input: new Input(eventData),
    selected,
    page_id,
    isStep: true,
    everywhere(change) {
      change(before, !before.published_revision);
      everywhereIn(records, file)(change);
    },
  };

  const answer = (stored: SmartFile, messages: Message[]): CommandResponse => {
    const view = memberViewOf({records, file: stored, revision: stored}, call.caller);
    return {
      view,
      messages: messages.map(({eventName, eventData}) => ({eventName, eventData: {...eventData, ...view.state}})),
    };
  };

  try {
    return answer(
      file,
      records.together(() => run(edit, eventName, before)),
    );
  } catch (error) {
    if (!(error instanceof HttpError && PAYMENT_COMMANDS.includes(eventName))) throw error;
    const isReason = GIVING_REASONS.includes(eventName);
    return answer(before, [{eventName: 'payment_action_error', eventData: {message: error.message, isReason}}]);
  }
}
