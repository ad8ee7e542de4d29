import {omit, uniqBy} from 'es-toolkit';
import type {ClientPage, ClientView} from '../protocol';
import {type Failure, send} from './api';
import {askIdentity} from './askIdentity';
import {applyBrandColor} from './brand';
import {bringBackAnswers, forgetAnswer, keepAnswer} from './keptAnswers';
import {keepEntries, keptEntries} from './keptEntries';
import {type Known, learn, readAs, standingAt, wordsOf} from './known';
import {firstPage, nextStep, type Step, stepsOn} from './nextStep';
import {notice} from './notice';
import {openFor, openLocked} from './openLocked';
import {pauseButton} from './pause';
import {clientView, focusMissing, focusPlace} from './render/clientView';
import {element} from './render/element';
import {morph} from './render/morph';
import type {Form, RenderContext} from './render/RenderContext';
import {shownForm} from './render/shownForm';
import {actingAs} from './render/whoAreYou';

const CONFLICT = 409;

const acts = `${location.pathname}/acts`;

let view: ClientView | undefined;
let page_id = '';
/** Whom the link names. */
let named: ClientView['visitor'] = null;
/** Proves whose code was entered, where the file asks for one. */
let pass: string | undefined;
const entries: Form['entries'] = {known: {}, ...keptEntries()};
const known = entries.known as Known;
let isBusy = false;
let fault: string | undefined;
/** Says that the last act was done. */
let done: string | undefined;

const thanks: Record<string, string> = {sign: 'Signed. Thank you!', book: 'Booked. Thank you!'};

const nothing = () => {};

function show(page: string) {
  page_id = page;
  fault = undefined;
  done = undefined;
  draw();
  scrollTo(0, 0);
}

function turnTo(page: string) {
  pauseButton();
  show(page);
  focusPlace();
}

/** The phone's own way back leads to the page before. */
function goTo(page: string) {
  history.pushState({page}, '');
  turnTo(page);
}

/** The page that was shown, as long as the file has it. */
const pageIn = ({pages}: ClientView, id: unknown) =>
  String((pages.find(page => page.page_id === id) ?? pages[0])?.page_id);

window.onpopstate = ({state}) => {
  if (view) turnTo(pageIn(view, state?.page));
};

/** Who can be meant: the clients, and whoever else was sent the link. */
const peopleOf = ({clients}: ClientView) => uniqBy([...clients, ...(named ? [named] : [])], ({_id}) => _id);

/** Whom the link names, unless they have said that they are somebody else. */
const visitorOf = (shown: ClientView) =>
  peopleOf(shown).find(({_id}) => _id === entries.visitor) ?? shown.visitor ?? undefined;

/** Lets the visitor say who they are, and shows where they sign. */
async function changeVisitor(shown: ClientView, text = 'Continue') {
  if (pass) return openFor();
  const visitor = await askIdentity(shown, peopleOf(shown), text, visitorOf(shown));
  if (!visitor) return;
  enter('visitor', visitor._id);
  document.querySelector('input.signature')?.scrollIntoView({block: 'center'});
}

async function tell(act: object) {
  const answer = await send<ClientPage>(acts, {to: view && visitorOf(view)?._id, pass, ...act});
  if (!('view' in answer)) return;
  view = answer.view;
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
    // The file is no longer as it is shown here: an answer got lost, or somebody else was quicker.
    if (status === CONFLICT) await tell({act: 'view'}).catch(() => {});
    return false;
  } finally {
    isBusy = false;
    pauseButton();
    draw();
  }
}

