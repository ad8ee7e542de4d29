/*
 * Draws the whole screen from the open file and morphs the body into it. An open window goes
 * before the tabs; otherwise the tab decides between the responses and the edit view. All of them
 * get the same ways to reach the app and the service, and a change of page alters the open file
 * first and then draws again.
 */
import {wear} from '../brand';
import {inLine} from '../commandLine';
import {aboutVisitor} from '../draw/aboutVisitor';
import {clientView, focusPlace} from '../draw/clientView';
import type {Drawing} from '../draw/Drawing';
import {element} from '../draw/element';
import {fitLongLines} from '../draw/longLine';
import {morph} from '../draw/morph';
import {shownForm} from '../draw/shownForm';
import {editView} from './editView';
import {type OpenFile, openFile, tell} from './openFile';
import {responsesView} from './responsesView';
import {sendCommand} from './sendCommand';
import {type, typedIn} from './typing';

/** How a drawing reaches the app and the service. */
const ways: Pick<Drawing, 'tell' | 'run' | 'type' | 'typedIn'> = {
  tell,
  // Commands go through inLine, and nobody here waits for their result.
  run: (eventName, eventData = {}) => void inLine(() => sendCommand(eventName, eventData)),
  type,
  typedIn,
};

/** What a client's screen at a desk is wide. */
const DESKTOP = 1024;

/** Looking on changes nothing: the button only leads through the pages. */
function windowView({kind, view, page_id, width}: NonNullable<OpenFile['window']>) {
  const client = {view, mode: 'client', form: shownForm(), ...ways} as const;
  const drawing: Drawing = kind === 'contract' ? {view, mode: kind, ...ways} : client;
  const goTo = (id: string) => {
    // Read again at the tap, since the open file may have changed or closed since this was drawn.
    const open = openFile();
    if (open?.window) open.window.page_id = id;
    // The new page has to be in the document before scrolling and focus can apply to it.
    drawFile();
    scrollTo(0, 0);
    focusPlace();
  };
  // On the last of three pages the index is 2 + 1 = 3, where there is no page and so no button.
  const next = kind === 'preview' && view.pages[view.pages.findIndex(page => page.page_id === page_id) + 1];
  const button = next ? {text: 'Continue', onclick: () => goTo(String(next.page_id))} : null;
  // In a public flow the first page also shows the fields for the visitor's name and email, empty
  // here.
  const asksWhoWrites = view.file.flow_type === 'public_flow' && page_id === view.pages[0]?.page_id;
  const head = asksWhoWrites ? aboutVisitor(String(view.file.title), {full_name: '', email: ''}) : undefined;
  const drawn = clientView({drawing, page_id, goTo: kind === 'preview' ? goTo : undefined, head, button});
  drawn.classList.toggle('desktop', width === 'desktop');
  drawn.classList.toggle('contracts', kind === 'contract');
  // A window 512 wide gives 0.5, the scale at which a desktop page fits into it.
  drawn.style.setProperty('--fit', String(innerWidth / DESKTOP));
  return drawn;
}

function viewOf(open: OpenFile) {
  const {view, tab, selected, isUnfinished, window} = open;
  if (window) return windowView(window);
  // Faults are passed on only while the file is marked unfinished.
  const faults = isUnfinished ? view.faults : undefined;
  // What the responses hold replaces fields of the same name in the view.
  if (tab === 'responses') return responsesView(open, {view: {...view, ...view.responses}, mode: tab, ...ways});
  return editView(open, {view, mode: tab, selectedId: selected?.block_id, faults, ...ways});
}

/** Draws the open file anew, and leaves alone what is the same. */
export function drawFile() {
  const open = openFile();
  // With no file open, the body stays as it is.
  if (!open) return;
  wear(open.view.file.accent_color);
  morph(document.body, [element('div', {className: 'screen'}, viewOf(open))]);
  // Comes after the morph, when the lines are in the document and can be measured.
  fitLongLines();
}
