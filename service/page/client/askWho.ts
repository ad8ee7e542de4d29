import type {ClientView, Person} from '../protocol';
import {clientView} from './draw/clientView';
import {morph} from './draw/morph';
import {whoAreYou} from './draw/whoAreYou';
import {pauseButton} from './pause';

const nothing = () => {};

/**
 * Shows the question in place of the page until the visitor has answered, or has gone back without an answer. Either way
 * the phone's way back is taken, so the page below draws itself again.
 */
export async function askWho(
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
    const drawing = {view, mode: 'client', tell: nothing, type: nothing, run: nothing} as const;
    const goBack = () => history.back();
    morph(document.body, [clientView({drawing, page_id: 'question', goBack, head, button})]);
  };

  const isBack = new Promise(resolve => addEventListener('popstate', resolve, {once: true}));
  history.pushState(history.state, '');
  pauseButton();
  draw(before);
  scrollTo(0, 0);
  document.querySelector<HTMLElement>('.visitor h1')?.focus({preventScroll: true});
  await isBack;
  scrollTo(0, top);
  return answer;
}
