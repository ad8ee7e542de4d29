import {debounce} from 'es-toolkit';
import type {Message, Selected, View} from '../../protocol';
import {currentMember} from '../member';
import {forgetPlace, keepPlace, type Place} from '../place';
import {post} from '../post';

export type Tab = 'edit' | 'responses';

export type PlaceInFile = Pick<Place, 'tab' | 'firstTab' | 'page_id' | 'scrolled'>;

export type OpenFile = {
  id: string;
  view: View;
  tab: Tab;
  /** Depends on the file's status. After a new status, the member's last tab isn't restored. */
  firstTab: Tab;
  page_id: string;
  selected: Selected | null;
  /** The app no longer shows the selected block's sheet, so the next tap has to select the block again. */
  isForgotten?: boolean;
  contract_id?: string;
  /** The member has tried to publish the file, so its blocks show what is missing. */
  isUnfinished?: boolean;
  /** Only for a preview: the member's place in the builder of the same file. */
  below?: PlaceInFile;
  /** The preview or the contract that the app shows in a modal above the builder. */
  window?: {
    kind: 'preview' | 'contract';
    view: View;
    page_id: string;
    width: 'mobile' | 'desktop';
    /** The scroll position of the file below the preview. */
    scrolled?: number;
  };
};

let open: OpenFile | undefined;

/** The time that the app needs to move a closed builder off the screen. */
const LEAVING = 500;

export const openFile = () => open;

export function showSmartFile(file: OpenFile) {
  open = file;
  keep();
  return open;
}

/** The member's place in the file stays stored. */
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

// Phones and Safari reload the page after another screen has used it, so its scroll position is always stored. Safari
// has no event for the end of scrolling.
document.addEventListener('scroll', debounce(keep, 100));

const SELECTING = ['block_selected', 'service_image_clicked'];
const FORGETTING = [
  'root_create_block_clicked',
  'smart_field_clicked',
  'smart_box_clicked',
  'pay_block_tbd_clicked',
  'flow_validation_status',
];

/** Updates the selected page and block from a message that goes to the app. */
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

/** For a smart file, the message also says whether changes can be undone or published. */
export function sendToApp(eventName: string, eventData: object = {}) {
  follow({eventName, eventData: {...eventData}});
  post(eventName, {...eventData, ...open?.view.state});
}

export function pagesOf({view: {pages}, page_id}: OpenFile) {
  return {pages, selectedPage: pages.find(page => page.page_id === page_id) ?? pages[0]};
}
