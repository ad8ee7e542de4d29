/*
 * Runs one command by its name, once the words still waiting have been sent. The names in
 * ownCommands are handled in the page, and the rest go to the service through sendCommand. A file
 * opened from here starts on its first page, whatever was open before.
 */
import type {Json} from '../../../http/Input';
import type {View} from '../../protocol';
import {type Failure, get} from '../api';
import {post} from '../post';
import {drawFile} from './drawFile';
import {closeSmartFile, type OpenFile, pagesOf, showSmartFile, tell} from './openFile';
import {sendCommand} from './sendCommand';
import {saveTyped} from './typing';

async function goToFlow({flow}: Json) {
  const {_id: id} = flow as {_id: string};
  try {
    const view = await get<View>(`/app/api/flow/${encodeURIComponent(id)}`);
    const {status, scheduled_to_be_sent} = view.file;
    const tab = status === 'draft' && !scheduled_to_be_sent ? 'edit' : 'responses';
    const file: OpenFile = {id, view, tab, page_id: String(view.pages[0]?.page_id), selected: null};
    showSmartFile(file);
    drawFile();
    tell('qn_app_flow_loaded', {flow_id: id, tab});
    tell('page_loaded', pagesOf(file));
  } catch (error) {
    const {message, type} = error as Failure;
    post('server_error', {type: 'flow_loaded_error', message, reason: type});
  }
}

/** What only moves within the page; everything else is the service's. */
const ownCommands: Record<string, (data: Json) => unknown> = {
  go_to_flow: goToFlow,
  flow_closed: closeSmartFile,
};

export async function runCommand(eventName: string, eventData: Json) {
  // This has to come first: saveTyped drops words whose file is no longer the open one, and
  // go_to_flow or flow_closed may change that.
  await saveTyped();
  // hasOwn keeps inherited names such as toString from being taken for commands.
  if (Object.hasOwn(ownCommands, eventName)) await ownCommands[eventName](eventData);
  else await sendCommand(eventName, eventData);
}
