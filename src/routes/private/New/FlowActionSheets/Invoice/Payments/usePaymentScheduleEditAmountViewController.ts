/*
 * Holds the state behind a sheet that edits how one invoice payment is calculated: the chosen
 * method, plus a separate text for each method that takes a typed amount. The current text, its
 * error and the dirty flag are derived again on each render. Focus, key press and text change
 * share a ref, and each relies on the one before it having run. `onDone` passes the result to the
 * schedule controller only if it is valid and differs from what was there at opening.
 */
import {useEffect, useRef, useState} from 'react';
import type {TextInput, TextInputKeyPressEvent} from 'react-native';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {InvoicePaymentsScheduleController} from '@/controllers/SmartFileBuilder/InvoicePaymentsScheduleController';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {showAlert} from '@/platform/dialogs';
import {focusLater} from '@/platform/keyboard/focusLater';
import {trackAction} from '../../track';
import {useOverlaySheet} from '../../useOverlaySheet';
import {amountFault, CALCULATION_METHODS, openingTexts, typedValue} from './paymentAmount';
import {trackError} from './trackError';

const {FIXED, DIVIDE_EQUALLY} = EAmountCalcType;
const NOTHING_LEFT =
  "You can't use a custom amount since the current grand total is entirely covered by other payments.";

/** Waits until the sheet has opened. Before that, the keyboard would push the sheet while it slides up. */
const FOCUS_AFTER_MS = 500;

export function usePaymentScheduleEditAmountViewController(componentId: string, payment: InvoicePaymentRecord) {
  const {sheetProps, answer} = useOverlaySheet(componentId);
  const {remainedMaxCustom: most, amountCalcType, blockId} = payment;
  const inputRef = useRef<TextInput>(null);
  const [method, setMethod] = useState(amountCalcType);
  // State without a setter keeps the texts of the first render, so `isDirty` still compares with
  // them after typing.
  const [opened] = useState(() => openingTexts(payment));
  const [texts, setTexts] = useState(opened);
  /**
   * Whether the field has just got the focus. The first typed character then replaces the whole text, for example "5%",
   * even if it's a 5 again.
   */
  const isSelected = useRef(false);

  const text = method === DIVIDE_EQUALLY ? '' : texts[method];
  const error = method === DIVIDE_EQUALLY ? '' : amountFault(method, text, most);
  // A new method is a change by itself, even with no text. Retyping the opening text under the
  // same method is not.
  const isDirty = method !== amountCalcType || (method !== DIVIDE_EQUALLY && text !== opened[method]);

  useEffect(() => {
    // A maximum of zero and a missing one both bring up the alert. The effect then goes on, so the
    // field still gets the focus.
    if (method === FIXED && !most) showAlert(NOTHING_LEFT);
    if (method === DIVIDE_EQUALLY) return;
    return focusLater(() => inputRef.current, FOCUS_AFTER_MS);
  }, [method, most]);

  const onDone = answer(() => {
    if (error || !isDirty) {
      trackError('edit_amount', {type: error ? 'error' : 'no change'});
      return;
    }
    // Spreading `false` adds no keys, so dividing equally sends just the method. FIXED adds
    // `fixedAmount`, and the remaining method adds `percentage`.
    const value = method !== DIVIDE_EQUALLY && {
      [method === FIXED ? 'fixedAmount' : 'percentage']: typedValue(text),
    };
    InvoicePaymentsScheduleController.updateInvoicePaymentAmount(blockId, {amountCalcType: method, ...value});
    trackAction('edit_amount', {type: CALCULATION_METHODS[method]});
  });

  return {
    sheetProps,
    inputRef,
    method,
    setMethod,
    text,
    error,
    onDone,
    onFocus() {
      isSelected.current = true;
    },
    onKeyPress({nativeEvent}: TextInputKeyPressEvent) {
      // The key press arrives before the text change. Clearing the flag here makes a Backspace
      // right after focusing count as an ordinary edit instead of a replacement.
      if (nativeEvent.key === 'Backspace') isSelected.current = false;
    },
    onInputValueChange(typed: string) {
      const next = SmartFilesUtil.setPaymentScheduleEditAmountInputText(text, typed, method, isSelected.current);
      isSelected.current = false;
      // Only the current method's text is replaced, so switching methods and back again restores
      // what was typed.
      setTexts({...texts, [method]: next});
    },
  };
}
