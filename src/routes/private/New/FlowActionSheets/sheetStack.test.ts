/*
 * Plays sequences of `goto` and close calls against `sheetStack` and compares the states it
 * reports, in their order.
 */
import {expect, test, vi} from 'vitest';
import {sheetStack} from './sheetStack';

type Sheet = 'settings' | 'colour' | 'layout';

/**
 * `shown` starts with the initial state, because the stack reports only the later ones.
 */
function groupFrom(initial: Sheet) {
  const shown: string[] = [initial];
  const onEnd = vi.fn();
  return {...sheetStack<Sheet>(initial, {onShow: state => void shown.push(state), onEnd}), shown, onEnd};
}

// The first close opens "colour", the second returns to "settings", and the third empties the
// history and ends the group. The fourth must change nothing.
test('the next sheet opens after the current one has closed, and closing the first sheet ends the group once', () => {
  const {goto, onCloseFinish, shown, onEnd} = groupFrom('settings');
  goto('colour');
  expect(shown).toEqual(['settings']);
  onCloseFinish();
  onCloseFinish();
  onCloseFinish();
  onCloseFinish(true);
  expect(shown).toEqual(['settings', 'colour', 'settings', 'DEFAULT_STATE']);
  expect(onEnd).toHaveBeenCalledOnce();
});

// "layout" is still in the history when the main sheet closes for the last time, but isn't shown
// again.
test('closing the main sheet ends the group even if another sheet came first, unless it opens another one', () => {
  const {goto, onCloseFinish, onCloseMain, shown} = groupFrom('layout');
  goto('settings');
  onCloseFinish();
  goto('colour');
  onCloseMain();
  onCloseFinish();
  onCloseMain();
  expect(shown).toEqual(['layout', 'settings', 'colour', 'settings', 'DEFAULT_STATE']);
});

// The first close empties the history without ending the group, so the next `goto` can still open
// a sheet.
test('a group that is kept open returns to its main sheet after a picker', () => {
  const {goto, onCloseFinish, shown} = groupFrom('settings');
  onCloseFinish(false, true);
  goto('settings');
  onCloseFinish();
  expect(shown).toEqual(['settings', 'settings']);
});
