/*
 * Checks how `NavigationAdapter` tells a double tap from a real second request, for opening and
 * for closing. The adapter keeps the last opened route and the last closed id in static fields,
 * which outlive a test. The fake clock therefore decides when a route is free again, and the
 * platform's `Navigation` tells what is really open.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {RouteName} from '@/navigation/ScreenProps';
import {screenLayout} from '@/navigation/screenLayout';
import {Navigation} from '@/platform/navigation';

const {Project, Inquiry, Calendar} = PrivateRoutes;
/**
 * The adapter compares routes by name, so different ids still count as the same route. They only
 * tell the screens apart in a test.
 */
const push = (name: RouteName, id: string = name) =>
  NavigationAdapter.push('home', {component: {...screenLayout(name), id}});
const isOpen = (id: string) => Navigation.presentationOf(id) !== undefined;

beforeEach(async () => {
  vi.useFakeTimers();
  await Navigation.setRoot({root: {stack: {children: [{component: {name: 'home', id: 'home'}}]}}});
  await Navigation.dismissAllModals();
});
afterEach(async () => {
  await vi.runAllTimersAsync(); // then the next test can open the same routes
  vi.useRealTimers();
});

test('a route opens only once within a second, and can be opened again after that', async () => {
  // Both calls start before the first screen is open. The name is recorded before the opening is
  // awaited, which is why the second call is already refused.
  expect(await Promise.all([push(Project, 'a'), push(Project, 'b')])).toEqual([true, false]);
  await vi.advanceTimersByTimeAsync(999);
  // A refused call doesn't restart the second, so one more millisecond is enough to free the
  // route.
  expect(await push(Project, 'b')).toBe(false);
  await vi.advanceTimersByTimeAsync(1);
  expect(await push(Project, 'b')).toBe(true);
});

test('a screen that was closed can be opened again at once, and only once', async () => {
  await push(Project, 'a');
  await vi.advanceTimersByTimeAsync(900);
  NavigationAdapter.pop('a');
  expect(await push(Project, 'b')).toBe(true);
  // Now 1800 ms have passed. The first screen's timer would have freed the route at 1000, but
  // opening "b" has cancelled it, and the new one runs until 1900.
  await vi.advanceTimersByTimeAsync(900); // more than a second after the first screen opened
  expect(await push(Project, 'c')).toBe(false);
});

test('a screen that has just opened can open one other screen with the same route', async () => {
  await push(Project, 'a');
  // Works only while "a" is the screen opened last. After the first copy that is "copy", so the
  // second hand-over changes nothing and the push is refused.
  const handOver = (id: string) => {
    NavigationAdapter.handOver('a');
    return push(Project, id);
  };
  expect([await handOver('copy'), await handOver('copy of a second tap')]).toEqual([true, false]);
});

// Only the last route counts, so Project may return right after Calendar. Inquiry also blocks
// Project, but not the other way round.
test.each([
  {routes: [Project, Calendar, Project], opened: [true, true, true]},
  {routes: [Inquiry, Project], opened: [true, false]},
  {routes: [Project, Inquiry], opened: [true, true]},
])('$routes in quick succession: $opened', async ({routes, opened}) => {
  const results = [];
  for (const [index, route] of routes.entries()) results.push(await push(route, `${index}`));
  expect(results).toEqual(opened);
});

test('a route that failed to open can be opened again at once', async () => {
  // The failure clears the recorded name, otherwise the route would stay blocked with no timer to
  // free it.
  await expect(NavigationAdapter.push('nowhere', {component: screenLayout(Project)})).rejects.toThrow('nowhere');
  expect(await push(Project)).toBe(true);
});

test('a second request to close a screen is ignored, unless another screen has opened or closing has failed', async () => {
  await push(Project, 'a');
  await push(Calendar, 'b');
  const pop = vi.spyOn(Navigation, 'pop');

  NavigationAdapter.pop('b');
  NavigationAdapter.pop('b');
  expect(pop).toHaveBeenCalledTimes(1);
  expect(isOpen('b')).toBe(false);

  // Opening any screen forgets the last closed id, so the reused id "b" can be closed again.
  await push(Inquiry, 'b');
  NavigationAdapter.pop('b');
  expect(isOpen('b')).toBe(false);

  NavigationAdapter.pop('gone');
  // Lets the rejected `pop` reach its handler, which forgets the id. The total of four is two for
  // "b" and two for "gone".
  await vi.advanceTimersByTimeAsync(0);
  NavigationAdapter.pop('gone');
  expect(pop).toHaveBeenCalledTimes(4);
});

test('a light box gets its animations, and the option to close it with a tap outside', async () => {
  const showOverlay = vi.spyOn(Navigation, 'showOverlay');
  const close = vi.fn();
  const style = {backgroundBlur: 'dark', tapBackgroundToDismiss: true};
  await NavigationAdapter.showLightBox(
    {screen: PublicRoutes.Loading, passProps: {data: {close}}, style},
    {animateIn: 'fadeIn'},
  );

  // The tap option moves from the style into the props, beside the caller's own `data`. Touches
  // outside are intercepted by default.
  expect(showOverlay.mock.lastCall?.[0].component).toMatchObject({
    name: PublicRoutes.Loading,
    passProps: {data: {close}, tapBackgroundToDismiss: true, animations: {animateIn: 'fadeIn'}},
    options: {overlay: {interceptTouchOutside: true}},
  });
});

test('a notification can be shown while a screen opens', async () => {
  // Not awaited, so the notification arrives during the opening. It bypasses the double tap check
  // and must leave the push undisturbed.
  const opening = push(Project);
  const id = await NavigationAdapter.showInappNotification({screen: PublicRoutes.MessageBar});
  expect(isOpen(id)).toBe(true);
  expect(await opening).toBe(true);
  NavigationAdapter.dismissOverlay(id);
  expect(isOpen(id)).toBe(false);
});
