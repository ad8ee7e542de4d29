/*
 * Builds everything that the recap screen and its parts need on top of the general
 * `useFileScreen`. It adds the rules for sending, the warnings, the side screens and their
 * analytics, and returns them with the general screen's own fields as one object. A test invoice
 * changes the outcome in several places: no web page, no payer row, other analytics names and its
 * own send button.
 */
import {useEffect, useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {checkPaymentPlan} from '@/controllers/ClassicFiles/checkPaymentPlan';
import {FILE_KINDS} from '@/controllers/ClassicFiles/fileKinds';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {
  openItemList,
  openProposalContract,
  openViewGrandTotal,
  openViewPaymentPlan,
} from '@/controllers/ClassicFiles/payableScreens';
import {showAddRecipientAlert} from '@/controllers/ClassicFiles/payableSheets';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {warnAboutUnsupportedPayments} from '@/controllers/ClassicFiles/warnAboutUnsupportedPayments';
import {showAttachUserTo} from '@/controllers/Projects/attachUser';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useFileScreen} from '../Interact/useFileScreen';
import {useTestInvoice} from './useTestInvoice';

const {_ACTION, _TAPPED} = ANALYTICS_EVENT_NAMES;
const {_PROPOSAL} = WORKSPACE_FILES;
const PAGE = 'file_recap';

export function usePayableInteract(componentId: string, data: FileScreenData) {
  const {fileType} = data;
  const isProposal = fileType === _PROPOSAL;
  // Has to be known first, because the options of `useFileScreen` depend on it. It is `undefined`
  // for an ordinary file.
  const testInvoice = useTestInvoice(componentId, data);

  // `canSend` and `openContract` are function declarations, so they can be used here above their
  // definition. They read `file` and `workspace`, which are assigned only after this call returns,
  // so they must run later, not during it.
  const screen = useFileScreen(componentId, data, {
    screenName: testInvoice?.screenName ?? `${FILE_KINDS[fileType].title} Recap Screen View`,
    analyticsPage: testInvoice?.page ?? PAGE,
    hasPage: !testInvoice,
    canSend,
    onInvalidContract: () =>
      showAlert(
        'Contract is missing some values',
        '\nSome of the fields in the contract aren\'t filled out and you have marked them as "client can\'t edit". Fill a value or change their settings so the client can fill a value.',
        [{text: 'Go to contract', onPress: openContract}],
      ),
  });
  const {file, workspace, close} = screen;
  // The page name is only a default: `properties` comes after it and can replace it.
  const track = (event: string, action: string, properties?: object) =>
    QNAnalyticsController.newTrackWithProperties(event, action, {page: testInvoice?.page ?? PAGE, ...properties});

  // biome-ignore lint/correctness/useExhaustiveDependencies: tells the member once for each file
  useEffect(() => {
    if (file) warnAboutUnsupportedPayments(file, close);
  }, [file]);

  // A ref, because the cleanup on unmount must read the latest value, and a change needs no new
  // render.
  const isCovered = useRef(false);
  // The event carries true when the request begins and false when it ends, so each true needs a
  // later false to remove the cover.
  useAppEvent(EVENT.PAYABLE._ADD_BILL_TO, isAdding => {
    isCovered.current = isAdding;
    if (isAdding) LoadingViewController.showLoading();
    else LoadingViewController.dismissLoading();
  });
  // A link from another app can close this screen during the request. Nothing else would remove the cover then.
  useOnMount(() => () => isCovered.current && LoadingViewController.dismissLoading());

  function addParticipant() {
    if (!workspace || !file) return;
    // Only a proposal has a signee to update, so for an invoice `onAdded` stays `undefined`.
    void showAttachUserTo({
      workspaceId: workspace.id,
      text: 'Add participant',
      eventToSendOnAddId: EVENT.PAYABLE._ADD_BILL_TO,
      onAdded: isProposal ? id => WorkspaceFilesController.updateClientSignee(file.id, id, true) : undefined,
    });
  }

  function canSend() {
    // The recipient is checked before the payment plan. A missing workspace counts as having no
    // clients, and the alert gets `addParticipant` so that the member can add one from there.
    if (!workspace?.getClients().length) {
      showAddRecipientAlert(fileType, addParticipant);
      return false;
    }
    // Without a file there is no plan to check, so the answer is true.
    return !file || checkPaymentPlan(file);
  }

  function openContract() {
    if (!file || !workspace) return;
    track(_TAPPED, 'view_contract', {file_type: fileType, status: file.getFileStatus()});
    void openProposalContract(componentId, {fileId: file.id, workspaceId: workspace.id});
  }

  // The fields after `...screen` win over those of the same name in it. The test button appears
  // only if the file allows interaction; otherwise the usual buttons remain. `isEmpty` adds up
  // three counts, so a single payment with no items (0 + 0 + 1) is enough to enable the buttons.
  return {
    ...screen,
    buttons: testInvoice && file?.canInteract() ? {right: testInvoice.button(file, close)} : screen.buttons,
    page: PAGE,
    hasPage: !testInvoice,
    hasBillTo: !testInvoice,
    isEmpty: !file || file.getNumberOfPackages() + file.getTotalNumberOfItems() + file.getNumberOfPayments() <= 0,
    addParticipant,
    openContract: isProposal ? openContract : undefined,

    openItems() {
      if (!file) return;
      const type = file.getTotalNumberOfItems() > 0 ? 'list has items' : 'empty list';
      track(_ACTION, 'see_items_and_packages', {type});
      void openItemList(file);
    },
    openTotal() {
      // Tracked even if the file isn't there yet, unlike `openItems`, which needs the file to
      // choose its `type`.
      track(_ACTION, 'see_grand_total');
      if (file) void openViewGrandTotal(file);
    },
    openPlan(view: {initialScrollIndex?: number; addItemOnOpen?: boolean} = {}) {
      track(_ACTION, 'see_payments');
      // `workspaceId` follows the spread, so `view` can't replace it. Called with no argument,
      // `view` is an empty object and the plan opens without a starting row.
      if (file) void openViewPaymentPlan(file, {...view, workspaceId: workspace?.id});
    },
  };
}

/**
 * Derived from the hook, so the child views see a new field as soon as it is returned above.
 */
export type PayableRecap = ReturnType<typeof usePayableInteract>;
