import type {ClientPage, Person} from '../protocol';
import {noticeFrom} from './notice';
import {element} from './render/element';
import {actingAs, whoAreYou} from './render/whoAreYou';

type Locked = Extract<ClientPage, {needsCode: true}>;

/** Loads the page for this person. The server then emails them a code, and the page asks for it. */
export const openFor = (person?: Person) => location.assign(location.pathname + (person ? `?to=${person._id}` : ''));

function askWho(locked: Locked, chosen?: Person) {
  const button = {className: 'main', disabled: !chosen, onclick: () => openFor(chosen)};
  const question = whoAreYou(locked.clients, chosen, person => askWho(locked, person));
  noticeFrom(locked.file, question, element('button', button, 'Continue'));
}

/** `open` returns an error message if the code is wrong. */
export function openLocked(locked: Locked, open: (code: string) => Promise<string | undefined>) {
  const {file, clients, visitor} = locked;
  if (!visitor) return askWho(locked);
  const codeField = () => document.querySelector<HTMLInputElement>('.notice input');
  const ask = (value = '', fault?: string) => {
    const onsubmit = async (event: Event) => {
      event.preventDefault();
      const code = codeField()?.value.trim() ?? '';
      const refusal = await open(code);
      if (refusal) ask(code, refusal);
    };
    noticeFrom(
      file,
      element('h1', {}, 'Please enter your code'),
      element('p', {}, 'We emailed you a code.'),
      fault && element('p', {className: 'fault', role: 'alert'}, fault),
      element(
        'form',
        {onsubmit},
        element('input', {inputMode: 'numeric', autocomplete: 'one-time-code', ariaLabel: 'Code', value}),
        element('button', {className: 'main'}, 'Open'),
      ),
      element('button', {className: 'second', onclick: () => location.reload()}, 'Send a new code'),
      clients.some(({_id}) => _id !== visitor._id) && actingAs(visitor, () => openFor()),
    );
    codeField()?.select(); // so that the next code replaces the wrong one
  };
  ask();
}