/** Answers outlive the tab, and nothing else does. */
function keep(changed: string[]) {
  keepEntries(entries);
  const isAnswer = (key: string) => view && key in view.answers && key in entries;
  for (const key of changed.filter(isAnswer)) keepAnswer(key, entries[key], known[key], entries[readAs(key)]);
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

/** What was typed while the answer was on its way stays. */
function forgetSent(sent: Form['entries']) {
  for (const [key, value] of Object.entries(sent)) {
    forgetAnswer(key, value);
    if (entries[key] !== value) continue;
    delete entries[key];
    delete known[key];
  }
  keepEntries(entries);
}

/** What was refused stays as it was filled in, as far as the file still asks for it. */
function forgetSettled(shown: ClientView, {asksFor}: Step, sent: Form['entries']) {
  const form = formOf(shown);
  if (form.isShownOnly) return;
  const left = shown.pages.flatMap(page => stepsOn(String(page.page_id), shown, form));
  const same = left.find(step => asksFor && step.asksFor === asksFor);
  forgetSent(omit(sent, same?.sends ?? []));
}

/**
 * Whoever has read in a refusal what somebody else has answered, or how a question reads now, may send all the same, but not
 * by coming back some day: as far as other tabs know, they have not read it.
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

/** What several people could do waits until it is known who does it. */
async function pressAsSomebody(shown: ClientView, {text, sends}: Step) {
  await changeVisitor(shown, sends && text);
  const step = visitorOf(shown) && nextStep(page_id, shown, formOf(shown));
  if (sends && step) await press(step);
}

/** What is chosen on the last page may have to be paid on an earlier one. */
const payPageFor = (shown: ClientView, {act}: NonNullable<Step['act']>) =>
  act === 'choose'
    ? shown.pages.find(page => stepsOn(String(page.page_id), shown, formOf(shown)).some(({asksFor}) => asksFor))
    : undefined;

async function press(step: Step) {
  const {act, missing, sends = [], stays} = step;
  if (missing) {
    fault = missing.text;
    done = undefined;
    draw();
    return focusMissing(missing.place);
  }
  if (act && view && !visitorOf(view)) return pressAsSomebody(view, step);
  const sent = Object.fromEntries(sends.map(key => [key, entries[key]]));
  for (const key of sends) learn(known, key, entries[key]);
  keep(sends); // the answer may get lost, and the page with it
  const before = view;
  const isDone = !act || (await ask(act));
  if (!view) return;
  if (isDone) forgetSent(sent);
  else if (view !== before) {
    // It was refused, and the file came anew.
    learnFromFault(view, sends);
    forgetSettled(view, step, sent);
  }
  const next = view.pages[view.pages.findIndex(page => page.page_id === page_id) + 1] ?? (act && payPageFor(view, act));
  const left = act && nextStep(page_id, view, formOf(view));
  const isMoreToSend = left?.act && !left.canWait;
  const isOver = isDone && next && !stays && !isMoreToSend;
  if (isOver) goTo(String(next.page_id));
  // Beside a button "Sent" would let clients leave before they have sent everything.
  if (isDone && act && !stays) done = thanks[act.act] ?? (isOver || left ? undefined : 'Sent. Thank you!');
  draw();
  if (stays) document.querySelector('.receipt')?.scrollIntoView({block: 'center'});
}

const formOf = (shown: ClientView): Form =>
  shown.clients.length && !shown.expired
    ? {entries, known, enter, visitorId: visitorOf(shown)?._id, freeTimes: shown.freeTimes}
    : {...shownForm(shown.freeTimes), entries};

function draw() {
  if (!view) return;
  const form = formOf(view);
  const context: RenderContext = {view, mode: 'client', form, tell: nothing, type: nothing, run: nothing};
  const step = nextStep(page_id, view, form);
  const button = step && {text: step.text, isBusy, onclick: () => void press(step)};
  const visitor = form.isShownOnly ? undefined : visitorOf(view);
  const isClient = view.clients.some(({_id}) => _id === visitor?._id);
  const isNamed = entries.visitor || !isClient || (view.clients.length > 1 && stepsOn(page_id, view, form).length);
  const acting = isNamed && visitor ? actingAs(visitor, () => view && void changeVisitor(view), isBusy) : undefined;
  morph(document.body, [clientView({context, page_id, goTo, acting, button: button ?? null, fault, done})]);
}

function begin(opened: ClientView) {
  view = opened;
  named = opened.visitor;
  applyBrandColor(opened.file.accent_color);
  // A reload, the way back and "Select your name" lead to where the file was begun.
  if (!history.state?.page) history.replaceState({page: firstPage(opened, formOf(opened))?.page_id}, '');
  // Not before: half an answer would come in front of a payment that is due.
  if (!formOf(opened).isShownOnly) bringBackAnswers(opened, entries, known);
  pauseButton(); // the second tap on a link would pay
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
  });
} else notice(element('h1', {}, 'This page is not available'), element('p', {}, given.message));
