/*
 * Plays the web page's part: hear sends a message through handleBuilderReceivedEvents, and the
 * tests then look at the builder's data, the overlay, the notices and the commands sent back to
 * the page. These live outside the single test, so beforeEach resets them. The store of files
 * isn't reset there, so a test that depends on a file's status sets it first.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {fakePage} from '@/bridge/testing';
import {ViewState} from '@/constants/ViewState';
import {createOnce} from '@/core/createOnce';
import {FlowService} from '@/model/services/FlowService';
import {watchNotices} from '@/model/testing';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {rootStore} from '@/stores/rootStore';
import type {BuilderEventContext} from './BuilderEvent';
import {handleBuilderReceivedEvents} from './handleBuilderReceivedEvents';
import {SmartFileBuilderBridge} from './SmartFileBuilderBridge';

const notices = watchNotices();

const {getSmartFileBuilderData, setSmartFileBuilderData, setSmartFileBuilderDataOnLoad} = SmartFileBuilderBridge;
/**
 * The callbacks are mocks, so a test can see what the screen was asked to do without a real
 * screen. The object is shared by all tests, and so are the calls it has counted.
 */
const context = {
  flowId: 'f',
  componentId: 'builder',
  flowAnalyticsParams: {smart_file_load_type: 'exists', workspace_load_type: 'exists'},
  isEdit: true,
  isOnboardingPreCustomizing: false,
  attachToEmail: vi.fn(),
  closeWithoutPublish: vi.fn(),
  informParticipantsByEmail: vi.fn(),
  closeSmartFile: vi.fn(),
} satisfies BuilderEventContext;

const state = () => getSmartFileBuilderData('f');
/**
 * Without eventData, the handler gets undefined here and falls back to an empty object, as for a
 * page message that carries no data.
 */
const hear = (eventName: string, eventData?: object) => handleBuilderReceivedEvents({eventName, eventData}, context);

let page: ReturnType<typeof fakePage>;
let opened: {name: string; data?: object}[];
beforeEach(() => {
  LoadingViewController.dismissLoading();
  // Forgets the calls counted on the shared context. Otherwise toHaveBeenCalledOnce would also
  // count calls from earlier tests.
  vi.clearAllMocks();
  notices.clear();
  setSmartFileBuilderDataOnLoad('f');
  page = fakePage();
  page.start();
  // hear() hands over the commands collected since the last call. This call discards those from
  // the start, so that a test sees only the ones it causes.
  page.hear();
  opened = [];
  // Records each overlay instead of showing it. push returns the new length, so the first overlay
  // gives 1 > 0 and the promise resolves to true, as if the overlay had opened.
  vi.spyOn(NavigationAdapter, 'showOverlay').mockImplementation(async ({component}) => {
    const {name, passProps} = component as {name: string; passProps?: {data?: object}};
    return opened.push({name, data: passProps?.data}) > 0;
  });
});

const INVOICE = {page_id: 'p2', isInvoiceContainerBlock: true, isPaymentPage: true};
/**
 * Only the second page has flags, so the expected isFlowContainInvoice and isPaymentPage can come
 * from no other page.
 */
const PAGES = {pages: [{page_id: 'p1'}, INVOICE], selectedPage: INVOICE};
const {BottomView, BlockView, Loading} = ViewState;

