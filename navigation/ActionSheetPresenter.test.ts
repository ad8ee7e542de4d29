/*
 * Checks which data the presenter hands to the navigation layer and when it reports a choice. Both
 * navigation methods are replaced by spies, so no sheet opens; the tests read the arguments of the
 * last call and press rows by calling their `callBack`.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import type {ListPickerData} from '@/navigation/ListPickerData';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';

const showOverlay = vi.spyOn(NavigationAdapter, 'showOverlay').mockResolvedValue(true);
const showModal = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue();

// Forgets earlier calls but keeps the replaced implementations.
beforeEach(() => vi.clearAllMocks());

const shownData = () => showOverlay.mock.lastCall?.[0].component.passProps as {data: ListPickerData};

test('an options menu shows texts and objects as rows, and passes on the choice after the sheet has closed', async () => {
  // The delay before the callback is stepped through by hand.
  vi.useFakeTimers();
  const share = {title: 'Share', icon: 'link', isSelected: true, onPress: vi.fn()};
  const callback = vi.fn();
  const clear = {title: 'Clear', opensNothing: true};
  const options = [share, 'Delete', {title: 'Archive', isDestructive: true}, clear];
  // Index 1 marks "Delete", which as a plain text can't carry `isDestructive` itself.
  await ActionSheetPresenter.showActionSheetWithOptions({title: 'File', options, destructiveButtonIndex: 1}, callback);

  const {data} = shownData();
  expect(showOverlay.mock.lastCall?.[0].component.name).toBe(PublicRoutes.ActionSheetListPicker);
  expect(data).toMatchObject({title: 'File', type: 'showLightBox', analytics: {eventName: 'action_sheet'}});
  const rows = data.getData?.() ?? [];
  expect(rows).toMatchObject([
    {title: 'Share', icon: 'link', isSelected: true, isDestructive: false},
    {title: 'Delete', isDestructive: true},
    {title: 'Archive', isDestructive: true},
    {title: 'Clear'},
  ]);
  // Not awaited: without a delay, the callback runs before `callBack` returns.
  rows[3].callBack(3);
  expect(callback).toHaveBeenLastCalledWith(clear, 3); // at once, as this option opens nothing
  // Otherwise the call for "Clear" would break the check below that nothing was called yet.
  callback.mockClear();

  rows[0].callBack(0);
  // The delay is 500 ms: after 499 ms nothing has happened, and 1 ms later the choice arrives.
  await vi.advanceTimersByTimeAsync(499);
  expect(callback).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(callback).toHaveBeenCalledWith(share, 0);
  vi.useRealTimers();
});

test("a sheet that opens as a modal sets `type` in the caller's data, a list picker doesn't", async () => {
  const data = {analytics: {eventName: 'load', pageName: 'Sort'}};
  // The picker works on a copy, so this object stays as it was.
  await ActionSheetPresenter.showListPicker(data);
  expect(data).not.toHaveProperty('type');

  await ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.Inquiry}, data);
  expect(data).toHaveProperty('type', 'showModal');
  expect(showModal.mock.lastCall?.[0].stack.children[0].component.passProps).toEqual({data});
});
