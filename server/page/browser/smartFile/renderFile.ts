/*
 * Redraws the whole screen from the state that openFile() holds. The state decides between a
 * window (preview or contract), the responses and the editor, and the chosen view gets a context
 * through which its elements send messages, run commands and report typing. Code that changes the
 * open file has to call renderFile() afterwards, because nothing here watches the state.
 */
import {applyBrandColor} from '../brand';
import {enqueueCommand} from '../commandQueue';
import {aboutVisitor} from '../render/aboutVisitor';
import {clientView, focusPlace} from '../render/clientView';
import {element} from '../render/element';
import {fitLongLines} from '../render/longLine';
import {morph} from '../render/morph';
import type {RenderContext} from '../render/RenderContext';
import {shownForm} from '../render/shownForm';
import {editView} from './editView';
import {type OpenFile, openFile, sendToApp} from './openFile';
import {responsesView} from './responsesView';
import {sendCommand} from './sendCommand';
import {type, typedIn} from './typing';

const ways: Pick<RenderContext, 'sendToApp' | 'run' | 'type' | 'typedIn'> = {
  sendToApp,
  // Commands wait their turn in the queue, whereas sendToApp posts its message at once.
  run: (eventName, eventData = {}) => void enqueueCommand(() => sendCommand(eventName, eventData)),
  type,
  typedIn,
};

/** The width of a client's desktop screen. */
const DESKTOP = 1024;

/**
 * With a window 512 pixels wide, --fit becomes 512 / 1024 = 0.5.
 */
const fitDesktop = (drawn: HTMLElement) => drawn.style.setProperty('--fit', String(innerWidth / DESKTOP));
addEventListener('resize', () => document.querySelectorAll<HTMLElement>('.desktop').forEach(fitDesktop));

/** A preview changes nothing: its button only opens the next page. */
function windowView({kind, view, page_id, width}: NonNullable<OpenFile['window']>) {
  const client = {view, mode: 'client', form: shownForm(), ...ways} as const;
  const context: RenderContext = kind === 'contract' ? {view, mode: kind, ...ways} : client;
  const goTo = (id: string) => {
    const open = openFile();
    // The page is stored in the open file first, because renderFile() reads it from there and not
    // from an argument.
    if (open?.window) open.window.page_id = id;
    renderFile();
    scrollTo(0, 0);
    focusPlace();
  };
  // On the last of three pages the index is 2 + 1 = 3, which finds no page, so the preview has no
  // button there.
  const next = kind === 'preview' && view.pages[view.pages.findIndex(page => page.page_id === page_id) + 1];
  const button = next ? {text: 'Continue', onclick: () => goTo(String(next.page_id))} : null;
  const asksWhoWrites = view.file.flow_type === 'public_flow' && page_id === view.pages[0]?.page_id;
  const head = asksWhoWrites ? aboutVisitor(String(view.file.title), {full_name: '', email: ''}) : undefined;
  const drawn = clientView({context, page_id, goTo: kind === 'preview' ? goTo : undefined, head, button});
  drawn.classList.toggle('desktop', width === 'desktop');
  drawn.classList.toggle('contracts', kind === 'contract');
  fitDesktop(drawn);
  return drawn;
}

function viewOf(open: OpenFile) {
  const {view, tab, selected, isUnfinished, window} = open;
  if (window) return windowView(window);
  // Missing entries are marked only after the app has reported a failed validation.
  const faults = isUnfinished ? view.faults : undefined;
  // Fields in view.responses replace those of the same name in the view, for this tab only.
  if (tab === 'responses') return responsesView(open, {view: {...view, ...view.responses}, mode: tab, ...ways});
  return editView(open, {view, mode: tab, selectedId: selected?.block_id, faults, ...ways});
}

/** Elements that are still the same stay in place. */
export function renderFile() {
  const open = openFile();
  if (!open) return;
  applyBrandColor(open.view.file.accent_color);
  morph(document.body, [element('div', {className: 'screen'}, viewOf(open))]);
  fitLongLines();
}
