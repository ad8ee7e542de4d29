import type {View} from '../protocol';
import {type Known, readAs, standingAt, textsIn} from './known';

const ANSWER = 'answer ';
const MAX_MS = 60 * 86_400_000;

/**
 * An answer that wasn't sent yet, with the answers that its writer has seen in the file (`known`), the question as they
 * read it (`read`), and the time of their last change (`typed`). The text in a contract's field is stored like an answer.
 */
type Kept = {answer: string; known: string[]; read?: string; typed: number};

const placeOf = (question: string) => `${ANSWER}${location.pathname}${location.search} ${question}`;

const read = (place: string): Kept | null => JSON.parse(localStorage.getItem(place) ?? 'null');

/** Email apps close their browser as soon as the client looks at something else. */
export function storeAnswer(question: string, answer: unknown, known: string[] = [], read?: unknown) {
  try {
    localStorage.setItem(placeOf(question), JSON.stringify({answer, known, read, typed: Date.now()}));
  } catch {
    // The answer is only kept as long as the tab is open.
  }
}

/** Removes an answer that was sent, unless another tab has changed it since. */
export function removeAnswer(question: string, answer: unknown) {
  try {
    const place = placeOf(question);
    if (read(place)?.answer === answer) localStorage.removeItem(place);
  } catch {
    // Without storage there is nothing to remove.
  }
}

function forgetOld() {
  const places = Object.keys(localStorage).filter(place => place.startsWith(ANSWER));
  for (const place of places) if (Date.now() - (read(place)?.typed ?? 0) > MAX_MS) localStorage.removeItem(place);
}

/**
 * Restores answers that were typed in another tab and never sent. If the file has an answer that their writer hasn't
 * seen, the typed one is dropped: it may be unfinished, and would replace a complete one.
 */
export function restoreAnswers(view: View, entries: Record<string, unknown>, known: Known) {
  try {
    forgetOld();
    for (const question of Object.keys(textsIn(view)).filter(id => !(id in entries))) {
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
    // The page also works in a browser that stores nothing.
  }
}
