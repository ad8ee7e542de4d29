import type {ToolView} from '../../protocol';
import {type Failure, get, send} from '../api';
import {element} from '../draw/element';
import {drawSections} from '../draw/sections';
import {post} from '../post';
import {showView} from '../showView';

function draw({title, sections, nothing, button, form}: ToolView, fault?: string) {
  const save = async (event: Event) => {
    event.preventDefault();
    const entries = Object.fromEntries(new FormData(event.target as HTMLFormElement));
    try {
      draw(await send<ToolView>(form?.path ?? '', entries));
    } catch (error) {
      draw({title, sections, nothing, button, form}, (error as Failure).message);
    }
  };
  showView(
    'tool',
    element('h1', {}, title),
    ...drawSections(sections, post),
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
export async function openTool(name: string, query: Record<string, string> = {}) {
  try {
    draw(await get<ToolView>(`/app/api/tool/${name}?${new URLSearchParams(query)}`));
  } catch (error) {
    draw({title: 'Something went wrong', sections: [], nothing: (error as Failure).message});
  }
}
