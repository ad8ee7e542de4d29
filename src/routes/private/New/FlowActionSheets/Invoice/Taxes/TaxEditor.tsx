/*
 * Edits one tax of an invoice, either as a page of the settings pager or alone in its own sheet.
 * The tax is looked up once at mounting, and its name, value and calculation type are copied into
 * local state. Saving and removing share `write`, which collects the changes under the tax's place
 * in the summary and sends them after a delay. `onSave` is called later still, after a removal
 * too, so the parent needs no separate callback for it.
 */
import {useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {TBlockType} from '@/constants/BlockEnums';
import {CalculationTypes, CalculationTypesArray} from '@/constants/CalculationTypes';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {parseAmount, parsePercentage} from '@/core/common/parseAmount';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {trackAction} from '../../track';
import {useTrackLoad} from '../../useTrackLoad';
import {AbsoluteRelativeAmountInput, type CalculationType} from './AbsoluteRelativeAmountInput';
import {placeOf} from './taxPlaces';

const PAGE = 'invoice_edit_tax';

/** After “Save”, the change is sent when the sheet has stopped moving. Then the editor closes. */
const SEND_AFTER_MS = 300;
/**
 * Keep this above `SEND_AFTER_MS`, or the editor could leave before the change is sent.
 */
const LEAVE_AFTER_MS = 500;

interface TaxEditorProps {
  invoiceSummaryBlock: ReportedBlock;
  /** Undefined for a new tax. */
  taxId?: string;
  /** The id of the invoice item, if the editor was opened from the item's taxes. */
  blockId?: string;
  /** Whether the editor is the only page of its sheet. It then has a close button instead of a back button. */
  isFromSummary?: boolean;
  onSave(): void;
  onBack(): void;
}

/** Edits the name and rate of a tax, for the whole invoice. */
export function TaxEditor({invoiceSummaryBlock, taxId, blockId, isFromSummary, onSave, onBack}: TaxEditorProps) {
  // The initializer runs only at mounting. The place being edited therefore stays the same when a
  // new block is reported, and showing another `taxId` takes a new mount.
  const [{key, tax}] = useState(() => placeOf(invoiceSummaryBlock, taxId));
  const [label, setLabel] = useState(tax.label ?? '');
  // A missing value leaves the field empty, while a rate of 0 appears as “0”.
  const [amount, setAmount] = useState(String(tax.value ?? ''));
  // A new tax without a known type starts as a relative one.
  const [calculation, setCalculation] = useState<CalculationType>(
    () => CalculationTypesArray.find(({type}) => type === tax.type) ?? CalculationTypes.RELATIVE,
  );
  const amountField = useRef<TextInput>(null);
  useTrackLoad(PAGE);

  // Parsed again on each render, so changing the tab reinterprets the same text. An undefined
  // result disables SAVE but not REMOVE TAX.
  const value = calculation === CalculationTypes.RELATIVE ? parsePercentage(amount) : parseAmount(amount);
  // Both buttons share this one guard, so saving and removing can't each get a press of their own.
  const answer = useSinglePress(() => setTimeout(onSave, LEAVE_AFTER_MS));
  // Returns the press handler for one of the two buttons. `active` is the state that the tax shall
  // have afterwards: true for saving, false for removing.
  const write = (action: string, active: boolean) =>
    answer(() => {
      trackAction(action, {page: PAGE});
      const place = `invoice_summary.${key}`;
      // `active` is sent only if it changes: saving a tax that is already active leaves it out,
      // while saving an inactive one adds `active: true`. Name, type and value go along in either
      // case, even on removal. There the value can be null, because the text may not hold a
      // number.
      const changes = {
        ...(active !== !!tax.active && {[`${place}.active`]: active}),
        [`${place}.label`]: label,
        [`${place}.type`]: calculation.type,
        [`${place}.value`]: value ?? null,
      };
      // Passes `blockId` on to the command. It is undefined unless the editor was opened from an
      // item's taxes.
      const send = (block: ReportedBlock, places: string[]) =>
        FlowBuilderCommands.updateInvoiceAppearanceSummaryBlock(block, places, TBlockType.InvoiceBlock, blockId);
      // The values are those of the render in which the button was pressed, so typing during the
      // delay doesn't alter what is sent.
      setTimeout(() => sendChange(invoiceSummaryBlock, changes, send), SEND_AFTER_MS);
    });

  return (
    <>
      <FlowActionSheetHeader title="Edit Tax" {...(isFromSummary ? {onClose: onBack} : {onBack})} />
      <View style={styles.body}>
        <PaperText style={[Typography.body16, styles.note]}>
          Changing the tax name and value will change it everywhere in this invoice.
        </PaperText>
        <PresetTextInput
          label="Tax name"
          testID={TestIds.FLOW.BUILDER.INVOICE.DISPLAY._TAX_NAME}
          value={label}
          maxLength={12}
          disableErrorView
          next={amountField}
          onChangeText={setLabel}
        />
        <AbsoluteRelativeAmountInput
          inputRef={amountField}
          calculationType={calculation}
          setCalculationType={setCalculation}
          amount={amount}
          setAmount={setAmount}
        />
        <PaperText style={[Typography.body14, styles.note]}>{`Taxed items: ${tax.taxedItems ?? 0}`}</PaperText>
        {calculation === CalculationTypes.ABSOLUTE ? (
          <PaperText style={[Typography.body14, styles.note]}>
            The tax total remains the same regardless of whether or not you apply tax per item.
          </PaperText>
        ) : null}
        <QNActionButton size="large" text="SAVE" disabled={value === undefined} onPress={write('save_tax', true)} />
        {taxId ? (
          <QNActionButton
            size="large"
            theme="secondary destructive"
            text="REMOVE TAX"
            CustomLeftElement={<Icon name="trash-16" color={Colors._QUILLNEST_RED} />}
            onPress={write('remove_tax', false)}
          />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 15, paddingBottom: 24, gap: 12},
  note: {color: Colors.GREY._TWO},
});
