/*
 * Edits or removes the discount of an invoice. The typed text and the calculation type are local
 * state, from which the number, the error and the permission to save are derived on each render.
 * Nothing is sent until SAVE or REMOVE DISCOUNT is pressed, and both go through the same `save`
 * function, which writes the discount and its type together.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TBlockType} from '@/constants/BlockEnums';
import {CalculationTypes, CalculationTypesArray} from '@/constants/CalculationTypes';
import {Colors} from '@/constants/Colors';
import {parseAmount, parsePercentage} from '@/core/common/parseAmount';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {FlowActionSheet} from '../../FlowActionSheet';
import {useOverlaySheet} from '../../useOverlaySheet';
import {useTrackLoad} from '../../useTrackLoad';
import {AbsoluteRelativeAmountInput, type CalculationType} from './AbsoluteRelativeAmountInput';

const PAGE = 'edit_discount';
const {RELATIVE} = CalculationTypes;

/**
 * Binds the block type, so that `sendChange` can call the command with just the block and the
 * changed places.
 */
const command = (block: ReportedBlock, places: string[]) =>
  FlowBuilderCommands.updateInvoiceAppearanceSummaryBlock(block, places, TBlockType.InvoiceBlock);

interface EditDiscountProps {
  componentId: string;
  /** `block` is the invoice's summary. */
  data: {block: ReportedBlock};
}

export function InvoiceSummaryEditDiscountActionSheet({componentId, data: {block}}: EditDiscountProps) {
  const {sheetProps, answer} = useOverlaySheet(componentId);
  const {discount, discount_type: opened} = block.invoice_summary;
  // Without a discount, or with a type that isn't in the array, the sheet starts with the relative
  // calculation.
  const [calculation, setCalculation] = useState<CalculationType>(
    () => CalculationTypesArray.find(({type}) => type === opened) ?? RELATIVE,
  );
  // A missing discount leaves the field empty, while a discount of 0 is shown as “0”.
  const [amount, setAmount] = useState(String(discount ?? ''));
  useTrackLoad(PAGE);

  const value = calculation === RELATIVE ? parsePercentage(amount) : parseAmount(amount);
  // The limit applies to percentages alone: 120 is refused as a percentage but accepted as an
  // absolute amount. Switching the tab therefore sets or clears the error without any typing.
  const error = calculation === RELATIVE && value !== undefined && value > 100 ? 'Must be 100% or lower' : undefined;
  // Text without a number gives no error message, yet it still keeps SAVE disabled.
  const isPossible = value !== undefined && value >= 0 && !error;

  // Called while rendering, it returns the press handler and sends nothing yet. A `type` of null
  // means removal, which stores a discount of 0 and also picks the tracked action. The `value ??
  // 0` passed for SAVE satisfies the type, since the button is disabled when there is no value.
  const save = (newDiscount: number, type: string | null) =>
    answer(() => {
      const action = type ? 'save_discount' : 'remove_discount';
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, action, {page: PAGE});
      const changes = {'invoice_summary.discount': newDiscount, 'invoice_summary.discount_type': type};
      sendChange(block, changes, command);
    });

  return (
    <FlowActionSheet {...sheetProps} withOverlay title="Edit discount">
      <View style={styles.body}>
        <View style={styles.amount}>
          <AbsoluteRelativeAmountInput
            calculationType={calculation}
            setCalculationType={setCalculation}
            amount={amount}
            setAmount={setAmount}
            error={error}
          />
        </View>
        <QNActionButton size="large" text="SAVE" disabled={!isPossible} onPress={save(value ?? 0, calculation.type)} />
        {opened ? (
          <QNActionButton
            size="large"
            theme="secondary destructive"
            text="REMOVE DISCOUNT"
            CustomLeftElement={<Icon name="trash-16" color={Colors._QUILLNEST_RED} />}
            onPress={save(0, null)}
          />
        ) : null}
      </View>
    </FlowActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingBottom: 24, gap: 16},
  /** Leaves room for the field's error message. */
  amount: {marginBottom: 8},
});
