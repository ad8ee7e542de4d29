import {omit, uniqBy} from 'es-toolkit';
import type {ClientPage, ClientView} from '../protocol';
import {type Failure, send} from './api';
import {askIdentity} from './askIdentity';
import {applyBrandColor} from './brand';
import {keepEntries, keptEntries} from './keptEntries';
import {type Known, learn, readAs, standingAt, textsIn, wordsOf} from './known';
import {firstPage, missingSignersOn, nextStep, type Step, stepsOn} from './nextStep';
import {notice} from './notice';
import {openFor, openLocked} from './openLocked';
import {pauseButton} from './pause';
import {clientView, focusMissing, focusPlace} from './render/clientView';
import {element} from './render/element';
import {morph} from './render/morph';
import type {Form, RenderContext} from './render/RenderContext';
import {shownForm} from './render/shownForm';
import {actingAs} from './render/whoAreYou';
import {scrollToMethods} from './scrollToMethods';
import {removeAnswer, restoreAnswers, storeAnswer} from './storedAnswers';
import {storedVisitor, storeVisitor} from './storedVisitor';

const CONFLICT = 409;

const acts = `${location.pathname}/acts`;

let view: ClientView | undefined;
let page_id = '';
/** The person that the link is for. */
let named: ClientView['visitor'] = null;
/**
 * The person whose name was selected in an earlier tab. The one who was selected in this tab is in `entries`. Couples
 * share devices, so this is only a guess until the client has confirmed it.
 */
const rememberedVisitor = storedVisitor();
/** Proves to the server who has entered a code, if the file requires one. */
let pass: string | undefined;
const entries: Form['entries'] = {known: {}, ...keptEntries()};
const known = entries.known as Known;
let isBusy = false;
let fault: string | undefined;
/** The message after a successful request. */
let done: string | undefined;

const thanks: Record<string, string> = {sign: 'Signed. Thank you!', book: 'Booked. Thank you!'};

const nothing = () => {};

function show(page: string) {
  page_id = page;
  fault = undefined;
  done = undefined;
  draw();
  // `askIdentity` sets `scrollRestoration` to "manual". With "auto", a reload keeps the client's place in a long
  // contract.
  setTimeout(() => {
    history.scrollRestoration = 'auto';
  });
}

function turnTo(page: string) {
  pauseButton();
  show(page);
  scrollTo(0, 0);
  focusPlace();
}

/** Adds an entry to the browser's history, so that the phone's back button returns to the page before. */
function goTo(page: string) {
  history.pushState({page}, '');
  turnTo(page);
}

/** The id of this page, or of the first page if the file no longer has it. */
const pageIn = ({pages}: ClientView, id: unknown) =>
  String((pages.find(page => page.page_id === id) ?? pages[0])?.page_id);

window.onpopstate = ({state}) => {
  if (view) turnTo(pageIn(view, state?.page));
};

const peopleOf = ({clients}: ClientView) => uniqBy([...clients, ...(named ? [named] : [])], ({_id}) => _id);

const personWith = (shown: ClientView, id: unknown) => peopleOf(shown).find(({_id}) => _id === id);

/** The person whose name was selected in this tab, or else the one that the link is for. */
const confirmedVisitor = (shown: ClientView) => personWith(shown, entries.visitor) ?? shown.visitor ?? undefined;

const visitorOf = (shown: ClientView) =>
  confirmedVisitor(shown) ?? (named ? undefined : personWith(shown, rememberedVisitor));

/** Removes typed signatures. Otherwise, the name that one person has typed could become the signature of another. */
function forgetSignatures({blocks}: ClientView) {
  for (const {type, block_id} of blocks) if (type === 'signature_block') delete entries[block_id];
}

async function changeVisitor(shown: ClientView, text = 'Continue') {
  if (pass) return openFor();
  const visitor = await askIdentity(shown, peopleOf(shown), text, visitorOf(shown));
  if (!visitor) return;
  if (!named) {
    storeVisitor(visitor._id);
    if (visitor._id !== visitorOf(shown)?._id) forgetSignatures(shown);
  }
  enter('visitor', visitor._id);
}

async function tell(act: object) {
  const response = await send<ClientPage>(acts, {to: view && visitorOf(view)?._id, pass, ...act});
  if (!('view' in response)) return;
  view = response.view;
  page_id = pageIn(view, page_id);
}

