import type {View} from '../protocol';
import {type Known, standingAt} from './known';

const ANSWER = 'answer ';
const MOST_MS = 60 * 86_400_000;

/** What somebody has begun to answer, what they knew of it then, and when they wrote in it last. */
type Kept = {answer: string; known: string[]; typed: number};

/** Where several share a browser, each finds what they have begun themselves. Some have not said who they are. */
const placeOf = (person = 'somebody', question = '') => `${ANSWER}${location.pathname} ${person} ${question}`;

const read = (place: string): Kept | null => JSON.parse(localStorage.getItem(place) ?? 'null');

/** Mail apps close their browser with the first look at something else, and the tab with it. */
export function keepAnswer(person: string | undefined, question: string, answer: unknown, known: string[] = []) {
  try {
    localStorage.setItem(placeOf(person, question), JSON.stringify({answer, known, typed: Date.now()}));
  } catch {
    // It lives as long as the tab.
  }
}

/** It was sent, or is somebody else's. What another tab has written since stays. */
export function forgetAnswer(person: string | undefined, question: string, answer: unknown) {
  try {
    const place = placeOf(person, question);
    if (read(place)?.answer === answer) localStorage.removeItem(place);
  } catch {
    // There is none.
  }
}

function forgetOld() {
  const places = Object.keys(localStorage).filter(place => place.startsWith(ANSWER));
  for (const place of places) if (Date.now() - (read(place)?.typed ?? 0) > MOST_MS) localStorage.removeItem(place);
}

const isIn = (texts: string[] = [], standing: string) => texts.some(text => text.trim() === standing);

/**
 * What somebody has begun in another tab and not sent, by its question. Where the file holds something that they did not
 * know, half an answer would replace a whole one: it is forgotten.
 */
function begunBy(view: View, person: string | undefined, entries: object) {
  return Object.keys(view.answers).flatMap((question): [string, Kept][] => {
    const kept = question in entries ? null : read(placeOf(person, question));
    if (!kept) return [];
    const answer = kept.answer.trim();
    const standing = standingAt(view, question).trim();
    if (answer && answer !== standing && isIn(kept.known, standing)) return [[question, kept]];
    localStorage.removeItem(placeOf(person, question));
    return [];
  });
}

type Tab = {entries: Record<string, unknown>; known: Known};

/** Of what this tab holds, the beginning of an answer that was finished and sent from another one. */
function forgetFinished(view: View, {entries, known}: Tab) {
  for (const question of Object.keys(view.answers).filter(id => id in entries)) {
    const standing = standingAt(view, question).trim();
    if (isIn(known[question], standing) || !standing.startsWith(String(entries[question]).trim())) continue;
    delete entries[question];
    delete known[question];
  }
}

/** Adds to what this tab holds what the same person has begun earlier, and tells what that was. */
export function bringBackAnswers(view: View, person: string | undefined, tab: Tab) {
  const {entries, known} = tab;
  forgetFinished(view, tab);
  try {
    forgetOld();
    const begun = begunBy(view, person, entries);
    for (const [question, kept] of begun) known[question] = kept.known;
    const answers = Object.fromEntries(begun.map(([question, {answer}]) => [question, answer]));
    Object.assign(entries, answers);
    return answers;
  } catch {
    return {};
  }
}

/** Whether something waits for one of them to say who they are. */
export function isBegunByAny(view: View, people: {_id: string}[]) {
  try {
    return people.some(({_id}) => begunBy(view, _id, {}).length);
  } catch {
    return false;
  }
}