// Each row sends one message and compares only the fields it lists. The last row uses
// 'constructor', a name that every plain object inherits: it must not be taken for a handler, so
// the view stays as it was.
test.each([
  {
    event: 'page_loaded',
    data: PAGES,
    shows: {
      isPageReady: true,
      isFlowContainInvoice: true,
      isPaymentPage: true,
      selectedPage: INVOICE,
      viewState: BlockView,
    },
  },
  {
    event: 'pages_list',
    data: {pages: [], selectedPage: INVOICE},
    shows: {selectedPage: null, viewState: ViewState.PageSelect},
  },
  {
    event: 'block_selected',
    data: {block: {type: 'text_block'}},
    shows: {block: {type: 'text_block', block_name: 'Text'}, viewState: BlockView, isEditFieldBarShown: false},
  },
  {
    event: 'service_image_clicked',
    data: {block: {type: 'invoice_service_item_block'}},
    shows: {block: {type: 'invoice_service_item_block', block_name: 'Edit item image'}},
  },
  {
    event: 'smart_field_clicked',
    data: {smartFieldData: {type: 'field', field_id: '1'}, blockId: 'b'},
    shows: {
      block: {
        type: 'field',
        field_id: '1',
        blockId: 'b',
        initialValue: '',
        smartFieldList: undefined,
        block_name: 'Smart Field',
      },
      viewState: ViewState.SmartField,
    },
  },
  {event: 'smart_field_clicked', data: {smartFieldData: {type: 'other'}}, shows: {viewState: BlockView, block: null}},
  {event: 'smart_box_clicked', data: {type: 'services_recap'}, shows: {viewState: ViewState.ServicesRecap}},
  {
    event: 'open_edit_block_warning',
    data: {blockType: {blockType: 'contract'}},
    shows: {viewState: ViewState.EditSignedContract},
  },
  {event: 'open_edit_block_warning', data: {blockType: {blockType: 'invoice'}}, shows: {viewState: BlockView}},
  {event: 'exit_preview', data: {isInPreview: {isInPreview: true}}, shows: {viewState: BlockView}},
  {event: 'exit_preview', data: {isInPreview: true}, shows: {viewState: BottomView}},
  {event: 'close_modal', data: {}, shows: {viewState: BlockView}},
  {event: 'finished_cancel_schedule_send', data: {status: 'edit'}, shows: {isForceEdit: true, viewState: BottomView}},
  {event: 'constructor', data: {}, shows: {viewState: BlockView}},
])('after $event $data the builder shows $shows', ({event, data, shows}) => {
  // Starts with an open block sheet and a visible bar. A row that expects BottomView or a hidden
  // bar thus proves a change, and a row that expects BlockView proves that the sheet was left
  // open.
  setSmartFileBuilderData('f', {viewState: BlockView, isEditFieldBarShown: true});
  hear(event, data);
  expect(state()).toMatchObject(shows);
});

test('a sheet that the member opens before the page has saved the typed text stays open', () => {
  // Pairs of the view before and after the message. Only the block's sheet gives way to the bottom
  // bar; the other two were opened by the member in the meantime and must stay.
  for (const [opened, left] of [
    [BlockView, BottomView],
    [ViewState.AddComposition, ViewState.AddComposition],
    [ViewState.PublishConfirm, ViewState.PublishConfirm],
  ]) {
    setSmartFileBuilderData('f', {viewState: opened});
    hear('unselect_all_done');
    expect(state().viewState).toBe(left);
  }
});

test("a loaded file shows its bar once, and later events don't close an open sheet", () => {
  expect(state().viewState).toBe(Loading);
  hear('qn_app_flow_loaded');
  expect(state().viewState).toBe(BottomView);
  expect(page.hear()).toEqual([]);

  // The page was reloaded below an open sheet.
  setSmartFileBuilderData('f', {isForceEdit: true});
  hear('root_create_block_clicked');
  // The file is being edited but the reloaded page reports the tab 'responses', so the page is
  // told to change its tab, while the open sheet stays.
  hear('qn_app_flow_loaded', {tab: 'responses'});
  expect(state().viewState).toBe(ViewState.AddComposition);
  expect(page.hear()).toEqual([['nativeEvent', expect.stringContaining('go_to_tab')]]);

  // A preview of the file was open above its builder.
  setSmartFileBuilderData('f', {isForceEdit: false, viewState: ViewState.Idle});
  // Here the page is already on the tab 'edit'. The builder follows it by turning isForceEdit on,
  // and no command is needed.
  hear('qn_app_flow_loaded', {tab: 'edit'});
  expect(state()).toMatchObject({isForceEdit: true, viewState: BottomView});
  expect(page.hear()).toEqual([]);
});

