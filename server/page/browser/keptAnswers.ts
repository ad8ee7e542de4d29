import type {View} from '../protocol';
import {type Known, readAs, standingAt} from './known';

const ANSWER = 'answer ';
const MAX_MS = 60 * 86_400_000;

/** What a client has begun to answer, to which words, what they knew of it then, and when they wrote in it last. */
type Kept = {answer: string; known: string[]; read?: string; typed: number};

const placeOf = (question: string) => `${ANSWER}${location.pathname}${location.search} ${question}`;

const read = (place: string): Kept | null => JSON.parse(localStorage.getItem(place) ?? 'null');

/** Mail apps close their browser with the first look at something else, and the tab with it. */
export function keepAnswer(question: string, answer: unknown, known: string[] = [], read?: unknown) {
  try {
    localStorage.setItem(placeOf(question), JSON.stringify({answer, known, read, typed: Date.now()}));
  } catch {
    // It lives as long as the tab.
  }
}

/** It was sent. What another tab has written since stays. */
export function forgetAnswer(question: string, answer: unknown) {
  try {
    const place = placeOf(question);
    if (read(place)?.answer === answer) localStorage.removeItem(place);
  } catch {
    // There is none.
  }
}

function forgetOld() {
  const places = Object.keys(localStorage).filter(place => place.startsWith(ANSWER));
  for (const place of places) if (Date.now() - (read(place)?.typed ?? 0) > MAX_MS) localStorage.removeItem(place);
}

/**
 * Adds to what this tab holds the answers that were begun in another one and not sent. Where the file holds something
 * that their writer did not know, half an answer would replace a whole one: it is forgotten.
 */
export function bringBackAnswers(view: View, entries: Record<string, unknown>, known: Known) {
  try {
    forgetOld();
    for (const question of Object.keys(view.answers).filter(id => !(id in entries))) {
      const kept = read(placeOf(question));
      const answer = kept?.answer.trim();
      const standing = standingAt(view, question).trim();
      if (kept && answer && answer !== standing && kept.known.some(text => text.trim() === standing)) {
        entries[question] = kept.answer;
        entries[readAs(question)] = kept.read;
        known[question] = kept.known;
      } else localStorage.removeItem(placeOf(question));
    }
  } catch {
    // A browser that stores nothing shows the page all the same.
  }
}
