/*
 * Runs the form that a visitor fills in, page by page, and sends it as an inquiry. The view comes
 * from JSON in the document, and what was typed before a reload comes from the kept entries. Every
 * change goes through `redraw`, which keeps the entries and renders the whole page again from the
 * module's variables. A press of the button checks the current page, then goes on to the next one
 * or, on the last, submits. After a successful submit, a notice with the server's thanks is shown.
 */
import type {VisitorPage, VisitorThanks} from '../protocol';
import {type Failure, send} from './api';
import {applyBrandColor} from './brand';
import {keepEntries, keptEntries} from './keptEntries';
import {questionsRead, readAs, wordsOf} from './known';
import {askForTime} from './nextStep';
import {noticeFrom} from './notice';
import {pauseButton} from './pause';
import {aboutVisitor, type Visitor} from './render/aboutVisitor';
import {clientView, focusMissing, focusPlace} from './render/clientView';
import {element} from './render/element';
import {morph} from './render/morph';
import type {Form} from './render/RenderContext';

const {view, text}: VisitorPage = JSON.parse(document.querySelector('#data')?.textContent ?? '{}');
const {pages, blocks, freeTimes} = view;
const scheduler = blocks.find(({type}) => type === 'schedule_container_block')?.block_id;

const kept = keptEntries<{visitor: Visitor; entries: Form['entries']; sending: string}>();
const visitor: Visitor = {full_name: '', email: '', ...kept.visitor};
const entries: Form['entries'] = {...kept.entries};
/** With this id, a form that is sent again after a lost response counts once, also after a reload. */
let sending = kept.sending ?? newSending();
const sentTime = kept.sending && scheduler && entries[scheduler];
// This visitor may already have booked the time with a request whose response got lost.
if (sentTime) freeTimes[scheduler] = [...new Set([...freeTimes[scheduler], String(sentTime)])].sort();
let at = 0;
let isBusy = false;
let fault: string | undefined;

const nothing = () => {};

function newSending() {
  return Array.from(crypto.getRandomValues(new Uint8Array(12)), byte => byte.toString(16).padStart(2, '0')).join('');
}

function redraw() {
  // A changed form is a different one, so it gets a new id. The entries are kept without
  // `sending`, so a reload starts with a new id, too.
  sending = newSending();
  keepEntries({visitor, entries});
  fault = undefined;
  draw();
}

function enter(key: string, value: unknown) {
  entries[key] = value;
  entries[readAs(key)] = wordsOf(view, key);
  redraw();
}

async function submit() {
  isBusy = true;
  // Kept before the request starts, so that a page reloaded while it waits for the response can
  // repeat the request with the same id.
  keepEntries({visitor, entries, sending});
  draw();
  try {
    const time = scheduler && entries[scheduler];
    const {
      title,
      text: thanks,
      time: booked,
    } = await send<VisitorThanks>(`${location.pathname}/inquiries`, {
      ...visitor,
      sending,
      answers: entries,
      questions: questionsRead(Object.keys(view.answers), entries),
      ...(time ? {time} : {}),
    });
    // The form has arrived, so a reload must not offer it again.
    keepEntries({});
    const when = booked && new Date(booked).toLocaleString('en-US', {dateStyle: 'full', timeStyle: 'short'});
    noticeFrom(view.file, element('h1', {}, title), element('p', {}, thanks), when && element('strong', {}, when));
  } catch (error) {
    const {message, status = 500} = error as Failure;
    // With a status of 500 or more, or none at all, the form may have arrived. Then `sending`
    // stays stored, and the next attempt uses the same id.
    if (status < 500) keepEntries({visitor, entries}); // the server refused the request, so nothing was sent or booked
    fault = message;
    isBusy = false;
    pauseButton();
    draw();
  }
}

function goTo(page_id: string) {
  at = pages.findIndex(page => page.page_id === page_id);
  pauseButton();
  draw();
  scrollTo(0, 0);
  focusPlace();
}

function missingNow(isLast: boolean) {
  if (!visitor.full_name.trim()) return {text: 'Please enter your name.', place: '.visitor input'};
  if (!visitor.email.includes('@')) {
    return {text: 'Please enter your email address.', place: '.visitor input[type=email]'};
  }
  // A time is only required on the last page, and only if the view has a scheduler. On the first
  // of three pages, the visitor can go on without one.
  const isBooked = !isLast || !scheduler || entries[scheduler];
  return isBooked ? undefined : {text: askForTime(freeTimes[scheduler]), place: '.time'};
}

function press(isLast: boolean) {
  const missing = missingNow(isLast);
  // `goTo` is only reached if this isn't the last page, so `pages[at + 1]` exists.
  if (!missing) return isLast ? void submit() : goTo(String(pages[at + 1].page_id));
  fault = missing.text;
  draw();
  focusMissing(missing.place);
}

function draw() {
  const isLast = at === pages.length - 1;
  const button = {
    text: isLast ? text : 'Continue',
    isBusy,
    onclick: () => press(isLast),
  };
  const form: Form = {entries, enter, freeTimes};
  const context = {view, mode: 'client', form, sendToApp: nothing, type: nothing, run: nothing} as const;
  const head = at === 0 ? aboutVisitor(String(view.file.title), visitor, redraw) : undefined;
  morph(document.body, [clientView({context, page_id: String(pages[at].page_id), goTo, head, button, fault})]);
}

applyBrandColor(view.file.accent_color);
draw();
