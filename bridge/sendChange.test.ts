/*
 * Checks that quick successive edits survive late reports from the page, and that pending values
 * disappear when they no longer apply. Edits go through `sendChange` to a fake page, whose
 * recorded calls show the block that was sent.
 */
import {autorun} from 'mobx';
import {beforeEach, expect, test, vi} from 'vitest';
import {FlowBuilderCommands} from './FlowBuilderCommands';
import {addPendingChange, clearPendingChanges, withPendingChanges} from './pendingChanges';
import {sendChange} from './sendChange';
import {fakePage} from './testing';
import {injectJavaScript} from './WebViewController';

const block = {block_id: 'b', type: 'image_block', styles: {opacity: 100, border_radius: 1}, image: {url: 'old'}};

let page: ReturnType<typeof fakePage>;
// Pending changes live in a module-wide map, so they would leak into the next test. The final
// `hear` discards the calls caused by the start.
beforeEach(() => {
  clearPendingChanges();
  page = fakePage();
  page.start();
  page.hear();
});

/**
 * The last call is `[method, json]`, so index 1 is the JSON text.
 */
const sent = () => JSON.parse(String(page.hear().at(-1)?.[1])).eventData.block;

test('two quick changes both stay, even if the page confirms them late', () => {
  sendChange(block, {'styles.opacity': 40});
  sendChange(block, {'styles.border_radius': 8});
  expect(sent().styles).toEqual({opacity: 40, border_radius: 8});

  const afterFirst = {...block, styles: {opacity: 40, border_radius: 1}};
  // This confirms opacity 40 only. The reported radius is 1, not 8, so the radius stays pending.
  page.post('block_updated', {block: afterFirst});
  sendChange(afterFirst, {image: {}});
  expect(sent()).toMatchObject({styles: {opacity: 40, border_radius: 8}, image: {}});

  // The report still has the old image: it is older than the change.
  page.post('page_loaded', {
    pages: [{page_id: 'p', children: [{...afterFirst, styles: {opacity: 40, border_radius: 8}}]}],
  });
  // Without new changes, the sent block shows what is still pending. Both styles were confirmed,
  // so only the empty image is added.
  sendChange(block, {});
  expect(sent()).toEqual({...block, image: {}});
});

test('if an image and one of its fields are changed, the latest change counts', () => {
  sendChange(block, {'image.crop_ratio': '1:1'});
  sendChange(block, {image: {url: 'new', crop_ratio: 'Circle'}});
  // The path has to move behind `image` in the map. In its first position, the whole image would
  // be applied after it and give 'Circle'.
  sendChange(block, {'image.crop_ratio': '1:1'});
  expect(sent().image).toEqual({url: 'new', crop_ratio: '1:1'});
});

test.each([
  {what: 'the page has failed', happen: () => page.post('server_error', {type: 'flow_save_error'})},
  {what: 'a step was undone', happen: () => injectJavaScript(FlowBuilderCommands.flowUndoAction())},
  {
    what: 'a template was applied',
    happen: () => injectJavaScript(FlowBuilderCommands.applyReusableSFTemplate({blockType: 'contract_block'})),
  },
  {what: 'nine seconds have passed', happen: () => vi.setSystemTime(Date.now() + 9000)},
])('a pending change is forgotten when $what', ({happen}) => {
  // The clock is replaced before the change is added, so both times come from it. A change counts
  // for less than 9000 ms, so at exactly 9000 it has expired.
  vi.useFakeTimers({toFake: ['Date']});
  addPendingChange(block, {'styles.opacity': 40});
  happen();
  sendChange(block, {'styles.border_radius': 8});
  expect(sent().styles).toEqual({opacity: 100, border_radius: 8});
  vi.useRealTimers();
});

test('a component shows a change at once, and the old value again when the page rejects it', () => {
  const shown: number[] = [];
  // `autorun` runs once immediately, which gives the first 100.
  const stop = autorun(() => void shown.push(withPendingChanges(block).styles.opacity));
  sendChange(block, {'styles.opacity': 40});
  page.post('server_error', {type: 'flow_save_error'});
  stop();
  expect(shown).toEqual([100, 40, 100]);
});
