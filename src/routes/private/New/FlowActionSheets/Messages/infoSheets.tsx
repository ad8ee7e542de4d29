/*
 * Defines notices with a single button, all built on `InfoSheet`. Each exported sheet receives
 * only a `componentId` from navigation and adds its own texts. An optional event name decides
 * whether the sheet is tracked: with it, both opening and tapping the button are reported, and
 * without it neither is.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {trackAction} from '../track';

interface InfoSheetProps {
  componentId: string;
  title: string;
  text: string;
  /** The name of the analytics event for opening the sheet, and the start of the name for closing it. */
  event?: string;
}

/**
 * Sent as the page name with both events, so that opening and closing can be matched.
 */
const PAYMENT_PAGE = 'flow_invoice_payment_block';
/**
 * Joins texts with an empty line between them: 'a' and 'b' become 'a\n\nb'. A single text stays as
 * it is.
 */
const paragraphs = (...texts: string[]) => texts.join('\n\n');

function InfoSheet({componentId, title, text, event}: InfoSheetProps) {
  // Without an `event`, `analytics` is undefined, which leaves the load event out.
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: {},
    analytics: event ? {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: event, pageName: PAYMENT_PAGE} : undefined,
  });
  // Tracks the tap and then closes the sheet. Closing it in another way doesn't pass through here,
  // so no `_close` event is sent. For example, `card_on_file_learn_more` becomes
  // `card_on_file_learn_more_close`.
  const onGotIt = () => {
    if (event) trackAction(`${event}_close`, {page: PAYMENT_PAGE});
    providerProps.close();
  };
  return (
    <ConfirmDeclineActionSheet
      actionSheetRef={wrapperProps.actionSheetRef}
      title={title}
      text={text}
      confirmButtonText="GOT IT"
      onDone={onGotIt}
      onClose={wrapperProps.onClosed}
    />
  );
}

/**
 * Keeps `title`, `text` and `event` out of the props that navigation can pass.
 */
type ScreenProps = Pick<InfoSheetProps, 'componentId'>;

export const CantPublishWithoutChanges = (screen: ScreenProps) => (
  <InfoSheet {...screen} title="No changes to publish" text="You haven’t made any new changes to the file." />
);

export const RequireAutopayActionSheet = (screen: ScreenProps) => (
  <InfoSheet
    {...screen}
    title="Want clients to use Autopay?"
    text={paragraphs(
      'Clients can only make automatic payments if their card details are securely on file.',
      'Visit the company settings on your computer to enable card-on-file payments',
    )}
    event="enable_card_on_file_autopay"
  />
);

export const CardOnFileLearnMoreActionSheet = (screen: ScreenProps) => (
  <InfoSheet
    {...screen}
    title="Card-on-file payments"
    text={paragraphs(
      'Clients can securely keep their card details on file - for repeat payments & to opt-in to Autopay. ',
      'Visit the company settings on your computer to enable card-on-file payments.',
    )}
    event="card_on_file_learn_more"
  />
);

/**
 * Passes no `event`, so this refusal isn't tracked.
 */
export const DisableDeletePaidPaymentActionSheet = (screen: ScreenProps) => (
  <InfoSheet
    {...screen}
    title="Cannot delete payment"
    text="You cannot delete an invoice/payment that’s already been paid, but you can delete upcoming payments."
  />
);