test('a reloaded page selects the block of an open sheet again, and the sheet stays open', () => {
  // Each collected entry is a pair whose second part is the command as JSON text. Calling this
  // also empties the collection, so each check covers only the commands since the previous one.
  const commands = () => page.hear().map(([, command]) => JSON.parse(String(command)));
  const block = {block_id: 'b', type: 'payment_schedule_block'};
  // Both views belong to the sheets that need a selected block, so after the reload the page is
  // asked to go to block 'b' again.
  for (const viewState of [BlockView, ViewState.ImageLibrary]) {
    setSmartFileBuilderData('f', {isForceEdit: true, viewState, block});
    hear('qn_app_flow_loaded', {tab: 'edit'});
    expect(commands()).toEqual([{eventName: 'go_to_block', eventData: {blockId: 'b'}}]);
    // The page's answer carries newer data. It replaces the block's data in the open sheet, but
    // counts as an update and not as a new selection, so ImageLibrary doesn't turn into BlockView.
    hear('block_selected', {block: {...block, grandTotal: 5}});
    expect(state()).toMatchObject({viewState, block: {grandTotal: 5, isPaymentScheduleUpdate: true}});
  }

  // The member closes the sheet before the page has responded.
  hear('qn_app_flow_loaded', {tab: 'edit'});
  // No sheet waits for the block any more when the answer arrives. It must not open one again, and
  // the page is told to drop the selection it has just made.
  setSmartFileBuilderData('f', {viewState: BottomView, block: null});
  hear('block_selected', {block});
  expect(state()).toMatchObject({viewState: BottomView, block: null});
  expect(commands().map(({eventName}) => eventName)).toEqual(['go_to_block', 'unselect_block']);

  // With no block sheet open, the reload asks for nothing. The next block_selected is therefore an
  // ordinary selection by the member and opens the sheet.
  hear('qn_app_flow_loaded', {tab: 'edit'});
  expect(commands()).toEqual([]);
  hear('block_selected', {block});
  expect(state().viewState).toBe(BlockView);
});

test('the block of the payment schedule says whether it was updated or selected, and can open the payments', () => {
  const block = {type: 'payment_schedule_block'};
  hear('block_selected', {block});
  expect(state().block).toMatchObject({goToResponses: context.closeWithoutPublish});
  // After a selection the property is absent, not false; only the update below adds it.
  expect(state().block).not.toHaveProperty('isPaymentScheduleUpdate');
  hear('block_updated', {block});
  expect(state().block).toHaveProperty('isPaymentScheduleUpdate', true);
});

test.each([
  {event: 'smart_field_clicked', data: {smartFieldData: {type: 'field', field_id: '1'}, blockId: 'b'}},
  {event: 'smart_box_clicked', data: {type: 'payments_recap', blockId: 'b', invoicePageId: 'p2'}},
  {event: 'edit_field', data: {fieldLabel: 'Description', blockId: 'b'}},
])('a sheet that $event has opened keeps its data when a change of the block fails', ({event, data}) => {
  hear(event, data);
  const {block} = state();
  hear('server_error', {type: 'flow_save_error', message: 'Not saved'});
  hear('block_updated', {block: {block_id: 'b', type: 'text_block'}});
  // toBe compares identity: the sheet must keep the very object it was opened with, and an equal
  // copy would fail here.
  expect(state().block).toBe(block);
});

// A valid file is shared unless it is being edited and has already left the draft status. Only
// that case, the third row, needs publishing.
test.each([
  {isForceEdit: false, status: 'sent', isShared: true},
  {isForceEdit: true, status: 'draft', isShared: true},
  {isForceEdit: true, status: 'sent', isShared: false},
])('a valid file ($status, edited: $isForceEdit) is shared: $isShared, or else published', given => {
  rootStore.flowStore.createOrUpdate({id: 'f', status: given.status});
  setSmartFileBuilderData('f', {isForceEdit: given.isForceEdit});
  // Neither an invalid result nor a check that was made without the wish to publish may share the
  // file.
  hear('flow_validation_status', {isValid: false});
  hear('flow_validation_only', {isValid: true, shouldPublish: false});
  expect(context.attachToEmail).not.toHaveBeenCalled();

  hear('flow_validation_status', {isValid: true, shouldPublish: true});
  expect(context.attachToEmail).toHaveBeenCalledTimes(given.isShared ? 1 : 0);
  // Sharing goes through the screen's callback and sends the page nothing, while publishing sends
  // the page exactly one command.
  expect(page.hear()).toHaveLength(given.isShared ? 0 : 1);
});

