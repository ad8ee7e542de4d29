/*
 * Opens and closes layers by id on a new store and checks which id then holds the page.
 */
import {expect, test} from 'vitest';
import {WebviewStore} from './WebviewStore';

// Opening `a` again moves it to the top, so a, b, a leaves b after one close.
test.each([
  {open: [], close: [], holder: null},
  {open: ['a', 'b'], close: [], holder: 'b'},
  {open: ['a', 'b'], close: ['b'], holder: 'a'},
  {open: ['a', 'b', 'c'], close: ['b'], holder: 'c'},
  {open: ['a', 'b'], close: ['x'], holder: 'b'},
  {open: ['a', 'b', 'a'], close: ['a'], holder: 'b'},
  {open: ['a'], close: ['a'], holder: undefined},
])('after opening $open and closing $close, $holder shows the page', ({open, close, holder}) => {
  const store = new WebviewStore();
  for (const id of open) store.setCurrentActionLayerId(id);
  for (const id of close) store.removeActionLayer(id);
  expect(store.currentActionLayerId).toBe(holder);
});
