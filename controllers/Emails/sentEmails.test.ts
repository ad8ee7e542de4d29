/*
 * Checks when the notices about unsent emails come back after the connection is restored. Timers,
 * connection and app state are simulated, so minutes pass at once, and `shown` records each
 * display in order. An email is first kept and reported as failed while offline; then the
 * connection returns and time moves on.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {ConnectionController} from '@/core/ConnectionController';
import type {Notice} from '@/model/controllers/workspace/messages/Message';
import {setAppState} from '@/platform/appState/index.node';
import {storage} from '@/platform/storage';
import {rootStore} from '@/stores/rootStore';
import {forgetSentEmail, keepSentEmail, setOnItsWay, takeUnsentEmailBack} from './sentEmails';

let shown: string[];

beforeEach(() => {
  vi.useFakeTimers();
  shown = [];
  storage.clear();
  rootStore.userStore.setCompanyId('ours');
  // Starts offline, so that a later 'wifi' counts as a restored connection.
  report('none');
  return () => vi.useRealTimers();
});

const report = (type: string) => ConnectionController._handleConnectionInfoChange(type);

/**
 * By default the notice offers a retry. The one for 'wrong address' has none, and it never comes
 * back.
 */
const failureOf = (text: string, props: Notice['props'] = {onRetry: () => {}}): Notice => ({
  show: () => shown.push(text),
  hide: () => {},
  props,
});

/**
 * Stores the text, keeps the email with that storage key, and reports the failure. This alone
 * displays nothing, so `shown` holds only repeated notices.
 */
function failToSend(email: string, failure = failureOf(email)) {
  storage.setItem(email, 'Dear Hollis');
  const name = keepSentEmail(email, [email]);
  setOnItsWay(name, false, failure);
  return name;
}

test('when the connection is restored, the notices about unsent emails are shown once more, one after another', async () => {
  failToSend('album');
  failToSend('wrong address', failureOf('wrong address', {}));
  const late = failToSend('rain');
  failToSend('prices');
  failToSend('dance');
  report('wifi');
  await vi.advanceTimersByTimeAsync(6000);
  expect(shown).toEqual(['album']);

  // 'rain' is on its way again, so its notice is left out and 'prices' follows 'album'.
  setOnItsWay(late, true);
  setAppState('background');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(shown).toEqual(['album']);
  setAppState('active');
  // The minute in the background doesn't count: 6 seconds after the return there is still nothing
  // new, and 'prices' appears within the next 6.
  await vi.advanceTimersByTimeAsync(6000);
  expect(shown).toEqual(['album']);
  await vi.advanceTimersByTimeAsync(6000);
  expect(shown).toEqual(['album', 'prices']);

  // The connection is lost while a notice is visible: first for a minute, then for a moment.
  report('none');
  // A notice cut short by a lost connection is shown again: 'prices' appears three times in the
  // end, the last time after 'dance'. 'album' was not interrupted and stays at one.
  await vi.advanceTimersByTimeAsync(60_000);
  report('wifi');
  await vi.advanceTimersByTimeAsync(1000);
  report('none');
  report('wifi');
  await vi.advanceTimersByTimeAsync(60_000);
  report('none');
  report('wifi');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(shown).toEqual(['album', 'prices', 'prices', 'dance', 'prices']);
});

// Each event happens between the failure and the return of the connection, and must withdraw the
// waiting notice. A newer failure may show its own notice, so only 'album' must be absent.
test.each([
  {event: 'the email is being sent again', act: (name: string) => setOnItsWay(name, true)},
  {event: 'sending has failed again', act: (name: string) => setOnItsWay(name, false, failureOf('newer'))},
  {event: 'the member has opened the email again', act: () => takeUnsentEmailBack('album')},
  {event: 'the email is no longer stored', act: forgetSentEmail},
  {event: 'another company is open', act: () => rootStore.userStore.setCompanyId('another')},
])('the notice is not shown again if $event', async ({act}) => {
  act(failToSend('album'));
  report('wifi');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(shown).not.toContain('album');
});
