/*
 * Runs a file in the browser of the client who got it. The data embedded in the page either holds
 * the view, asks for a code or carries a message, and the last lines choose between these. From
 * then on the variables below are the whole state: what is entered, answered or gone wrong changes
 * them, and `draw` builds the page from them anew. A tap on the one button goes through `press`,
 * which sends the act of the step, takes the new view from `ask` and then moves on or stays. Pages
 * live in the browser's history, so going back and reloading lead to the right one.
 */
import type {ClientPage, ClientView} from '../protocol';
import {type Failure, send} from './api';
import {wear} from './brand';
import {clientView} from './draw/clientView';
import type {Drawing, Form} from './draw/Drawing';
import {element} from './draw/element';
import {morph} from './draw/morph';
import {keepEntries, keptEntries} from './keptEntries';
import {nextStep, type Step} from './nextStep';

const acts = `${location.pathname}/acts`;
const to = new URLSearchParams(location.search).get('to') ?? undefined;

let view: ClientView | undefined;
let page_id = '';
let code: string | undefined;
const entries: Form['entries'] = keptEntries();
let isBusy = false;
let fault: string | undefined;
/** Right after a payment nothing else can be paid: who taps twice does not pay twice. */
let hasPaid = false;

const nothing = () => {};

/**
 * Fault and thanks belong to the page that is left, so both are cleared before the new one is
 * drawn.
 */
function show(page: string) {
  page_id = page;
  fault = undefined;
  hasPaid = false;
  draw();
  scrollTo(0, 0);
}

/** The phone's own way back leads to the page before. */
function goTo(page: string) {
  // The entry has to be pushed before the page changes, as `onpopstate` and `begin` read the page
  // from it.
  history.pushState({page}, '');
  show(page);
}

// The entry that the visit began with has no state of ours, so going back to it shows the first
// page.
window.onpopstate = ({state}) => show(String(state?.page ?? view?.pages[0]?.page_id));

/**
 * Resolves to whether the act went through and never rejects, so callers only look at the result.
 * The button is off while the answer is awaited, and a failure leaves the old view in place with
 * its message in `fault`.
 */
async function ask(act: object) {
  isBusy = true;
  fault = undefined;
  draw();
  try {
    const answer = await send<ClientPage>(acts, {to, code, ...act});
    if ('view' in answer) view = answer.view;
    return true;
  } catch (error) {
    fault = (error as Failure).message;
    return false;
  } finally {
    isBusy = false;
    draw();
  }
}

function enter(key: string, value: unknown) {
  entries[key] = value;
  keepEntries(entries);
  fault = undefined;
  draw();
}

/** What was typed while the answer was on its way stays. */
function forgetSent(sent: Form['entries']) {
  // Compares with what was sent: if "80" went out and "90" has been typed since, "90" stays and is
  // there for the next act.
  for (const [key, value] of Object.entries(sent)) if (entries[key] === value) delete entries[key];
  keepEntries(entries);
}

async function press({act, text, sends = []}: Step) {
  // Copied before the wait, since `entries` can change while the act is on its way.
  const sent = Object.fromEntries(sends.map(key => [key, entries[key]]));
  if (act && !(await ask(act))) return;
  if (!view) return;
  forgetSent(sent);
  hasPaid = text.startsWith('Pay');
  const next = view.pages[view.pages.findIndex(page => page.page_id === page_id) + 1];
  // Looks at the same page again with the new view and without the sent entries. If another act is
  // ready there, the client stays to send that too; a step without an act goes straight on.
  const left = act && nextStep(page_id, view, formOf(view));
  const isMoreToSend = left?.act && !left.isOff;
  if (next && !hasPaid && !isMoreToSend) goTo(String(next.page_id));
  else draw();
}

const formOf = ({visitor, freeTimes}: ClientView): Form => ({entries, enter, visitorId: visitor._id, freeTimes});

function draw() {
  if (!view) return;
  const {pages} = view;
  const form = formOf(view);
  const drawing: Drawing = {view, mode: 'client', form, tell: nothing, type: nothing, run: nothing};
  const isLast = pages.at(-1)?.page_id === page_id;
  const after: Step | undefined = isLast ? undefined : {text: 'Continue'};
  // After a payment the step is a plain "Continue", or no button at all on the last page. Its text
  // does not start with "Pay", so pressing it clears `hasPaid` and turns the page.
  const step = hasPaid ? after : nextStep(page_id, view, form);
  const button = step && {text: step.text, isOff: step.isOff, isBusy, onclick: () => void press(step)};
  const news = hasPaid ? 'Thank you! Your payment is on its way.' : undefined;
  morph(document.body, [clientView({drawing, page_id, goTo, button: button ?? null, fault, news})]);
}

function begin(opened: ClientView) {
  view = opened;
  wear(opened.file.accent_color);
  // After a reload the page before it is shown again.
  const at = opened.pages.find(page => page.page_id === history.state?.page) ?? opened.pages[0];
  show(String(at?.page_id));
}

const notice = (...children: Parameters<typeof element>[2][]) =>
  document.body.replaceChildren(element('main', {className: 'notice'}, ...children));

/** A file that is not for everybody opens with the code that its client was sent. */
function askForCode(message = 'We have sent you a code by e-mail.') {
  const input = element('input', {inputMode: 'numeric', autocomplete: 'one-time-code', ariaLabel: 'Code'});
  const open = async () => {
    code = input.value.trim();
    // No view is there yet, so `draw` does nothing meanwhile and the form stays. After a wrong
    // code it is built again, empty, with the fault as its message.
    const isRight = await ask({act: 'view'});
    if (isRight && view) begin(view);
    else askForCode(fault);
  };
  const form = element(
    'form',
    {
      onsubmit: (event: Event) => {
        event.preventDefault();
        void open();
      },
    },
    input,
    element('button', {className: 'main'}, 'Open'),
  );
  notice(element('h1', {}, 'Please enter your code'), element('p', {}, message), form);
  input.focus();
}

/**
 * Has to stay below everything else: `begin` and `notice` need constants such as `formOf`, which
 * cannot be read before their own lines have run.
 */
const given: ClientPage = JSON.parse(document.querySelector('#data')?.textContent ?? '{}');
if ('view' in given) begin(given.view);
else if ('needsCode' in given) askForCode();
else notice(element('h1', {}, 'Nothing to see here'), element('p', {}, given.message));
