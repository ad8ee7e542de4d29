import {expect, test, vi} from 'vitest';
import {sheetStack} from './sheetStack';

type Sheet = 'settings' | 'colour' | 'layout';

function groupFrom(initial: Sheet) {
  const shown: string[] = [initial];
  const onEnd = vi.fn();
  return {...sheetStack<Sheet>(initial, {onShow: state => void shown.push(state), onEnd}), shown, onEnd};
}

test('a sheet leads on only when it has closed, then back, and the first one ends the group once', () => {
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

test('the main sheet ends the group whatever came before it, unless it leads on', () => {
  const {goto, onCloseFinish, onCloseMain, shown} = groupFrom('layout');
  goto('settings');
  onCloseFinish();
  goto('colour');
  onCloseMain();
  onCloseFinish();
  onCloseMain();
  expect(shown).toEqual(['layout', 'settings', 'colour', 'settings', 'DEFAULT_STATE']);
});

test('a group that is kept open comes back to its main sheet after a picker', () => {
  const {goto, onCloseFinish, shown} = groupFrom('settings');
  onCloseFinish(false, true);
  goto('settings');
  onCloseFinish();
  expect(shown).toEqual(['settings', 'settings']);
});
