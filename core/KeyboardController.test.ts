/*
 * Checks that `KeyboardController` calls only the handlers it was given, and that its
 * subscriptions can be removed through the caller's list.
 */
import {expect, test} from 'vitest';
import {keyboardChanges} from '@/platform/keyboard/index.node';
import type {KeyboardEventName} from '@/platform/keyboard/types';
import {KeyboardController} from './KeyboardController';

const NAMES: KeyboardEventName[] = ['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'];
const endCoordinates = {height: 300};

/**
 * Emits all four events, so a handler attached to the wrong one would show up in `heard`.
 */
function keyboardComesAndGoes() {
  for (const name of NAMES) keyboardChanges.emit({name, endCoordinates});
}

test('a screen gets each keyboard event once, until it removes its subscriptions', () => {
  const list: {remove(): void}[] = [];
  const heard: unknown[] = [];
  KeyboardController.addKeyboardListener(list, undefined, change => heard.push(change));
  expect(list).toHaveLength(1);
  keyboardComesAndGoes();
  // `splice(0)` also empties `heard`, so the last assertion sees only what comes after the
  // removal.
  expect(heard.splice(0)).toEqual([{name: 'keyboardDidHide', endCoordinates}]);

  KeyboardController.addNewKeyboardListener(list, {
    keyboardWillShow: () => heard.push('will show'),
    keyboardDidShow: () => heard.push('did show'),
  });
  // The two new handlers add one subscription each to the one already in the list.
  expect(list).toHaveLength(3);
  for (const subscription of list) subscription.remove();
  keyboardComesAndGoes();
  expect(heard).toEqual([]);
});
