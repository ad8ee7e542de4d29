import type {Json} from '../../../http/Input';
import type {View} from '../../protocol';
import {type Failure, get, nameCompany} from '../api';
import {keptPlace, type Place} from '../place';
import {post} from '../post';
import {
  type OpenFile,
  openFile,
  type PlaceInFile,
  pagesOf,
  placeIn,
  sendToApp,
  showSmartFile,
  type Tab,
} from './openFile';
import {renderFile} from './renderFile';
import {sendUnsavedText} from './typing';

const idOf = ({flow}: Json) => String((flow as Json | undefined)?._id);

export const getView = (id: string, isPublished = false, isPreview = false) =>
  get<View>(`/app/api/flow/${encodeURIComponent(id)}?active=${isPublished}&preview=${isPreview}`);

/** A failure is reported to the app. */
export async function loadView(...asked: Parameters<typeof getView>) {
  try {
    return await getView(...asked);
  } catch (error) {
    const {message, type} = error as Failure;
    post('server_error', {type: 'flow_loaded_error', message, reason: type});
    return undefined;
  }
}

/** Files that clients have, or will get soon, open with the clients' responses. */
const firstTabOf = ({file: {status, scheduled_to_be_sent}}: View): Tab =>
  status === 'draft' && !scheduled_to_be_sent ? 'edit' : 'responses';

type LastPlace = PlaceInFile & Pick<Place, 'block_id' | 'contract_id'>;

/** The member's last place in this file, if no other file was opened since. */
const lastPlace = (id: string): LastPlace | undefined => {
  const open = openFile();
  if (open?.id === id) return {...placeIn(open), block_id: null};
  const kept = keptPlace();
  return kept?.id === id ? {...kept, block_id: null} : undefined;
};

function announce(open: OpenFile) {
  sendToApp('qn_app_flow_loaded', {flow_id: open.id, tab: open.tab});
  post('qn_log_event', {name: 'file_opened'});
}

async function open(id: string, last: LastPlace | undefined) {
  const view = await loadView(id);
  if (!view) return undefined;
  const page = view.pages.find(({page_id}) => page_id === last?.page_id) ?? view.pages[0];
  const firstTab = firstTabOf(view);
  const tab = last?.firstTab === firstTab ? last.tab : firstTab;
  const report = view.reports[last?.block_id ?? ''];
  const isOpen = openFile()?.id === id;
  const selected = report ? {block_id: String(report.block_id), type: String(report.type)} : null;
  const place = {tab, firstTab, page_id: String(page?.page_id), selected, contract_id: last?.contract_id};
  const opened = showSmartFile({id, view, ...place});
  renderFile();
  const isThere = last?.tab === tab && last.page_id === place.page_id;
  if (isThere || !isOpen) scrollTo(0, (isThere && last.scrolled) || 0);
  announce(opened);
  sendToApp('page_loaded', pagesOf(opened));
  return opened;
}

export async function goToFlow(data: Json) {
  const id = idOf(data);
  const opened = await open(id, lastPlace(id));
  if (opened?.tab === 'edit') void sendUnsavedText();
}

/**
 * Opens the last file again after a reload. The last message makes the app show the builder again, if a modal was above
 * it, and the builder then opens the edit tab. Unsaved text is sent only then: until the builder is shown, the member
 * would see no error about it.
 */
export async function reopen(place: Place) {
  nameCompany(place.company_id);
  const opened = await open(place.id, place);
  if (opened?.tab === 'edit') sendToApp('navigate_to_edit');
}

export async function goToFlowPreview(data: Json) {
  const id = idOf(data);
  const view = await loadView(id, (data.flow as Json | undefined)?.active_mode === true, true);
  if (!view) return;
  const page_id = String(view.pages[0]?.page_id);
  const window = {kind: 'preview', view, page_id, width: 'mobile'} as const;
  const place = {tab: 'responses', firstTab: 'responses', page_id, selected: null} as const;
  const below = lastPlace(id);
  const open = showSmartFile({id, view, ...place, below, window});
  renderFile();
  scrollTo(0, 0);
  announce(open);
}
