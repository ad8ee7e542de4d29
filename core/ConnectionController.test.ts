/*
 * Passes connection types straight to the handler, without a subscription, and checks when the
 * notice comes and goes and when waiting callbacks run.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {ConnectionController} from './ConnectionController';

const hide = vi.fn();

beforeEach(() => {
  hide.mockClear();
  // Back to the state before the first report, as the controller is shared by the tests.
  ConnectionController._lastKnownConnectionInfoType = undefined;
  ConnectionController.showNotice = vi.fn(async () => ({hide}));
});

const report = (...types: string[]) => {
  for (const type of types) ConnectionController._handleConnectionInfoChange(type);
};

test.each([
  {types: ['none'], shown: 1, isHidden: false},
  {types: ['wifi', 'unknown', 'none'], shown: 1, isHidden: false},
  {types: ['ethernet', 'none'], shown: 0, isHidden: false},
  {types: ['none', 'none', 'wifi'], shown: 1, isHidden: true},
])(
  'the connection types $types show the notice $shown times, and hide it again: $isHidden',
  async ({types, shown, isHidden}) => {
    report(...types);
    // The notice is hidden in a `then` of its promise, so a microtask has to pass first.
    await Promise.resolve();
    expect(ConnectionController.showNotice).toHaveBeenCalledTimes(shown);
    expect(hide).toHaveBeenCalledTimes(isHidden ? 1 : 0);
  },
);

test('a callback runs once, when the connection is restored', () => {
  const waiting = vi.fn();
  report('none');
  ConnectionController.addConnectionRestoredCallbacks(waiting);
  // The second call has no effect, because the callbacks are kept in a set.
  ConnectionController.addConnectionRestoredCallbacks(waiting);
  report('unknown', 'none');
  expect(waiting).not.toHaveBeenCalled();
  report('wifi', 'none', 'wifi');
  expect(waiting).toHaveBeenCalledOnce();
});
