/*
 * Checks that the payments open after the wait only if the tapped block is still selected. Each
 * case changes the bridge's data between the tap and the end of the wait, then counts the modals.
 */
import {expect, test, vi} from 'vitest';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openSelectedSchedule} from './openSelectedSchedule';

const {setSmartFileBuilderDataOnLoad, setSmartFileBuilderData} = SmartFileBuilderBridge;
const schedule = {block_id: 'payments', type: 'payment_schedule_block'};

test.each([
  {meanwhile: 'the page reports a change of them', change: {block: {...schedule, grandTotal: 5}}, opens: 1},
  {meanwhile: 'another block is selected', change: {block: {block_id: 'title', type: 'text_block'}}, opens: 0},
  {meanwhile: 'nothing is selected any more', change: {viewState: ViewState.BottomView}, opens: 0},
])('the tapped payments open $opens times when $meanwhile', async ({change, opens}) => {
  // Only `setTimeout` is faked, so the wait ends on command.
  vi.useFakeTimers({toFake: ['setTimeout']});
  const modal = vi
    .spyOn(NavigationAdapter, 'showModal')
    .mockReset()
    .mockResolvedValue(undefined as never);
  // The cases share the bridge and the id 'f', so each one sets up its data again.
  setSmartFileBuilderDataOnLoad('f');
  setSmartFileBuilderData('f', {viewState: ViewState.BlockView, block: schedule});
  openSelectedSchedule('f', 'payments');
  // A case names only what changes. The first one passes only if the bridge keeps the earlier
  // `viewState`.
  setSmartFileBuilderData('f', change);
  vi.runAllTimers();
  vi.useRealTimers();
  expect(modal).toHaveBeenCalledTimes(opens);
});
