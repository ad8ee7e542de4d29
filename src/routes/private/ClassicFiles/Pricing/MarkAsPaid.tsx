/*
 * Asks how and when a payment was made, then passes the answers to PayableController.markAsPaid.
 * The choices stay in local state until the button is pressed, and the written answer is used only
 * for the last method.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PayableController} from '@/controllers/ClassicFiles/PayableController';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {formatPriceWithCurrency} from '@/core/common/money';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {pickDate} from '@/platform/dateDialogs';
import {dismissKeyboard} from '@/platform/keyboard';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {payableNames} from './payableNames';
import {usePricingScreen} from './usePricingScreen';

interface MarkAsPaidProps {
  componentId: string;
  data: {fileId: string; payment(): NonRealmPayment; index: number};
}

/**
 * The position in this list is the selected tab, and the lower-case name is what gets sent. OTHER
 * has to follow if the order changes.
 */
const METHODS = ['Check', 'Cash', 'Other'];
const OTHER = 2;
const MIN_LENGTH = 3;

/** Marks a payment as paid that the client made outside of the app, for example in cash. */
export function MarkAsPaid({componentId, data}: MarkAsPaidProps) {
  const [file] = useState(() => getFileById(data.fileId));
  // The function itself is given to useState, which calls it for the first render. The file and
  // the payment then stay the same while the screen is open, so the amount on the button can't
  // switch to another payment.
  const [payment] = useState(data.payment);
  const [method, setMethod] = useState(0);
  const [date, setDate] = useState(() => new Date());
  const [text, setText] = useState('');
  const {title, screens} = payableNames(file);
  const leave = () => NavigationAdapter.pop(componentId);
  const answer = useSinglePress(leave);
  usePricingScreen(componentId, `${title} Mark As Paid `, screens.PAYMENT_PLAN.MARK_AS_PAID._BACK, leave);

  const chooseDate = async () => {
    dismissKeyboard();
    const chosen = await pickDate(date, 'Select payment date');
    // No date comes back if the member cancels, and the earlier choice remains.
    if (chosen) setDate(chosen);
  };
  const isOther = method === OTHER;
  // Nothing is sent if the file wasn't found. "Check" is sent as "check", while the text for
  // "Other" goes out as typed. A text written before switching back to another tab stays in the
  // state but isn't sent.
  const confirm = answer(() => {
    if (!file) return;
    void PayableController.markAsPaid(file, payment, {
      chargeDate: formatWithPattern(date, 'YYYY-MM-DD'),
      chargeDescription: isOther ? text : METHODS[method].toLowerCase(),
      index: data.index,
    });
  });

  // The minimum length applies only to "Other": "ab" keeps the button disabled and "wire" enables
  // it. The first two methods need no further input, because the date starts as today.
  return (
    <FormPage
      bottom={
        <QNActionButton
          size="large"
          isCapitalized={false}
          text={`MARK ${formatPriceWithCurrency(payment.getAskedTotal())} AS PAID`}
          disabled={isOther && text.length < MIN_LENGTH}
          onPress={confirm}
        />
      }
    >
      <View style={styles.heading}>
        <SettingsGroupTitle text="METHOD OF PAYMENT" />
      </View>
      <ControlTabs values={METHODS} selectedIndex={method} onTabPress={setMethod} />
      <View style={styles.heading}>
        <SettingsGroupTitle text="PAID ON" />
      </View>
      <ClickableTextInput
        disableErrorView
        icon="calendar"
        value={formatWithPattern(date, 'dddd MMM D YYYY')}
        onPress={() => void chooseDate()}
      />
      {isOther ? (
        <PresetTextInput autoFocus label="How did the client pay?" value={text} onChangeText={setText} />
      ) : null}
    </FormPage>
  );
}

/**
 * The negative margin lets the headings reach 14 further out on both sides than the fields of the
 * form.
 */
const styles = StyleSheet.create({heading: {marginHorizontal: -14}});
