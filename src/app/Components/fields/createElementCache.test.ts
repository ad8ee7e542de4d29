/*
 * Checks that the cache returns the identical element while a row looks the same, that its
 * handlers stay up to date, and that other values pass through.
 */
import {createElement, type ReactElement} from 'react';
import {expect, test, vi} from 'vitest';
import {createElementCache} from './createElementCache';

type Row = ReactElement<{title: string; onPress?(id: string): void}>;

test('a row only renders again when it looks different, and always calls the latest handler', () => {
  const draw = createElementCache();
  const row = (title: string, onPress?: () => void) => draw(createElement('row', {title, onPress})) as Row;
  const [before, after] = [vi.fn(), vi.fn()];

  const first = row('Ada', before);
  expect(row('Ada', after)).toBe(first);
  // `first` was drawn with `before`, but its handler looks up the newest function when called,
  // which is `after` since the second draw.
  first.props.onPress?.('a');
  expect(before).not.toHaveBeenCalled();
  expect(after).toHaveBeenCalledWith('a');

  expect(row('Lin', after)).not.toBe(first);
  const pressable = row('Lin', after);
  // A missing handler counts as a different look, so a row that can no longer be pressed replaces
  // the held one.
  expect(row('Lin').props.onPress).toBeUndefined();
  expect(row('Lin')).not.toBe(pressable);
});

test('values that are not elements are returned unchanged', () => {
  const draw = createElementCache();
  expect([draw(null), draw('text')]).toEqual([null, 'text']);
});
