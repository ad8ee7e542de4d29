/*
 * Edits how the amount of one scheduled payment is calculated: as a fixed amount, as a percentage
 * or as an equal share of the total. The view controller hook holds the method, the text and the
 * error, and supplies the handlers, while this component maps the state to tabs and a field.
 * Nothing is saved from here directly; the sheet's done action calls the hook's onDone.
 */
import {StyleSheet, View} from 'react-native';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheet} from '../../FlowActionSheet';
import {CALCULATION_METHODS} from './paymentAmount';
import {usePaymentScheduleEditAmountViewController} from './usePaymentScheduleEditAmountViewController';

export interface EditedPayment {
  /** Starts with 1. */
  paymentIndex: number;
  /**
   * Used in the title and in the sentence about equal payments. PaymentScheduleEditDueDate takes
   * the same data.
   */
  totalPayments: number;
  payment: InvoicePaymentRecord;
}

/**
 * Keys and values of the same object come in the same order, so index n in methods belongs to tab
 * n. Both the selected tab and the pressed tab rely on this.
 */
const methods = Object.keys(CALCULATION_METHODS) as EAmountCalcType[];
const tabs = Object.values(CALCULATION_METHODS);

export function PaymentScheduleEditAmount({componentId, data}: {componentId: string; data: EditedPayment}) {
  const {paymentIndex, totalPayments, payment} = data;
  const {sheetProps, inputRef, method, setMethod, text, error, onDone, onFocus, onKeyPress, onInputValueChange} =
    usePaymentScheduleEditAmountViewController(componentId, payment);
  // A fixed amount can be typed only if remainedMaxCustom is present and not 0. A percentage stays
  // editable in either case. The method is also the key of the input, so switching between the two
  // mounts a new field.
  const isCustom = method === EAmountCalcType.FIXED;

  return (
    <FlowActionSheet
      {...sheetProps}
      withOverlay
      keyboardShouldPersistTaps="always"
      title={`Payment ${paymentIndex} of ${totalPayments}`}
      callbacks={{onDone}}
    >
      <ControlTabs
        values={tabs}
        selectedIndex={methods.indexOf(method)}
        onTabPress={index => setMethod(methods[index])}
      />
      <View style={styles.value}>
        {method === EAmountCalcType.DIVIDE_EQUALLY ? (
          <PaperText style={Typography.body16}>
            Total amount owed will be divided into {totalPayments} equal payments.
          </PaperText>
        ) : (
          <PresetTextInput
            key={method}
            inputRef={inputRef}
            label={isCustom ? 'Amount' : 'Percentage'}
            placeholder={isCustom ? '$0' : '0%'}
            inputMode="decimal"
            editable={!isCustom || !!payment.remainedMaxCustom}
            value={text}
            error={error}
            onFocus={onFocus}
            onKeyPress={onKeyPress}
            onChangeText={onInputValueChange}
            testID={TestIds.FLOW.BUILDER.INVOICE.PAYMENT_SCHEDULE._EDIT_AMOUNT_INPUT}
          />
        )}
      </View>
    </FlowActionSheet>
  );
}

/**
 * The fixed height keeps the sheet the same size when the sentence replaces the input.
 */
const styles = StyleSheet.create({value: {height: 116, paddingTop: 14}});
