/*
 * Checks which alerts reach the overlay and with which props, using fake timers and a spy on
 * `Navigation.showOverlay`. `shown` lists the props of the calls since the last `mockClear`, so a
 * test can compare the whole sequence, including alerts that must not appear.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {AsyncUtils} from '@/core/AsyncUtils';
import {AlertHeightCache} from '@/navigation/AlertHeightCache';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {type AlertData, showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {Navigation} from '@/platform/navigation';

const question: AlertData = {title: 'Discard tracked time?', actions: [{label: 'DISCARD'}, {label: 'KEEP IT'}]};
const failure: AlertData = {title: 'The time was not saved', actions: [{label: 'OK'}]};

const showOverlay = vi.spyOn(Navigation, 'showOverlay');
const shown = () => showOverlay.mock.calls.map(([{component}]) => component.passProps);

beforeEach(() => {
  vi.useFakeTimers();
  showOverlay.mockClear();
  NavigationAdapter._openScreenName = '';
});

test('a double tap opens one alert, and a different alert right after it is still shown', async () => {
  void showAlertViewSheet(question);
  void showAlertViewSheet(question);
  await vi.advanceTimersByTimeAsync(500);
  void showAlertViewSheet(failure);
  // The second alert tries at 500 ms and then every 250 ms. At 900 it is still waiting, and by
  // 1300 a try after the first second has let it through.
  await vi.advanceTimersByTimeAsync(400);
  expect(shown()).toMatchObject([{data: question}]);
  await vi.advanceTimersByTimeAsync(400);
  expect(shown()).toMatchObject([{data: question}, {data: failure}]);
});

test("an alert opens with its stored height, and without one if the storage can't be read", async () => {
  // The height is cut to a whole number, so 212.5 arrives as 212.
  AlertHeightCache.setHeightByKey(question, 212.5);
  await showAlertViewSheet(question);
  expect(shown()).toMatchObject([{height: 212}]);

  // Without this pause the equal alert would be ignored as a double tap.
  await vi.advanceTimersByTimeAsync(1000);
  vi.spyOn(AsyncUtils, 'getByKey').mockRejectedValueOnce(new Error('No storage'));
  await showAlertViewSheet(question);
  expect(shown()).toMatchObject([{height: 212}, {height: 0}]);
});