// Each row starts in the Loading view from beforeEach, so Loading as a result means that the view
// wasn't touched. The unknown type in the last row must still close the overlay.
test.each([
  {publishType: 'flowPublished', status: 'sent', viewState: ViewState.InformParticipantsConfirm},
  {publishType: 'flowPublished', status: 'draft', viewState: Loading, calls: context.closeWithoutPublish},
  {publishType: 'mergeAndReview', status: 'sent', viewState: ViewState.ClientChanges},
  {publishType: 'shareUpdatesEmail', status: 'sent', viewState: Loading, calls: context.informParticipantsByEmail},
  {publishType: 'something new', status: 'sent', viewState: Loading},
])('the response $publishType for a $status file closes the overlay', ({publishType, status, viewState, calls}) => {
  rootStore.flowStore.createOrUpdate({id: 'f', status});
  LoadingViewController.showLoading();
  hear('publish_flow', {publishType});
  expect(state().viewState).toBe(viewState);
  expect(LoadingViewController.isWanted).toBe(false);
  if (calls) expect(calls).toHaveBeenCalledOnce();
});

test.each([
  {what: "a client's changes are merged", event: 'merge_flow_revisions', isCovered: true},
  {what: 'a payment is marked as paid', event: 'update_in_responses_done', isCovered: true},
  {what: 'the contract is closed', event: 'close_modal', isCovered: false},
  {what: 'a phone gets its page back from the contract', event: 'qn_app_flow_loaded', isCovered: false},
])("after $what, the file's new status is loaded", async ({event, isCovered}) => {
  rootStore.flowStore.createOrUpdate({id: 'f', status: 'in_progress'});
  // The store says 'in_progress' and the service answers 'completed' once, so the status can
  // change only if the handler really loads the file again.
  vi.spyOn(FlowService, 'getFlow').mockResolvedValueOnce({_id: 'f', status: 'completed'});
  // endContract returns early without this flag, so the two rows about the contract would load
  // nothing.
  setSmartFileBuilderData('f', {isContractPing: true});
  if (isCovered) LoadingViewController.showLoading();
  hear(event);
  expect(LoadingViewController.isWanted).toBe(false);
  // The handlers don't wait for the reload, so the new status appears some time after hear has
  // returned.
  await vi.waitFor(() => expect(rootStore.flowStore.getFlowById('f')?.status).toBe('completed'));
});

test('the bottom bar returns when the page of an edited field is replaced by another page', () => {
  hear('edit_field', {fieldLabel: 'Price', fieldId: 'service_quantity_and_price'});
  expect(state().viewState).toBe(ViewState.EditField);
  // The same message leaves an open block sheet alone in the table above, but a field's editor has
  // lost its field with the page.
  hear('page_loaded', PAGES);
  expect(state()).toMatchObject({viewState: BottomView, isEditFieldBarShown: false});
});

test('a file counts as incomplete until all its pages are valid', () => {
  hear('flow_validation_status', {isValid: false});
  hear('page_loaded', {
    pages: [
      {page_id: 'p1', isValid: true},
      {page_id: 'p2', isValid: false},
    ],
  });
  // One invalid page is enough to keep the earlier false. Once both pages are valid, the next
  // message with a list of pages sets it to true.
  expect(state().isFlowValidationCheckPassed).toBe(false);
  hear('block_unselected', {
    pages: [
      {page_id: 'p1', isValid: true},
      {page_id: 'p2', isValid: true},
    ],
  });
  expect(state().isFlowValidationCheckPassed).toBe(true);
});

