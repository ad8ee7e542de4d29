import type {Row, ToolView} from '../../protocol';
import {type Failure, get, send} from '../api';
import {post} from '../post';
import {element} from '../render/element';
import {renderSections} from '../render/sections';
import {showView} from '../showView';

/** What the app's bar above the page says already. */
let titleAbove = '';

type Entries = Record<string, string>;

const LEFT = 'qnToolLeft';

/** The app's next command waits meanwhile. */
const MAX_WAIT_MS = 500;

/** What the page shows. */
let address = '';

/** A file that opens now takes the page over, and on a phone the list comes back in a fresh one. */
const tell: typeof post = (...message) => {
  const place = JSON.stringify([address, scrollY]);
  post(...message);
  localStorage.setItem(LEFT, place);
};

/** Whoever comes back from a file finds the list where they left it. */
async function scrollToPlace() {
  const [left, top] = JSON.parse(localStorage.getItem(LEFT) ?? '[]');
  localStorage.removeItem(LEFT);
  if (left !== address || !top) return scrollTo(0, 0);
  document.body.getBoundingClientRect(); // begins to load the fonts, with which the list gets its height
  await Promise.race([document.fonts.ready, new Promise(goOn => setTimeout(goOn, MAX_WAIT_MS))]);
  scrollTo(0, top);
}

async function follow({path, entries}: NonNullable<Row['send']>, view: ToolView) {
  if (!entries) return load(path);
  try {
    drawAgain(await send<ToolView>(path, entries));
  } catch (error) {
    if (view.form) drawAgain(view, {fault: (error as Failure).message});
    else drawFailure(error);
  }
}

async function load(path: string) {
  try {
    draw(await get<ToolView>(path));
    address = path;
    await scrollToPlace();
  } catch (error) {
    drawFailure(error, () => load(path));
  }
}

const drawFailure = (error: unknown, tryAgain?: () => void) =>
  showView(
    'tool',
    element('h1', {}, 'Something went wrong'),
    element('p', {className: 'nothing'}, (error as Failure).message),
    tryAgain && element('button', {className: 'main', onclick: tryAgain}, 'Try again'),
  );

function draw(view: ToolView, fault?: string) {
  const {title, sections, nothing, button, form, pictures = []} = view;
  const save = async (event: Event) => {
    event.preventDefault();
    const sent = typedWords();
    const pressed = (event.target as HTMLFormElement).querySelector('button');
    if (pressed) Object.assign(pressed, {className: 'main busy', disabled: true}); // until the page is drawn again
    try {
      drawAgain(await send<ToolView>(form?.path ?? '', sent), {sent});
    } catch (error) {
      drawAgain(view, {fault: (error as Failure).message});
    }
  };
  showView(
    'tool',
    title !== titleAbove && element('h1', {}, title),
    ...renderSections(sections, tell, request => follow(request, view)),
    ...pictures.map(src => element('img', {className: 'work', src, alt: ''})),
    sections.length === 0 && element('p', {className: 'nothing'}, nothing),
    form &&
      element(
        'form',
        {className: 'card', onsubmit: save},
        ...form.fields.map(({name, label, value}) =>
          element('label', {className: 'field'}, label, element('input', {name, value, required: true})),
        ),
        fault && element('p', {className: 'fault', role: 'alert'}, fault),
        element('button', {className: 'main'}, form.text),
      ),
    button &&
      element('button', {className: 'main', onclick: () => post(button.eventName, button.eventData)}, button.text),
  );
}

const typedWords = () =>
  Object.fromEntries(new FormData(document.querySelector<HTMLFormElement>('.tool form') ?? undefined)) as Entries;

/**
 * Draws what follows on an act. The form keeps the words that were not sent, and the focus, with which a phone's keyboard
 * would close.
 */
function drawAgain(view: ToolView, {sent = {}, fault}: {sent?: Entries; fault?: string} = {}) {
  const typed = typedWords();
  draw(view, fault);
  for (const {name, value} of view.form?.fields ?? []) {
    const input = document.querySelector<HTMLInputElement>(`.tool [name="${name}"]`);
    const words = typed[name] ?? value;
    const isTaken = name in sent && words.startsWith(sent[name]);
    if (input) input.value = isTaken ? value + words.slice(sent[name].length) : words;
  }
}

/** Shows a tool of the member's business; `viewLoaded` answers once it stands. */
export function openTool(name: string, query: Record<string, string> = {}, barTitle = '') {
  titleAbove = barTitle;
  return load(`/app/api/tool/${name}?${new URLSearchParams(query)}`);
}
