/*
 * Sends a command for the open file to the service and brings the page in line with the answer.
 * The new view is stored in the open file first, then the messages are followed, the file is
 * drawn, and the messages are posted last. A failure is told under the name that suits the
 * command, and is returned instead of thrown.
 */
import {PAYMENT_COMMANDS} from '../../paymentCommands';
import type {CommandAnswer} from '../../protocol';
import {type Failure, send} from '../api';
import {post} from '../post';
import {drawFile} from './drawFile';
import {follow, openFile, tell} from './openFile';
import {showBlock, showFault} from './showBlock';

function reportFailure(eventName: string, {message, type}: Failure) {
  if (PAYMENT_COMMANDS.includes(eventName)) return tell('payment_action_error', {message});
  if (eventName.startsWith('cancel_schedule_send')) return tell('finished_cancel_schedule_send', {status: 'error'});
  tell('server_error', {type: 'flow_save_error', message, reason: type});
  const open = openFile();
  // When the request itself fails, the view is still the old one, so the selected block is told as
  // it was before the command.
  const block = open?.view.reports[open.selected?.block_id ?? ''];
  if (block) tell('block_updated', {block});
}

/** Has the service change the file, draws it, and then posts what the service says. Returns what went wrong. */
export async function sendCommand(eventName: string, eventData: object): Promise<Failure | undefined> {
  const open = openFile();
  if (!open) return undefined;
  const {id, selected, page_id} = open;
  try {
    const path = `/app/api/flow/${encodeURIComponent(id)}/commands`;
    const {view, messages} = await send<CommandAnswer>(path, {eventName, eventData, selected, page_id});
    if (view) open.view = view;
    for (const message of messages) follow(message);
    if (view) drawFile();
    // Posted after the drawing, because showBlock and showFault look for their elements in the
    // document as it stands then.
    for (const {eventName, eventData} of messages) {
      post(eventName, eventData);
      if (eventName === 'block_selected') showBlock(String(open.selected?.block_id));
      if (eventName === 'flow_validation_status') showFault();
    }
    return undefined;
  } catch (error) {
    reportFailure(eventName, error as Failure);
    return error as Failure;
  }
}
