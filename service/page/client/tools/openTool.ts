/*
 * Loads a tool's view from the service and draws its title, sections, pictures, form and button.
 * Rows and forms lead back to the same drawing: a row loads or sends, a form sends its fields, and
 * the view that comes back replaces the one shown. The title in titleAbove is shared by all these
 * drawings until another tool is opened.
 */
import type {Row, ToolView} from '../../protocol';
import {type Failure, get, send} from '../api';
import {element} from '../draw/element';
import {drawSections} from '../draw/sections';
import {post} from '../post';
import {showView} from '../showView';

/** What the app's bar above the page says already. */
let titleAbove = '';

/**
 * A row without entries is a plain load and can be tried again; one with entries is a send, and
 * its failure offers no second try.
 */
async function follow({path, entries}: NonNullable<Row['send']>) {
  if (!entries) return load(path);
  try {
    draw(await send<ToolView>(path, entries));
  } catch (error) {
    drawFailure(error);
  }
}

async function load(path: string) {
  try {
    draw(await get<ToolView>(path));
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

/**
 * A form that fails is drawn again from the same view, with the failure's message as the fault
 * above its button.
 */
function draw(view: ToolView, fault?: string) {
  const {title, sections, nothing, button, form, pictures = []} = view;
  const save = async (event: Event) => {
    // Without this the browser would submit the form itself and leave the page.
    event.preventDefault();
    const entries = Object.fromEntries(new FormData(event.target as HTMLFormElement));
    try {
      draw(await send<ToolView>(form?.path ?? '', entries));
    } catch (error) {
      draw(view, (error as Failure).message);
    }
  };
  showView(
    'tool',
    title !== titleAbove && element('h1', {}, title),
    ...drawSections(sections, post, follow),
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

/** Shows a tool of the member's business; `viewLoaded` answers once it stands. */
export function openTool(name: string, query: Record<string, string> = {}, barTitle = '') {
  // Set before loading, as draw compares each title with it and leaves out the heading when both
  // are the same.
  titleAbove = barTitle;
  return load(`/app/api/tool/${name}?${new URLSearchParams(query)}`);
}
