/*
 * Loads a received payment, keeps what the sheet shows, and handles the member's choice about an
 * instant deposit. The payment itself lives in the store behind `data`, and `show` copies it into
 * the state after loading and after a claim. Loading runs once on mounting and ends in the
 * content, in the "error" status, or in closing the sheet with a notice. Later steps search the
 * store again rather than rely on the copy, and work that ends after unmounting is dropped.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Crashes} from '@/constants/Crashes';
import {withFailureNotice} from '@/controllers/App/openWithFailureNotice';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {FirebaseController} from '@/core/FirebaseController';
import {IntercomController} from '@/core/IntercomController';
import {isDeleted} from '@/core/isDeleted';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {notices} from '@/navigation/notices';
import {showAlert} from '@/platform/dialogs';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PAYMENT_STATE, paymentStateOf} from './paymentState';
import {type FoundPayment, findPayment, type ItemContainer, type PaymentData} from './receivedPayment';

interface Shown {
  /** "error" means that the payment no longer exists. */
  status: 'loading' | 'idle' | 'error';
  /**
   * A plain number, because it starts as `NOT_SET` and later holds a value of `PAYMENT_STATE`.
   */
  paymentState: number;
  itemContainer?: ItemContainer;
  /**
   * Milliseconds on the device clock, comparable with `Date.now()`.
   */
  offerEndsAt: number;
}

const {_MOBILE_4264} = Crashes.JIRA_ISSUES;
const CLAIM_SOURCE = 'mobile deposit now flow';

const track = (event: string, action: string, properties = {}) =>
  QNAnalyticsController.newTrackWithProperties(event, action, properties);

/** The report must not contain what the client has paid. */
function reportMissingIndex({item, invoice}: FoundPayment) {
  const {payment, paymentIndex} = item.paymentContainer;
  // Positions start at 1, so 0 counts as missing too. Only the two IDs are sent.
  if (!paymentIndex) FirebaseController.firebaseRecordError(`MOBILE-3905,\npaymentContainer: ${payment.id} ${invoice}`);
}

/** If the response is lost, loads the payment again to find out whether the deposit was started. */
async function claimDeposit(data: PaymentData, {item, file, invoice}: FoundPayment) {
  // A function, because the store can change between the two calls: the claim or the reload may
  // update the payment.
  const isPaidOut = () => findPayment(data)?.item.paymentContainer.payment.isPaidAndInstant;
  const isAccepted = await tryAndLog('Claiming an Instant Deposit', () =>
    data.claimInstantDeposit({
      id: file.id,
      paymentId: String(item.paymentContainer.payment.id),
      paymentInvoiceId: invoice,
      claimInstantDeposit: true,
      source: CLAIM_SOURCE,
    }),
  );
  // The reload is skipped if the claim has already marked the payment in the store as paid out.
  if (!isPaidOut()) await tryAndLog('Reading a payment again', data.refreshPaymentData);
  return isAccepted || isPaidOut();
}

