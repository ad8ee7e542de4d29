import {createElement, type ReactElement} from 'react';
import {expect, test, vi} from 'vitest';
import {createElementCache} from './createElementCache';

type Row = ReactElement<{title: string; onPress?(id: string): void}>;

test('a row is drawn anew when it looks different, and calls the newest handler when it does not', () => {
  const draw = createElementCache();
  const row = (title: string, onPress?: () => void) => draw(createElement('row', {title, onPress})) as Row;
  const [before, after] = [vi.fn(), vi.fn()];

  const first = row('Ada', before);
  expect(row('Ada', after)).toBe(first);
  first.props.onPress?.('a');
  expect(before).not.toHaveBeenCalled();
  expect(after).toHaveBeenCalledWith('a');

  expect(row('Lin', after)).not.toBe(first);
  const pressable = row('Lin', after);
  expect(row('Lin').props.onPress).toBeUndefined();
  expect(row('Lin')).not.toBe(pressable);
});

test('what is no element passes as it is', () => {
  const draw = createElementCache();
  expect([draw(null), draw('text')]).toEqual([null, 'text']);
});