async function ask(act: object) {
  isBusy = true;
  fault = undefined;
  done = undefined;
  draw();
  try {
    await tell(act);
    return true;
  } catch (error) {
    const {message, status} = error as Failure;
    fault = message;
    // The file has changed since the page loaded it: a response got lost, or another person was faster.
    if (status === CONFLICT) await tell({act: 'view'}).catch(() => {});
    return false;
  } finally {
    isBusy = false;
    pauseButton();
    draw();
  }
}

/**
 * Answers to questions and texts in a contract's fields are kept when the tab is closed. All other entries are only kept
 * as long as it is open.
 */
function keep(changed: string[]) {
  keepEntries(entries);
  const isAnswer = (key: string) => view && key in textsIn(view) && key in entries;
  for (const key of changed.filter(isAnswer)) storeAnswer(key, entries[key], known[key], entries[readAs(key)]);
}

function enter(key: string, value: unknown) {
  if (view && !(key in entries)) known[key] = [standingAt(view, key)];
  entries[key] = value;
  if (view) entries[readAs(key)] = wordsOf(view, key);
  keep([key]);
  fault = undefined;
  done = undefined;
  draw();
}

/** Text that was typed while the request was on its way stays. */
function forgetSent(sent: Form['entries']) {
  for (const [key, value] of Object.entries(sent)) {
    removeAnswer(key, value);
    if (entries[key] !== value) continue;
    delete entries[key];
    delete known[key];
  }
  keepEntries(entries);
}

/** After the server has refused a request, entries stay only if the file still asks for them. */
function forgetSettled(shown: ClientView, {asksFor}: Step, sent: Form['entries']) {
  const form = formOf(shown);
  if (form.isShownOnly) return;
  const left = shown.pages.flatMap(page => stepsOn(String(page.page_id), shown, form));
  const same = left.find(step => asksFor && step.asksFor === asksFor);
  forgetSent(omit(sent, same?.sends ?? []));
}

/**
 * The error message can quote another person's answer, or the new text of a question. Then the client has read it and
 * may replace it with the next request. Only this tab remembers that: an answer that comes back in another tab has to
 * be checked again.
 */
function learnFromFault(shown: ClientView, sends: string[]) {
  const isTold = (words: unknown) => fault?.includes(`“${String(words).trim()}”`);
  for (const key of sends) {
    const [answer, question] = [shown.answers[key], wordsOf(shown, key)];
    if (isTold(answer)) learn(known, key, answer);
    if (isTold(question)) entries[readAs(key)] = question;
  }
  keepEntries(entries);
}

function scrollToSignature() {
  const signature = document.querySelector('input.signature');
  if (signature) return signature.scrollIntoView({block: 'center'});
  fault = 'There’s nothing for you to sign here.';
  draw();
}

/** Whether the visitor hasn't confirmed their name yet, and one of the clients can still sign on this page. */
const mayBeSigner = (shown: ClientView) =>
  !confirmedVisitor(shown) &&
  !formOf(shown).isShownOnly &&
  missingSignersOn(page_id, shown).some(id => personWith(shown, id));

/**
 * If several people use the link, visitors select their name before a request is sent, and before they leave a page that
 * they may be able to sign. The button then does what it says, with two exceptions. If it has a different task for the
 * selected person, nothing is sent. If the selected person can sign, "Continue" only scrolls to their signature field, and
 * so does "Sign contract" as long as the field is empty.
 */
async function pressAsSomebody(shown: ClientView, {text, act, sends, missing}: Step) {
  const isComplete = sends && !missing;
  await changeVisitor(shown, isComplete ? text : undefined);
  const visitor = personWith(shown, entries.visitor);
  if (!visitor) return;
  const step = nextStep(page_id, shown, formOf(shown));
  const canSign = missingSignersOn(page_id, shown).includes(visitor._id);
  const shouldPress = act?.act === 'sign' ? isComplete : act || missing || !canSign;
  if (shouldPress && step && step.act?.act === act?.act) await press(step);
  else if (canSign || act?.act === 'sign') scrollToSignature();
}

/** Services that are chosen on the last page may have to be paid on an earlier one. */
const payPageFor = (shown: ClientView, {act}: NonNullable<Step['act']>) =>
  act === 'choose'
    ? shown.pages.find(page => stepsOn(String(page.page_id), shown, formOf(shown)).some(({asksFor}) => asksFor))
    : undefined;

