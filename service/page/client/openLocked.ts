import type {ClientPage, Person} from '../protocol';
import {element} from './draw/element';
import {morph} from './draw/morph';
import {actingAs, whoAreYou} from './draw/whoAreYou';
import {notice} from './notice';

type Locked = Extract<ClientPage, {needsCode: true}>;

/** Whoever is named gets a code, and the page asks for it. */
export const openFor = (person?: Person) => location.assign(location.pathname + (person ? `?to=${person._id}` : ''));

function askWho(people: Person[], chosen?: Person) {
  const button = {className: 'main', disabled: !chosen, onclick: () => openFor(chosen)};
  const question = whoAreYou(people, chosen, person => askWho(people, person));
  morph(document.body, [element('main', {className: 'notice'}, question, element('button', button, 'Continue'))]);
}

/** A file that is not for everybody opens with the code that its client was sent. `open` tells what was wrong with one. */
export function openLocked({clients, visitor}: Locked, open: (code: string) => Promise<string | undefined>) {
  if (!visitor) return askWho(clients);
  const ask = (message: string) => {
    const input = element('input', {inputMode: 'numeric', autocomplete: 'one-time-code', ariaLabel: 'Code'});
    const onsubmit = async (event: Event) => {
      event.preventDefault();
      const fault = await open(input.value.trim());
      if (fault) ask(fault);
    };
    notice(
      element('h1', {}, 'Please enter your code'),
      element('p', {}, message),
      element('form', {onsubmit}, input, element('button', {className: 'main'}, 'Open')),
      clients.some(({_id}) => _id !== visitor._id) && actingAs(visitor, () => openFor()),
    );
    input.focus();
  };
  ask('We have sent you a code by e-mail.');
}
