/*
 * Checks that only one block can be added at a time, and what ends the wait: the page's report, a
 * server error or a long silence. Commands go to a fake page, and fake timers move the clock.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {fakePage} from '@/bridge/testing';
import {watchNotices} from '@/model/testing';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {startAddingBlock} from './addingBlock';
import {handleBuilderReceivedEvents} from './handleBuilderReceivedEvents';

watchNotices();
let page: ReturnType<typeof fakePage>;
beforeEach(() => {
  shownAlerts.length = 0;
  vi.useFakeTimers();
  vi.spyOn(NavigationAdapter, 'showLightBox').mockResolvedValue(true as never);
  page = fakePage();
  page.start();
  page.hear();
});
afterEach(() => vi.useRealTimers());

const add = () => startAddingBlock(FlowBuilderCommands.createBlock('contract_block', 'root'));
const respond = (eventName: string) => handleBuilderReceivedEvents({eventName}, {flowId: 'f'} as never);

test.each(['page_loaded', 'server_error'])('a second block can only be added after %s', eventName => {
  add();
  // Ignored, because the first block is still being added; the page hears one command.
  add();
  expect(page.hear()).toHaveLength(1);
  // The overlay is due at 500 ms, so it must be absent at 499 and wanted one millisecond later.
  vi.advanceTimersByTime(499);
  expect(LoadingViewController.isWanted).toBe(false);
  vi.advanceTimersByTime(1);
  expect(LoadingViewController.isWanted).toBe(true);

  respond(eventName);
  expect(LoadingViewController.isWanted).toBe(false);
  add();
  expect(page.hear()).toHaveLength(1);
  // The module's timer variable outlives the test, so an unfinished add would block the first one
  // in the next test.
  respond(eventName);
  vi.advanceTimersByTime(30_000);
  expect([LoadingViewController.isWanted, shownAlerts]).toEqual([false, []]);
});

test('if the page never responds, an error is shown and the member can add a block again', () => {
  add();
  vi.advanceTimersByTime(20_000);
  expect(shownAlerts).toMatchObject([{title: 'Oops...'}]);
  expect(LoadingViewController.isWanted).toBe(false);
  add();
  // The first command and the new attempt: the silence itself sent nothing again.
  expect(page.hear()).toHaveLength(2);
  respond('page_loaded');
});