async function press(step: Step) {
  const {act, missing, sends = [], stays} = step;
  if (act?.act === 'pay' && scrollToMethods()) {
    pauseButton(); // otherwise a double tap would pay
    return draw();
  }
  if (view && (mayBeSigner(view) || (act && !missing && !confirmedVisitor(view)))) return pressAsSomebody(view, step);
  if (missing) {
    fault = missing.text;
    done = undefined;
    draw();
    return focusMissing(missing.place);
  }
  const sent = Object.fromEntries(sends.map(key => [key, entries[key]]));
  for (const key of sends) learn(known, key, entries[key]);
  keep(sends); // in case the page is closed before the response arrives
  const before = view;
  const isDone = !act || (await ask(act));
  if (!view) return;
  if (isDone) forgetSent(sent);
  else if (view !== before) {
    // The server refused the request, and the file was loaded again.
    learnFromFault(view, sends);
    forgetSettled(view, step, sent);
  }
  const next = view.pages[view.pages.findIndex(page => page.page_id === page_id) + 1] ?? (act && payPageFor(view, act));
  const left = act && nextStep(page_id, view, formOf(view));
  const isMoreToSend = left?.act && !left.canWait;
  const isOver = isDone && next && !stays && !isMoreToSend;
  if (isOver) goTo(String(next.page_id));
  // "Sent" doesn't appear while there is still a button: clients would leave before they have sent everything.
  if (isDone && act && !stays) done = thanks[act.act] ?? (isOver || left ? undefined : 'Sent. Thank you!');
  // The server has stored nothing: the client has deleted an answer that never reached it.
  if (isDone && act?.act === 'answer' && left?.missing && !left.act) fault = left.missing.text;
  draw();
  if (stays) document.querySelector('.receipt')?.scrollIntoView({block: 'center'});
}

const formOf = (shown: ClientView): Form =>
  shown.clients.length && !shown.expired
    ? {entries, known, enter, visitorId: visitorOf(shown)?._id, freeTimes: shown.freeTimes}
    : {...shownForm(shown.freeTimes), entries};

/** The form of the visitor or, until they have confirmed their name, those of all clients. */
function possibleForms(shown: ClientView): Form[] {
  const visitor = confirmedVisitor(shown);
  return (visitor ? [visitor] : shown.clients).map(({_id}) => ({...formOf(shown), visitorId: _id}));
}

function draw() {
  if (!view) return;
  const form = formOf(view);
  const context: RenderContext = {view, mode: 'client', form, sendToApp: nothing, type: nothing, run: nothing};
  const step = nextStep(page_id, view, form) ?? (mayBeSigner(view) ? {text: 'Continue'} : undefined);
  const button = step && {text: step.text, isBusy, onclick: () => void press(step)};
  const visitor = form.isShownOnly ? undefined : visitorOf(view);
  const isClient = view.clients.some(({_id}) => _id === visitor?._id);
  const isNamed =
    entries.visitor || !named || !isClient || (view.clients.length > 1 && stepsOn(page_id, view, form).length);
  const acting = isNamed && visitor ? actingAs(visitor, () => view && void changeVisitor(view), isBusy) : undefined;
  morph(document.body, [clientView({context, page_id, goTo, acting, button: button ?? null, fault, done})]);
}

function begin(opened: ClientView) {
  view = opened;
  named = opened.visitor;
  applyBrandColor(opened.file.accent_color);
  // Puts the page to start with into the browser's history. A reload and the back button then return to it.
  if (!history.state?.page) history.replaceState({page: firstPage(opened, possibleForms(opened))?.page_id}, '');
  // This must come after `firstPage`. Otherwise a restored answer counts as an open task, and the file doesn't open on
  // the page of a payment that is due.
  if (!formOf(opened).isShownOnly) restoreAnswers(opened, entries, known);
  pauseButton(); // otherwise a double tap on the link would also press "Pay"
  show(pageIn(opened, history.state.page));
}

const given: ClientPage = JSON.parse(document.querySelector('#data')?.textContent ?? '{}');
if ('view' in given) begin(given.view);
else if ('needsCode' in given) {
  pass = given.pass;
  openLocked(given, async code => {
    if (!(await ask({act: 'view', code})) || !view) return fault;
    enter('visitor', undefined);
    begin(view);
    scrollTo(0, 0);
  });
} else notice(element('h1', {}, 'This page is not available'), element('p', {}, given.message));
