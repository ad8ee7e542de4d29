import type {Row, ToolView} from '../../protocol';
import {type Failure, get, send} from '../api';
import {post} from '../post';
import {element} from '../render/element';
import {renderSections} from '../render/sections';
import {showView} from '../showView';

/** The title that the app's bar already shows above the page. */
let titleAbove = '';

type Entries = Record<string, string>;

const LEFT = 'qnToolLeft';

/** The longest time to wait for fonts, because the app's next command has to wait, too. */
const MAX_WAIT_MS = 500;

/** The request path of the tool that is shown. */
let address = '';

/** Stores the scroll position, because a phone loads the list again after a tap has opened a file. */
const tell: typeof post = (...message) => {
  const place = JSON.stringify([address, scrollY]);
  post(...message);
  localStorage.setItem(LEFT, place);
};

async function scrollToPlace() {
  const [left, top] = JSON.parse(localStorage.getItem(LEFT) ?? '[]');
  localStorage.removeItem(LEFT);
  if (left !== address || !top) return scrollTo(0, 0);
  document.body.getBoundingClientRect(); // starts to load the fonts, which the height of the list depends on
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
    if (pressed) Object.assign(pressed, {className: 'main busy', disabled: true}); // until the page is rendered again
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

/** The form keeps text that wasn't sent yet, and the focus: without it, a phone's keyboard would close. */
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

/** `viewLoaded` responds once the tool is shown. */
export function openTool(name: string, query: Record<string, string> = {}, barTitle = '') {
  titleAbove = barTitle;
  return load(`/app/api/tool/${name}?${new URLSearchParams(query)}`);
}
