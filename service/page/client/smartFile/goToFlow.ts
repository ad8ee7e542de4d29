/*
 * Opens a file in the page, either for work on it or as a client's preview. Both ways load the
 * view, hand it to showSmartFile, draw it and then announce it; if the load fails they stop early
 * and the file that was open stays. goToFlow returns to the tab and page where the same file was
 * last seen, while the preview starts on the first page in a window of its own.
 */
import type {Json} from '../../../http/Input';
import type {View} from '../../protocol';
import {type Failure, get} from '../api';
import {keptPlace, type Place} from '../place';
import {post} from '../post';
import {drawFile} from './drawFile';
import {type OpenFile, openFile, pagesOf, showSmartFile, type Tab, tell} from './openFile';

const idOf = ({flow}: Json) => String((flow as Json | undefined)?._id);

/**
 * A failure is posted here and comes back as undefined, so callers only have to stop.
 */
async function load(id: string, isPublished = false) {
  try {
    return await get<View>(`/app/api/flow/${encodeURIComponent(id)}?active=${isPublished}`);
  } catch (error) {
    const {message, type} = error as Failure;
    post('server_error', {type: 'flow_loaded_error', message, reason: type});
    return undefined;
  }
}

/** Files that clients have, or will have soon, open with what came back. */
const firstTab = ({file: {status, scheduled_to_be_sent}}: View): Tab =>
  status === 'draft' && !scheduled_to_be_sent ? 'edit' : 'responses';

/** The file that was open last comes back where it was. */
const lastPlace = (id: string): Pick<Place, 'tab' | 'page_id' | 'block_id'> | undefined => {
  // The open file goes before the kept place, and neither counts unless its id is the one asked
  // for.
  const open = openFile();
  if (open?.id === id) return {...open, block_id: null};
  const kept = keptPlace();
  return kept?.id === id ? kept : undefined;
};

function announce(open: OpenFile) {
  tell('qn_app_flow_loaded', {flow_id: open.id, tab: open.tab});
  post('qn_log_event', {name: 'file_opened'});
}

export async function goToFlow(data: Json) {
  const id = idOf(data);
  // Read before showSmartFile puts the new file in place of the open one.
  const last = lastPlace(id);
  const view = await load(id);
  if (!view) return;
  // The remembered page may be missing from the fresh view; then the first one is shown.
  const page = view.pages.find(({page_id}) => page_id === last?.page_id) ?? view.pages[0];
  const tab = last?.tab ?? firstTab(view);
  const open = showSmartFile({id, view, tab, page_id: String(page?.page_id), selected: null});
  drawFile();
  announce(open);
  tell('page_loaded', pagesOf(open));
}

/** As a client sees it, and nothing else. */
export async function goToFlowPreview(data: Json) {
  const id = idOf(data);
  const view = await load(id, (data.flow as Json | undefined)?.active_mode === true);
  if (!view) return;
  const page_id = String(view.pages[0]?.page_id);
  const window = {kind: 'preview', view, page_id, width: 'mobile'} as const;
  const open = showSmartFile({id, view, tab: 'responses', page_id, selected: null, window});
  drawFile();
  announce(open);
}
