/*
 * Renders the payment settings of an invoice, either as a page with its own header or as the
 * content of the pay block's sheet. The reported block is the source of each value shown, and a
 * change is sent to the web page as a command instead of being stored here. `isInvoice` selects
 * the parts that differ: header, type tabs and a link to the payment page for an invoice, or a
 * note about reminders and receipts for a pay block. Choices that can't be made open a message and
 * send no command.
 */
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {URLS} from '@/constants/AppConstants/URLS';
import {TBlockType} from '@/constants/BlockEnums';
import {Colors} from '@/constants/Colors';
import {FLOW_INVOICE_TYPES} from '@/constants/DomainConstants/FLOW_INVOICE_TYPES';
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {UserController} from '@/model/controllers/UserController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ErrorText, LinkText} from '../../Controls/ErrorText';
import {LineSeparator} from '../../Controls/LineSeparator';
import {OptionTabs} from '../../Controls/OptionTabs';
import {TextLink} from '../../Controls/TextLink';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {trackAction} from '../../track';
import {useTrackLoad} from '../../useTrackLoad';
import {PaymentSwitch} from './PaymentSwitch';
import {paymentMethods} from './paymentMethods';
import {VerticalSelection} from './VerticalSelection';

const PAGE = 'flow_invoice_payment_block';
/**
 * Each type serves as both the value and the label of its tab. The selected tab is fixed to
 * `SCHEDULED`, so pressing another one only opens the message from `showNotAvailable`.
 */
const invoiceTypes = Object.values(FLOW_INVOICE_TYPES).map(type => [type, type] as const);

const showNotAvailable = () =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.NotAvailableActionSheet});

/**
 * Runs when the member presses a method that `paymentMethods` has disabled, which means one that
 * includes bank transfer on a recurring invoice with short intervals. The methods in the block
 * stay as they were.
 */
const refuseBankTransfer = () =>
  void ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.GeneralErrorActionSheet},
    {
      textComponent: (
        <ErrorText>
          When invoice intervals are 10 days or less, you can only accept payments from clients via credit card.{' '}
          <LinkText url={URLS._RECURRING_INVOICES}>Learn more</LinkText>
        </ErrorText>
      ),
    },
  );

function showCardOnFile() {
  trackAction('go_to_card_on_file_learn_more', {page: PAGE});
  void PaymentViewActions.showCardOnFileLearnMoreActionSheet();
}

/**
 * Card on file is checked first, so a block that still has autopay on while card on file is off
 * gets the invitation to allow it, not the text about receipts. The autopay flag only chooses
 * between the other two notes.
 */
function noteBelow(hasCardOnFile: boolean, isAutopay: boolean) {
  if (!hasCardOnFile) return 'Allow secure card-on-file & Autopay payments—you’ll get paid faster.';
  return isAutopay
    ? 'A receipt will be sent to your client immediately after the autopay is processed'
    : 'A payment reminder will be sent to your client on the invoice due date';
}

interface PaymentOptionsProps {
  /** An invoice, or the pay block that belongs to it. */
  block: ReportedBlock;
  /** `onBack` and `onClose` are only set in the settings of an invoice. */
  onBack?(): void;
  /**
   * Called before the page moves to the payment block, so that the settings don't stay open on top
   * of it.
   */
  onClose?(): void;
}

/** All fields show the values that the web page has reported last. */
export function PaymentOptions({block, onBack, onClose}: PaymentOptionsProps) {
  const {type, chargeBlock, chargeContainerBlockId} = block;
  const isInvoice = type === TBlockType.InvoiceBlock;
  // A missing user or account counts as having no card on file, which leads to the "Learn More"
  // link and to the explanation when autopay is turned on.
  const hasCardOnFile = !!UserController.getConnectedUser(true)?.account?.cardOnFileEnabled;
  useTrackLoad(PAGE, {page: PAGE, source: isInvoice ? 'invoice_page' : 'payment_page'});

  // Callers give only key and value. The block's type is added here, so that the command always
  // carries the type of the block whose settings are open.
  const change = (...[key, value]: Parameters<typeof FlowBuilderCommands.updateChargeBlock>) =>
    injectJavaScript(FlowBuilderCommands.updateChargeBlock(key, value, type));
  // Without card on file, autopay can't be turned on, but it can still be turned off: if
  // `allow_autopay` is already true, the second condition lets the change through. With both
  // false, the explanation opens and no command is sent, so the reported value stays off. The
  // toggle is tracked before this check, so refused attempts are counted too.
  const onChangeAutopay = (isOn: boolean) => {
    trackAction('require_autopay_toggled', {page: PAGE});
    if (hasCardOnFile || chargeBlock.allow_autopay) change('allow_autopay', isOn);
    else void PaymentViewActions.showRequireAutoPayActionSheet();
  };
  // The link to this is only rendered for an invoice. The target is the container of the charge
  // block, not the charge block itself.
  const goToPaymentPage = () => {
    onClose?.();
    injectJavaScript(FlowBuilderCommands.goToBlock(chargeContainerBlockId));
  };

  return (
    <>
      {isInvoice ? <FlowActionSheetHeader title="Set payment options" onBack={onBack} /> : null}
      <View style={styles.body}>
        {isInvoice ? (
          <OptionTabs
            label="Invoice type"
            options={invoiceTypes}
            value={FLOW_INVOICE_TYPES.SCHEDULED}
            onChange={showNotAvailable}
          />
        ) : null}
        <PaperText style={[Typography.body16, styles.caption]}>Allow your clients to pay with</PaperText>
        <VerticalSelection
          data={paymentMethods(chargeBlock)}
          onSelect={({types}) => change('payment_method_types', types)}
          onPressDisabled={refuseBankTransfer}
        />
        {chargeBlock.isRecurring ? null : (
          <PaymentSwitch
            label="Client can leave a tip"
            value={!!chargeBlock.allow_gratuity}
            onValueChange={isOn => change('allow_gratuity', isOn)}
            infoTitle="Client must use Autopay"
            info="Let clients tip you after they enter their payment information."
          />
        )}
        <PaymentSwitch
          label="Require client to autopay"
          value={!!chargeBlock.allow_autopay}
          onValueChange={onChangeAutopay}
          infoTitle="Learn about requiring clients to autopay"
          info="Autopay automatically charges payments on the due dates defined in the payment schedule. Clients will be prompted to opt-in and must agree before auto-pay can take effect."
        />
        <LineSeparator />
        {isInvoice ? (
          <TextLink text="Go to Payment page" onPress={goToPaymentPage} />
        ) : (
          <View style={styles.note}>
            <Icon name="info" color={Colors.GREY._TWO} />
            <PaperText style={[Typography.body14, styles.noteText]}>
              {noteBelow(hasCardOnFile, !!chargeBlock.allow_autopay)}
            </PaperText>
          </View>
        )}
        {hasCardOnFile ? null : <TextLink text="Learn More" onPress={showCardOnFile} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 15, paddingBottom: 24},
  caption: {marginVertical: 10},
  note: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44},
  noteText: {flex: 1, color: Colors.GREY._TWO},
});
