/*
 * Tests when `SheetMotion` calls `onRest`, with fake timers and a plain object as the sheet's
 * element. Before each test, the sheet is opened at snap point 0 and that report is cleared, so
 * `onRest` then holds only the test's own calls. `finish` ends the latest animation through
 * `onfinish`, while advancing the clock fires the timer that ends a closing movement.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {SheetMotion} from './SheetMotion';
import {MOVE_MS} from './types';

const onRest = vi.fn();
let motion: SheetMotion;
/** Does what the browser does when an animation has ended. */
let finish: () => void;

beforeEach(() => {
  vi.useFakeTimers();
  onRest.mockClear();
  vi.stubGlobal('matchMedia', () => ({matches: false}));
  vi.stubGlobal('getComputedStyle', () => ({transform: 'none'}));
  vi.stubGlobal(
    'DOMMatrix',
    class {
      /**
       * The visible height is `offsetHeight` minus `m42`, so the sheet always counts as 300 high
       * here.
       */
      m42 = 0;
    },
  );
  const sheet = {
    style: {},
    offsetHeight: 300,
    parentElement: {clientHeight: 800},
    animate() {
      const move = {cancel() {}, onfinish: () => {}};
      // Looks the handler up at the time of the call, because `play` sets `onfinish` only after
      // `animate` has returned.
      finish = () => move.onfinish?.();
      return move;
    },
  };
  const settings = {snapPoints: [300], canClose: true, footer: null, onRest};
  motion = new SheetMotion(sheet as unknown as HTMLElement, null, () => settings);
  motion.moveTo(0);
  finish();
  expect(onRest.mock.calls).toEqual([[0]]);
  onRest.mockClear();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  {name: 'closed', close: () => motion.moveTo(-1)},
  {
    name: 'closed twice',
    close() {
      motion.moveTo(-1);
      vi.advanceTimersByTime(MOVE_MS / 2);
      // This call returns early, since the sheet is already on its way to -1, and leaves the first
      // timer running.
      motion.moveTo(-1);
    },
  },
  {
    name: 'stopped by a finger while it closes, and then swiped down',
    close() {
      motion.moveTo(-1);
      vi.advanceTimersByTime(MOVE_MS / 2);
      motion.grab();
      vi.advanceTimersByTime(2 * MOVE_MS);
      expect(onRest).not.toHaveBeenCalled();
      motion.release(-3);
    },
  },
])('a sheet that is $name reports once that it has closed, from the timer that the tap has started', ({close}) => {
  close();
  // A closing movement sets no `onfinish`, so the end of the animation alone must not report
  // anything.
  finish();
  expect(onRest).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2 * MOVE_MS);
  finish();
  expect(onRest.mock.calls).toEqual([[-1]]);
});

test("a sheet that is removed or opened again while it closes doesn't report that it has closed", () => {
  motion.moveTo(-1);
  motion.moveTo(0);
  vi.advanceTimersByTime(2 * MOVE_MS);
  expect(onRest).not.toHaveBeenCalled();
  finish();
  expect(onRest.mock.calls).toEqual([[0]]);

  motion.moveTo(-1);
  motion.stop();
  vi.advanceTimersByTime(2 * MOVE_MS);
  // The one call is the earlier report of 0.
  expect(onRest).toHaveBeenCalledOnce();
});
