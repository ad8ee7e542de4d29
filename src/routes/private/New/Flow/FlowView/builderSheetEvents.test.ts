/*
 * Checks the sheet callbacks, and the waits for the web page, against a fake page and the shared
 * stores. Each test puts file 'f' into a view state, calls a callback as a sheet would, and then
 * compares two results: the stored builder data and the commands that the page received. The last
 * group also moves a fake clock forward to see what happens when a command gets no reply. The
 * stores live at module level, so the setup before each test and the resets within the tests keep
 * cases apart.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {clearPendingChanges} from '@/bridge/pendingChanges';
import {fakePage} from '@/bridge/testing';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {handleBuilderReceivedEvents} from '@/controllers/SmartFileBuilder/handleBuilderReceivedEvents';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {FlowService} from '@/model/services/FlowService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {rootStore} from '@/stores/rootStore';
import {builderMenus} from './builderMenus';
import {builderSheetEvents} from './builderSheetEvents';

const {getSmartFileBuilderData, setSmartFileBuilderData, setSmartFileBuilderDataOnLoad} = SmartFileBuilderBridge;
/**
 * One set of callbacks serves all tests, because the callbacks read the builder data of 'f' when
 * they're called, not when they're created.
 */
const events = builderSheetEvents('f');

let page: ReturnType<typeof fakePage>;
// The commands that come from starting the page are read and dropped here, so that a test's exact
// list holds only what its own action sent.
beforeEach(() => {
  clearPendingChanges();
  page = fakePage();
  page.start();
  page.hear();
  setSmartFileBuilderDataOnLoad('f');
});

/**
 * The second element of each entry is the command as JSON text. It's parsed so that tests can
 * compare names and data rather than strings.
 */
const sent = () => page.hear().map(([, command]) => JSON.parse(String(command)));
/**
 * The spread comes last, so a test's `type` replaces the empty default while the id stays 'b'.
 */
const openLibraryOf = (block: object) =>
  setSmartFileBuilderData('f', {viewState: ViewState.ImageLibrary, block: {block_id: 'b', type: '', ...block}});

test.each([
  {type: TBlockType.ImageBlock, shouldNotSelectRoot: false},
  {type: TBlockType.InvoiceServiceItemImageBlock, shouldNotSelectRoot: true},
])('a member can close the photo library of an empty $type without choosing a photo', ({type, shouldNotSelectRoot}) => {
  openLibraryOf({type, image: {}});
  events.onImageLibraryClose();
  expect(getSmartFileBuilderData('f')).toMatchObject({viewState: ViewState.BottomView, block: null});
  // The whole list is compared, so a second command would fail the test. Only the invoice item's
  // image block passes true for `shouldNotSelectRoot`.
  expect(sent()).toEqual([{eventName: 'unselect_block', eventData: {shouldNotSelectRoot}}]);
});

test('a member who stays in the builder with unpublished changes can select the same block again', () => {
  setSmartFileBuilderData('f', {viewState: ViewState.PublishConfirm, block: {block_id: 'b', type: ''}});
  events.onPublishConfirmClose();
  expect(getSmartFileBuilderData('f')).toMatchObject({viewState: ViewState.BottomView, block: null});
  // Clearing the block in the app isn't enough: the page keeps its own selection, so exactly one
  // unselect command has to reach it.
  expect(sent().map(({eventName}) => eventName)).toEqual(['unselect_block']);
});

test('after a member has chosen a photo, its settings open before the web page has confirmed it', () => {
  openLibraryOf({type: TBlockType.ImageBlock, image: {}});
  events.onImageSelected({_id: 'i', url: '/i.jpg'});
  events.onImageLibraryClose();
  // The fake page hasn't answered, so the block view can only open if the chosen image already
  // counts in the block that `onImageLibraryClose` reads. Otherwise the block would be unselected.
  expect(getSmartFileBuilderData('f').viewState).toBe(ViewState.BlockView);
  expect(sent().map(({eventName}) => eventName)).toEqual(['update_block']);
});

test.each([
  {picture: 'with the width of its layout', styles: {width: 48}, resize_ratio: 1},
  {picture: 'without a width', styles: {}, resize_ratio: 0.7},
])('a new photo in a round image $picture gets the resize ratio $resize_ratio', ({styles, resize_ratio}) => {
  // The former image is round with ratio 1. With `styles.width` 48 that ratio is passed on and
  // stays 1. Without a width it's left out of the crop, and the new picture gets 0.7.
  openLibraryOf({type: TBlockType.ImageBlock, styles, image: {url: '/a.jpg', crop_ratio: 'Circle', resize_ratio: 1}});
  events.onImageSelected({_id: 'i', url: '/i.jpg', width: 300, height: 200});
  expect(sent()[0].eventData.block.image).toMatchObject({url: '/i.jpg', position_w: 200, resize_ratio});
});

function cancelScheduledSend() {
  vi.spyOn(NavigationAdapter, 'showOverlay').mockImplementation(async ({component}) => {
    (component as {passProps: {data: {cancelScheduleSend(): void}}}).passProps.data.cancelScheduleSend();
    return true;
  });
  rootStore.flowStore.createOrUpdate({id: 'f', status: 'draft', scheduledToBeSent: '2030-03-05T10:00:00Z'});
  builderMenus({componentId: 'builder', flowId: 'f', close() {}}).onNavigateToEdit();
}

function publishChanges() {
  rootStore.flowStore.createOrUpdate({id: 'f', status: 'sent'});
  // The file is already sent, so publishing here means publishing edits, which needs the forced
  // edit state.
  setSmartFileBuilderData('f', {isForceEdit: true});
  const eventData = {isValid: true, shouldPublish: true};
  handleBuilderReceivedEvents({eventName: 'flow_validation_status', eventData}, {flowId: 'f'} as never);
}

// All three commands share one expectation: the wait ends after a time limit, and the app fetches
// the file again because the command may still have taken effect.
test.each([
  {command: 'publish_flow', act: publishChanges},
  {command: 'merge_flow_revisions', act: events.onMergeChanges},
  {command: 'cancel_schedule_send', act: cancelScheduledSend},
])(
  'if the web page does not respond to $command, the member sees a message and the current file',
  async ({command, act}) => {
    vi.useFakeTimers();
    vi.spyOn(NavigationAdapter, 'showLightBox').mockResolvedValue(true as never);
    // The array is shared between cases and emptied in place. The later match also compares its
    // length, so an old alert would fail it.
    shownAlerts.length = 0;
    // Only a new fetch can bring the title 'Changed' into the store, which makes the title proof
    // of the refresh.
    vi.spyOn(FlowService, 'getFlow').mockResolvedValueOnce({_id: 'f', title: 'Changed'});
    act();
    expect(sent().at(-1)?.eventName).toBe(command);
    expect(LoadingViewController.isWanted).toBe(true);
    vi.advanceTimersByTime(20_000);
    expect(LoadingViewController.isWanted).toBe(false);
    expect(shownAlerts).toMatchObject([{message: 'We didn’t get a response. Check the file before you try again.'}]);
    vi.useRealTimers();
    await vi.waitFor(() => expect(rootStore.flowStore.getFlowById('f')?.title).toBe('Changed'));
    // The store outlives the case. With the old title left in place, the next case would pass
    // without any fetch.
    rootStore.flowStore.createOrUpdate({id: 'f', title: ''});
  },
);
