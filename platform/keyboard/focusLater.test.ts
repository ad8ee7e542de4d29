/*
 * Runs the browser's delayed focus without a browser. A plain object takes the place of
 * `document`, an EventTarget receives the key listeners, and fake timers move the delay along. The
 * tests schedule a focus, then press keys or let time pass, and read from `document.activeElement`
 * who has the focus.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {focusLater} from './focusLater';

/**
 * Answers like a text field, since the selector for fields contains "input".
 */
const elsewhere = {matches: (selector: string) => selector.includes('input')};
const field = {
  matches: () => false,
  focus: () => {
    document.activeElement = field;
  },
};
/**
 * Shared by the fake field, which writes `activeElement`, and the code under test, which reads it
 * as a global.
 */
let document: {activeElement: unknown};
let keyboard: EventTarget;

const press = (key: string, held: string[]) =>
  keyboard.dispatchEvent(
    Object.assign(new Event('keydown'), {
      key,
      ctrlKey: held.includes('Control'),
      altKey: held.includes('Alt'),
      metaKey: held.includes('Meta'),
      // AltGraph reports Control and Alt as held too, so only this tells a typed @ from a
      // shortcut.
      getModifierState: (name: string) => held.includes(name),
    }),
  );

beforeEach(() => {
  vi.useFakeTimers();
  document = {activeElement: undefined};
  keyboard = new EventTarget();
  vi.stubGlobal('document', document);
  // Bound, because the code calls it as a bare global function.
  vi.stubGlobal('addEventListener', keyboard.addEventListener.bind(keyboard));
  vi.stubGlobal('removeEventListener', keyboard.removeEventListener.bind(keyboard));
  // Vitest runs the returned function after each test.
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

test.each([
  {keys: ['a', 'É', '1', 'Backspace'], held: [], isTaken: true},
  {keys: ['a', 'V'], held: ['Control'], isTaken: true},
  {keys: ['a'], held: ['Meta'], isTaken: true},
  {keys: ['@'], held: ['Control', 'Alt', 'AltGraph'], isTaken: true},
  {keys: [' ', 'Enter', 'Tab', 'Escape', 'ArrowDown', 'Shift', 'F5', 'Dead'], held: [], isTaken: false},
  {keys: ['c', 'r', 'l', 'Control'], held: ['Control'], isTaken: false},
  {keys: ['d', 'ArrowLeft'], held: ['Alt'], isTaken: false},
])(
  '$keys with $held focuses the field at once: $isTaken; otherwise it gets the focus after the delay',
  ({keys, held, isTaken}) => {
    for (const key of keys) {
      // The previous key left the focus on the field, which would make the next check pass by
      // itself.
      document.activeElement = undefined;
      focusLater(() => field, 1000);
      press(key, held);
      expect(document.activeElement === field, key).toBe(isTaken);
      // A key that was not taken must leave the timer running.
      vi.advanceTimersByTime(1000);
      expect(document.activeElement).toBe(field);
    }
  },
);

test('the space bar moves the focus to the field at once if it was on the sheet itself, not on a button', () => {
  document.activeElement = {matches: (selector: string) => selector === '[role=dialog]'};
  focusLater(() => field, 1000);
  press(' ', []);
  expect(document.activeElement).toBe(field);
});

test("a field doesn't get the focus while the member types in another one, or after a cancellation", () => {
  const callOff = focusLater(() => field, 1000);
  document.activeElement = elsewhere;
  press('a', []);
  expect(document.activeElement).toBe(elsewhere);

  document.activeElement = undefined;
  // Has to stop both the key listener and the timer, so both are tried afterwards.
  callOff();
  press('a', []);
  vi.advanceTimersByTime(1000);
  expect(document.activeElement).toBeUndefined();
});

test('a field that the previous screen still covers gets the focus when that screen has gone', () => {
  let isCovered = true;
  const covered = {
    matches: () => false,
    focus() {
      if (!isCovered) document.activeElement = covered;
    },
  };
  focusLater(() => covered, 1000);
  // Covers the tries at 1000, 1100 and 1200 ms, which all fail; the next one at 1300 succeeds.
  vi.advanceTimersByTime(1200);
  expect(document.activeElement).toBeUndefined();
  isCovered = false;
  vi.advanceTimersByTime(100);
  expect(document.activeElement).toBe(covered);
});
