/*
 * Keeps a draft of one payment's due date in three states: the chosen kind, a calendar date and a
 * smart date. Pressing a row sets the kind and, for the custom and smart kinds, opens a dialog
 * that can fill in the matching value. The draft stays local until leave compares it with the
 * incoming dateData and passes a difference to onDateChosen. The screen's back button id is
 * registered together with leave, so going back is what hands the choice over.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {PAYMENT_DATES} from '@/constants/AppConstants/PAYMENT_DATES';
import {Colors} from '@/constants/Colors';
import {_PAYMENT_DATES} from '@/constants/DomainConstants/_PAYMENT_DATES';
import {PaymentController} from '@/controllers/ClassicFiles/PaymentController';
import {type PayableType, type PaymentDateData, showSmartTimeLightBox} from '@/controllers/ClassicFiles/payableScreens';
import type {SmartDate} from '@/controllers/ClassicFiles/paymentRules';
import {ordinalSuffixOf} from '@/core/common/counts';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {pickDate} from '@/platform/dateDialogs';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {payableNames} from '../payableNames';
import {usePricingScreen} from '../usePricingScreen';
import {FIRST_SMART_DATE} from './smartDates';

interface PaymentDateProps {
  componentId: string;
  data: PaymentDateData & {type: PayableType};
}

const {_CUSTOM_DATE, _SMART_DATE, _PROJECT_DATE, _MID_PROJECT} = PAYMENT_DATES;
/**
 * Taken off the controller, this function is called without PaymentController as its `this`, so it
 * must not depend on one.
 */
const {_getPresentationDate} = PaymentController;

/** Lets the member choose when a payment is due. The choice is saved when the member leaves the screen. */
export function PaymentDate({componentId, data}: PaymentDateProps) {
  const {type, dateData, projectDates, index, onDateChosen} = data;
  // Tests the kind that came in with dateData, not the current selection. The initial states below
  // need this, because the type of extraData depends on that kind and each cast holds only after
  // the matching check.
  const isKind = (kind: string) => dateData.dueDateType === kind;
  const [dueDateType, setType] = useState(dateData.dueDateType);
  const [customDate, setCustomDate] = useState(() => (isKind(_CUSTOM_DATE) ? (dateData.extraData as Date) : undefined));
  // Without a saved smart date the draft starts at FIRST_SMART_DATE, 1 week before the project
  // date, so the smart kind has a complete value even if its dialog is closed without an answer.
  const [smartDate, setSmartDate] = useState(() =>
    isKind(_SMART_DATE) ? (dateData.extraData as SmartDate) : FIRST_SMART_DATE,
  );
  const {title, screens} = payableNames(data);
  const answer = useSinglePress(() => NavigationAdapter.pop(componentId));

  const leave = answer(() => {
    const change = PaymentController.wasThereAChangeInDate({dueDateType, customDate, smartDate}, dateData);
    // Nothing is reported when the draft equals the saved date. A change made while the project
    // has no start date is marked isTbd, whichever kind was chosen.
    if (change) onDateChosen({...change, isTbd: !projectDates.start});
  });
  usePricingScreen(componentId, `${title} Payment Date Screen View`, screens.PAYMENT_PLAN.DATE._BACK, leave);

  // The kind is set before a dialog opens, so the row is already highlighted behind it and stays
  // selected if the dialog gives no value. The smart dialog writes its answer straight into
  // smartDate, so opening it again starts from the last answer.
  const select = async (kind: string) => {
    setType(kind);
    if (kind === _SMART_DATE) void showSmartTimeLightBox(type, smartDate, setSmartDate);
    if (kind !== _CUSTOM_DATE) return;
    // The picker opens at the date chosen earlier, or today if there is none. An empty result
    // keeps the earlier date.
    const chosen = await pickDate(customDate ?? new Date());
    if (chosen) setCustomDate(chosen);
  };
  // Rows look up their bracketed date here by kind. The smart kind has no entry, so its row shows
  // the title alone, as does a custom row before a date is picked.
  const details: Record<string, string | undefined> = {
    [_CUSTOM_DATE]: customDate && _getPresentationDate(customDate),
    [_PROJECT_DATE]: _getPresentationDate(projectDates.start),
    [_MID_PROJECT]: _getPresentationDate(projectDates.mid),
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PaperText accessibilityRole="header" style={[Typography.display24, styles.title]}>
        {`When is the ${ordinalSuffixOf(index)}\npayment due?`}
      </PaperText>
      {_PAYMENT_DATES.map(({type: kind, title: text}) => (
        <ChoiceRow key={kind} isSelected={kind === dueDateType} onPress={() => void select(kind)}>
          <PaperText style={[Typography.body18, styles.text, kind === dueDateType && styles.selected]}>
            {text}
            {details[kind] ? <PaperText style={styles.detail}>{` (${details[kind]})`}</PaperText> : null}
          </PaperText>
        </ChoiceRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {paddingTop: 16, paddingBottom: 32},
  title: {marginBottom: 18, paddingHorizontal: 14},
  text: {flex: 1, color: Colors.GREY._TWO},
  selected: {fontWeight: '600', color: Colors.BLACK._TWO},
  detail: {fontWeight: '400', color: Colors.GREY._TWO},
});