export function usePayment({data, dismiss}: {data: PaymentData; dismiss(): void}) {
  const [shown, setShown] = useState<Shown>({
    status: 'loading',
    paymentState: PAYMENT_STATE.NOT_SET,
    offerEndsAt: Number.POSITIVE_INFINITY,
  });
  // A ref, so that a callback that is still waiting sees the change after unmounting.
  const isGone = useRef(false);
  const change = (changes: Partial<Shown>) => setShown(before => ({...before, ...changes}));

  const leave = () => {
    dismiss();
    notices.somethingWrong();
  };

  const leaveToReport = () => {
    dismiss();
    track(ANALYTICS_EVENT_NAMES._ERROR, 'payment_item_container_is_null');
    showAlert('Oops...', 'An error occurred please report it', [
      {text: 'Report', onPress: () => IntercomController.instance.openIntercomChat()},
      {text: 'Not now', style: 'cancel'},
    ]);
  };

  // Returns the payment only if it's shown. Otherwise `leave` has already closed the sheet and
  // told the member, so callers must not add a notice.
  const show = () => {
    const found = findPayment(data);
    if (!found) return leave();
    const {payment} = found.item.paymentContainer;
    // With 90 seconds left, the offer ends 90,000 ms from now. Missing seconds make it end at
    // once.
    const endsAt = Date.now() + (payment.secondsLeftForInstantDepositing ?? 0) * 1000;
    // The earliest end wins, and the initial infinity gives way to the first one. If 600 seconds
    // were left at loading and a claim fails 100 seconds later without new data, the new end would
    // be at 700, but 600 is kept.
    setShown(({offerEndsAt}) => ({
      status: 'idle',
      itemContainer: found.item,
      paymentState: paymentStateOf(payment, UserController.getConnectedUserEnt()?.instantPayoutSetup),
      // without a new response, the payment still has its old number of seconds
      offerEndsAt: Math.min(offerEndsAt, endsAt),
    }));
    return found;
  };

  const load = async () => {
    try {
      // Both must finish before `show`, which reads the member's `instantPayoutSetup` to choose
      // the state. A rejected payment request goes to the `catch` block below.
      await Promise.all([
        tryAndLog('Reading the member of a payment', () => UserController.refreshConnectedUser(true)),
        data.refreshPaymentData(),
      ]);
    } catch (error) {
      Log.error('A payment did not load', error);
      // If the member has closed the sheet meanwhile, neither a notice nor a second `dismiss`
      // should follow.
      if (isGone.current) return;
      if (isDeleted(error)) change({status: 'error'});
      else leave();
      return;
    }
    if (isGone.current) return;
    const found = show();
    if (found) reportMissingIndex(found);
  };

  useOnMount(() => {
    QNAnalyticsController.startScreen('Payment Screen View');
    // The event is sent before loading, when the real state isn't known yet.
    track(ANALYTICS_EVENT_NAMES._LOAD, 'payment_notification', {type: PAYMENT_STATE.NOT_SET});
    void load();
    return () => {
      isGone.current = true;
    };
  });

  return {
    ...shown,
    // Called when the countdown ends. It changes only the state, so the payment stays on the
    // sheet.
    setIneligible: () => change({paymentState: PAYMENT_STATE.DEBIT_CARD_TOO_LATE}),

    async onPositivePress() {
      const found = findPayment(data);
      Log.log(_MOBILE_4264, 'UsePayment claimDeposit', true, CLAIM_SOURCE);
      Log.log(
        _MOBILE_4264,
        'UsePayment claimInstantDeposit',
        'claimInstantDeposit' in data ? 'exists' : 'does not exist',
      );
      Log.log(_MOBILE_4264, 'UsePayment itemContainer', found ? 'exists' : 'does not exist');
      // The payment can have left the store since it was shown. Nothing is claimed then, and the
      // member is offered a chat to report it.
      if (!found) return leaveToReport();
      const {amount = 0, tipPaid} = found.item.paymentContainer.payment;
      track(ANALYTICS_EVENT_NAMES._TAPPED, 'get_it_now', {amount_paid: amount + (tipPaid ?? 0)});
      hideInAppNotification();
      // `itemContainer` is kept, so only the bottom area changes to a spinner.
      change({status: 'loading'});
      const isClaimed = await claimDeposit(data, found);
      if (isGone.current) return;
      // `show` must run even after a failed claim, because it ends the "loading" status. The
      // notice is for a payment that is still shown but wasn't claimed.
      if (show() && !isClaimed) notices.somethingWrong();
    },

    onNegativePress() {
      track(ANALYTICS_EVENT_NAMES._TAPPED, 'opt_for_standard_deposit');
      dismiss();
    },
    onLearnMorePressed: () => void openExternalUrl(URLS._INSTANT_DEPOSIT),

    /** The timers also run after this component has unmounted. */
    openWorkspace() {
      // The workspace given with the data comes first, then the one of the file. Without either,
      // the press does nothing and the sheet stays open.
      const id = data.workspaceId || findPayment(data)?.file.workspaceId;
      const {eventName} = shown.itemContainer ?? {};
      if (!id) return;
      // The sheet closes after 100 ms and the workspace opens 900 ms later, so the two transitions
      // don't start together.
      setTimeout(dismiss, 100);
      setTimeout(
        () =>
          void withFailureNotice(() =>
            WorkspaceViewController.showWorkspaceWithJsonData({eventName, id, workspaceId: id}, 'payment'),
          ),
        1000,
      );
    },
  };
}

export type PaymentViewModel = ReturnType<typeof usePayment>;
