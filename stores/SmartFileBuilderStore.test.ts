/*
 * Checks how the state of a new file moves to its id, and which changes make a reader of a single
 * field run again. A MobX autorun takes the place of a component.
 */
import {autorun} from 'mobx';
import {expect, test, vi} from 'vitest';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderStore} from './SmartFileBuilderStore';

test('a new file keeps its state when it gets its id, and is reset when it is opened again', () => {
  const store = new SmartFileBuilderStore();
  store.setSmartFileBuilderDataByIdOnLoad('newFlow');
  store.setSmartFileBuilderDataById('newFlow', {isDirty: true, viewState: ViewState.Idle});
  store.updateNewSmartFileBuilderData('f1');
  expect(store.getSmartFileBuilderDataById('f1')).toMatchObject({isDirty: true, viewState: ViewState.Idle});
  // The entry of the new file is gone after the move, so this reads the defaults.
  expect(store.getSmartFileBuilderDataById('newFlow').isDirty).toBe(false);

  store.setSmartFileBuilderDataByIdOnLoad('f1');
  expect(store.getSmartFileBuilderDataById('f1')).toMatchObject({isDirty: false, viewState: ViewState.Loading});
});

test('a sheet only renders again when a field that it shows has changed', () => {
  const store = new SmartFileBuilderStore();
  const draw = vi.fn();
  autorun(() => draw(store.getSmartFileBuilderDataById('f1').paymentReceiptData));
  store.setSmartFileBuilderDataByIdOnLoad('f1');
  // The autorun runs once when it is created and again when the entry of f1 appears. Those calls
  // must not count.
  draw.mockClear();

  store.setSmartFileBuilderDataById('f1', {isUndoRedo: true});
  // The record tracks its keys separately, so a new entry for f2 doesn't concern a reader of f1.
  store.setSmartFileBuilderDataByIdOnLoad('f2');
  expect(draw).not.toHaveBeenCalled();

  store.setSmartFileBuilderDataById('f1', {paymentReceiptData: {amount: 10}});
  expect(draw).toHaveBeenCalledExactlyOnceWith({amount: 10});
});
