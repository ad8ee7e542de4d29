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
 * All commands that change a smart file, by the name that the app sends. Add a new command to the table of its group.
 * Its messages are in `replies.ts`, the data that the app gets about a block in `reports/`, and its look in
 * `browser/render/`. Commands that only change what the page shows are in `browser/smartFile/runCommand.ts`.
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

/** If one of these is refused, the app shows the reason. Otherwise members would just try again. */
const GIVING_REASONS = ['mark_as_paid', 'mark_as_refunded', 'undo_mark_as_paid', 'send_payment_reminder'];

/** The version before the change becomes an undo step. If it was published, clients still see it. */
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

export function applyCommand(call: Call, file: SmartFile, command: Command): CommandResponse {
  const {records} = call;
  const {eventName, eventData, selected, page_id} = command;
  // In older files, refunds of overpaid amounts weren't recorded when they were made.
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

  const responseWith = (stored: SmartFile, messages: Message[]): CommandResponse => {
    const view = memberViewOf({records, file: stored, revision: stored}, call.caller);
    return {
      view,
      messages: messages.map(({eventName, eventData}) => ({eventName, eventData: {...eventData, ...view.state}})),
    };
  };

  try {
    return responseWith(
      file,
      records.together(() => run(edit, eventName, before)),
    );
  } catch (error) {
    if (!(error instanceof HttpError && PAYMENT_COMMANDS.includes(eventName))) throw error;
    const isReason = GIVING_REASONS.includes(eventName);
    return responseWith(before, [{eventName: 'payment_action_error', eventData: {message: error.message, isReason}}]);
  }
}