test('each time a member edits a completed file, a message says what publishing changes for clients', () => {
  // The message appears after a delay, which the test skips by moving the clock forward by 1000
  // ms.
  vi.useFakeTimers();
  rootStore.flowStore.createOrUpdate({id: 'f', status: 'completed'});
  const enter = () => {
    // The member has left the editor with the sheet "Publish changes?", which must not open again.
    setSmartFileBuilderData('f', {isForceEdit: false, viewState: ViewState.PublishConfirm});
    hear('navigate_to_edit', {});
    const first = state().viewState;
    vi.advanceTimersByTime(1000);
    return [first, state().viewState];
  };
  const shown = [ViewState.Idle, ViewState.EditCompletedFlowMessage];
  // Entering twice proves that the message isn't limited to the first time. Each time the old
  // sheet is gone at once, and the message follows.
  expect([enter(), enter()]).toEqual([shown, shown]);
  // Later tests poll and wait for promises, which needs the real clock.
  vi.useRealTimers();
});

test('a cancelled scheduled send is removed from the file, and a file that was sent in the meantime is loaded again', async () => {
  const sent = {_id: 'f', title: 'Gala', status: 'sent', scheduled_to_be_sent: null};
  const getFlow = vi.spyOn(FlowService, 'getFlow').mockResolvedValue(sent);
  rootStore.flowStore.createOrUpdate({
    id: 'f',
    title: 'Gala',
    status: 'draft',
    scheduledToBeSent: '2030-03-05T10:00:00Z',
  });
  hear('finished_cancel_schedule_send', {status: 'error'});
  expect(notices.texts()).toEqual(['Failed removing scheduled send of Gala File']);
  // The error has started a reload but its answer isn't there yet, so the schedule is still
  // stored.
  expect(rootStore.flowStore.getFlowById('f')?.scheduledToBeSent).toBeTruthy();
  hear('finished_cancel_schedule_send', {status: 'edit'});
  // This holds right after hear, because forgetSchedule changes the stored file without waiting
  // for the server. The status 'sent' arrives later, with the reload.
  expect(rootStore.flowStore.getFlowById('f')?.scheduledToBeSent).toBeNull();
  await expect.poll(() => rootStore.flowStore.getFlowById('f')?.status).toBe('sent');
  getFlow.mockRestore();
});

test("an error of the page is shown and closes the loading overlay, and only a file that can't be loaded closes", () => {
  LoadingViewController.showLoading();
  hear('server_error', {type: 'flow_save_error', message: 'Not saved'});
  expect(LoadingViewController.isWanted).toBe(false);
  expect(notices.texts()).toEqual(['Not saved']);
  expect(context.closeSmartFile).not.toHaveBeenCalled();
  // Both types show their message, but after this one there is no file to work on, so the screen
  // closes.
  hear('server_error', {type: 'flow_loaded_error', message: 'Gone'});
  expect(context.closeSmartFile).toHaveBeenCalledOnce();
});

test('the options of a payment open with its file and a currency', () => {
  hear('open_payment_options', {blockData: {paymentBlocks: [{paymentIndex: 2}], totalNumberOfPayments: 3}});
  // The message has no currency, so 'USD' is the fallback. Fields of the sheet that aren't listed
  // here don't matter to the check.
  const data = {paymentIndex: 2, totalPayments: 3, payment: {paymentIndex: 2, currency: 'USD'}, flowId: 'f'};
  expect(opened).toEqual([
    {name: 'private/flow/view/invoice/payment/item/options', data: expect.objectContaining(data)},
  ]);
});

test("a copy that the page has created isn't mistaken for a new file whose response was lost", async () => {
  const onServer: {_id: string}[] = [];
  // The first attempt fails in a way that leaves open whether the server has created the file, so
  // the second attempt first looks for it there.
  const create = vi.fn().mockRejectedValueOnce({error: 1001}).mockResolvedValue({_id: 'wanted'});
  const createFile = () =>
    createOnce<{_id: string}>({
      name: 'file',
      create,
      knownIds: () => [],
      // Returns any file on the server whose id isn't known yet. The copy would fit this and be
      // returned in place of 'wanted', unless the message below makes its id known.
      find: async known => onServer.find(({_id}) => !known.has(_id)),
    });
  await expect(createFile()).rejects.toBeDefined();
  const copy = {_id: crypto.randomUUID()};
  onServer.push(copy);
  hear('navigate_to_edit', {newSmartFileId: copy._id});
  expect(await createFile()).toEqual({_id: 'wanted'});
});
