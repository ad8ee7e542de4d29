import {debounce} from 'es-toolkit';
import type {Message, Selected, View} from '../../protocol';
import {currentMember} from '../member';
import {forgetPlace, keepPlace, type Place} from '../place';
import {post} from '../post';

export type Tab = 'edit' | 'responses';

export type PlaceInFile = Pick<Place, 'tab' | 'firstTab' | 'page_id' | 'scrolled'>;

/** The smart file that the page shows. */
export type OpenFile = {
  id: string;
  view: View;
  tab: Tab;
  /** The tab in which it was opened: when that would be another one now, the file has moved on. */
  firstTab: Tab;
  page_id: string;
  selected: Selected | null;
  /** The app shows something else in the selected block's place, and no longer knows of it. */
  isForgotten?: boolean;
  /** The contract that the member has asked to see. */
  contract_id?: string;
  /** The member wanted to send the file, and it was not ready: it says what it waits for. */
  isUnfinished?: boolean;
  /** Of a preview: where the member was in the builder of the same file. */
  below?: PlaceInFile;
  /** What a modal of the app shows over the builder. */
  window?: {
    kind: 'preview' | 'contract';
    view: View;
    page_id: string;
    width: 'mobile' | 'desktop';
    /** Where the member was in the file below a preview. */
    scrolled?: number;
  };
};

let open: OpenFile | undefined;

/** The app takes that long to move a closed builder out of sight. */
const LEAVING = 500;

export const openFile = () => open;

export function showSmartFile(file: OpenFile) {
  open = file;
  keep();
  return open;
}

/** Something else is shown; the file's place is kept. */
export function leaveSmartFile() {
  open = undefined;
}

export function closeSmartFile() {
  open = undefined;
  forgetPlace();
  setTimeout(() => {
    if (!open) document.querySelector('.screen')?.remove();
  }, LEAVING);
}

export const placeIn = ({below, tab, firstTab, page_id, window}: OpenFile): PlaceInFile =>
  below ?? {tab, firstTab, page_id, scrolled: window ? window.scrolled : scrollY};

function keep() {
  if (!open) return;
  const {user, company} = currentMember();
  const {id, selected, contract_id} = open;
  const at = {user_id: user._id, company_id: company._id, view: 'smartFile', id} as const;
  keepPlace({...placeIn(open), ...at, block_id: selected?.block_id ?? null, contract_id});
}

// Phones and Safari load the page anew after each screen that has borrowed it. Safari does not tell when scrolling ends.
document.addEventListener('scroll', debounce(keep, 100));

const SELECTING = ['block_selected', 'service_image_clicked'];
const FORGETTING = [
  'root_create_block_clicked',
  'smart_field_clicked',
  'smart_box_clicked',
  'pay_block_tbd_clicked',
  'flow_validation_status',
];

/** The page goes where its messages say: to the selected page and block. */
export function follow({eventName, eventData}: Message) {
  if (!open) return;
  const {selectedPage, block, status, isValid} = eventData as {
    selectedPage?: {page_id: string};
    block?: Selected;
    status?: string;
    isValid?: boolean;
  };
  if (selectedPage) open.page_id = selectedPage.page_id;
  if (SELECTING.includes(eventName) && block) {
    Object.assign(open, {selected: {block_id: block.block_id, type: block.type}, isForgotten: false});
  }
  if (FORGETTING.includes(eventName)) open.isForgotten = true;
  if (eventName === 'block_unselected') open.selected = null;
  if (eventName === 'flow_validation_status') open.isUnfinished = !isValid;
  if (eventName === 'finished_cancel_schedule_send' && status === 'edit')
    Object.assign(open, {tab: status, firstTab: status});
  keep();
}

/** While a smart file is open, every message tells whether it can be undone and published. */
export function tell(eventName: string, eventData: object = {}) {
  follow({eventName, eventData: {...eventData}});
  post(eventName, {...eventData, ...open?.view.state});
}

/** All pages and the one that is shown. */
export function pagesOf({view: {pages}, page_id}: OpenFile) {
  return {pages, selectedPage: pages.find(page => page.page_id === page_id) ?? pages[0]};
}
