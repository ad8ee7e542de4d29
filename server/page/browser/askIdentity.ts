import type {ClientView, Person} from '../protocol';
import {pauseButton} from './pause';
import {clientView} from './render/clientView';
import {morph} from './render/morph';
import {whoAreYou} from './render/whoAreYou';

const nothing = () => {};

/**
 * Shows "Select your name" instead of the page until the visitor has answered or gone back. Both end with a step back
 * in the browser's history, and its "popstate" event renders the page again.
 */
export async function askIdentity(
  view: ClientView,
  people: Person[],
  text: string,
  before?: Person,
): Promise<Person | undefined> {
  const top = scrollY;
  let answer: Person | undefined;
  const draw = (chosen?: Person) => {
    const head = whoAreYou(people, chosen, draw);
    const goOn = () => {
      answer = chosen;
      pauseButton();
      history.back();
    };
    const button = {text, isOff: !chosen, onclick: goOn};
    const context = {view, mode: 'client', sendToApp: nothing, type: nothing, run: nothing} as const;
    const goBack = () => history.back();
    morph(document.body, [clientView({context, page_id: 'question', goBack, head, button})]);
  };

  const isBack = new Promise(resolve => addEventListener('popstate', resolve, {once: true}));
  // Otherwise the browser would scroll back after `popstate`, away from the signature.
  history.scrollRestoration = 'manual';
  history.pushState(history.state, '');
  pauseButton();
  draw(before);
  scrollTo(0, 0);
  document.querySelector<HTMLElement>('.visitor h1')?.focus({preventScroll: true});
  await isBack;
  scrollTo(0, top);
  return answer;
}
