/*
 * Draws the form for recording a payment or refund: method, refunded amount, date, note and the
 * submit button. All values, errors and handlers come from `form`, and the wording comes from
 * TextsByMarkType, so this page holds no state and does no checks. The amount field and the advice
 * on refunds appear for refunds, and the note for the other payment method. Choosing a date is
 * left to the parent, which turns to its day page.
 */
import {StyleSheet, View} from 'react-native';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {type EmarkAsType, paymentMethodTabs} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {openExternalUrl} from '@/core/openExternalUrl';
import {dismissKeyboard} from '@/platform/keyboard';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {TextsByMarkType} from './markAsTexts';
import type {useMarkAsPaidOrRefundedViewController} from './useMarkAsPaidOrRefundedViewController';

interface MainPageProps {
  /**
   * Derived from the hook, so a change in what it returns shows up here as a type error. Only the
   * type is imported; the hook itself runs in the parent.
   */
  form: ReturnType<typeof useMarkAsPaidOrRefundedViewController>;
  markAsType: EmarkAsType;
  onPressDate(): void;
}

const {_MARK_AS_PAID} = TestIds.FLOW.BUILDER.INVOICE.PAYMENT_SCHEDULE.PAYMENT_ITEM_OPTIONS;

export function MarkAsPaidOrRefundedMainPage({form, markAsType, onPressDate}: MainPageProps) {
  const texts = TextsByMarkType[markAsType];
  // The sheet lets taps through without closing the keyboard
  // (`keyboardShouldPersistTaps="always"`), so it has to be dismissed by hand. Otherwise it could
  // stay up while the day page is shown.
  const chooseDate = () => {
    dismissKeyboard();
    onPressDate();
  };

  // ControlTabs works with positions and the form with methods, so `paymentMethodTabs` translates
  // both ways: a press on tab 1 stores the method at index 1, and the next render finds 1 again
  // with `indexOf`. The refund and note fields are checked separately, so both can be on the page
  // at once. The button joins its text and the form's price with a space.
  return (
    <>
      <FlowActionSheetHeader title={texts.headerText} onClose={form.close} />
      <View style={styles.body}>
        <PaperText style={Typography.title16}>{texts.paymentMethodText}</PaperText>
        <ControlTabs
          values={paymentMethodTabs}
          selectedIndex={paymentMethodTabs.indexOf(form.method)}
          onTabPress={index => form.setMethod(paymentMethodTabs[index])}
          tabsContainerStyle={styles.tabs}
        />
        {form.isRefund ? (
          <PresetTextInput
            label="Refunded amount"
            inputMode="decimal"
            value={form.refundText}
            onChangeText={form.onChangeRefund}
            error={form.refundError}
            hint={form.originalPayment}
          />
        ) : null}
        <ClickableTextInput
          label={texts.madeOnText}
          value={formatWithPattern(form.madeOn, DateFormats.MONTH_DATE_YEAR_FORMAT)}
          icon="calendar"
          disableErrorView
          onPress={chooseDate}
        />
        {form.isOther ? (
          <PresetTextInput
            autoFocus
            label="Note for your records"
            placeholder={texts.recordPlaceholderText}
            value={form.note}
            onChangeText={form.onChangeNote}
            error={form.hasNoteError ? texts.recordErrorReasonText : undefined}
          />
        ) : null}
        {form.isRefund ? <RefundRisk /> : null}
        <QNActionButton
          size="large"
          text={`${texts.actionButtonText} ${form.price}`}
          onPress={form.onSubmit}
          customContainerStyle={styles.button}
          testID={_MARK_AS_PAID}
        />
      </View>
    </>
  );
}

/**
 * The link is nested in the text so that it flows with the sentence and takes presses on its own
 * words only. The explicit space before it is needed because JSX drops the whitespace around a
 * line break.
 */
const RefundRisk = () => (
  <PaperText style={[Typography.body14, styles.risk]}>
    Avoid unnecessary risk, only offer refunds on transactions made via Quillnest.{' '}
    <PaperText accessibilityRole="link" style={styles.link} onPress={() => void openExternalUrl(URLS._REFUNDS_BY_HAND)}>
      Learn about refunds
    </PaperText>
  </PaperText>
);

/**
 * The gap of 8 separates all parts of the form; the margins add to it, which puts the button 20
 * below what precedes it.
 */
const styles = StyleSheet.create({
  body: {gap: 8, paddingHorizontal: 15, paddingTop: 8, paddingBottom: 24},
  tabs: {marginTop: 4, marginBottom: 2},
  risk: {marginTop: 2, color: Colors.GREY._TWO},
  link: {textDecorationLine: 'underline'},
  button: {marginTop: 12},
});
