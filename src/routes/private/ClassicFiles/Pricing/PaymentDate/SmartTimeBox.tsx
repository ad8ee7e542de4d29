/*
 * Edits a copy of a smart date made of an amount, a unit and a relation. Each field replaces one
 * part of the local state and keeps the other two, and nothing reaches the caller until DONE is
 * pressed. DONE is disabled unless the amount is a whole number above zero. Pressing outside the
 * box closes it and drops the edits.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {SmartDate} from '@/controllers/ClassicFiles/paymentRules';
import {ChoiceField} from '@/src/app/Components/fields/ChoiceField';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {isCount, RELATIONS, UNITS} from './smartDates';

interface SmartTimeBoxProps {
  start: SmartDate;
  onSubmit(smartDate: SmartDate): void;
  onClose(): void;
}

const units = Object.keys(UNITS);
/**
 * Object.keys is typed as plain strings, so the cast restores the relation type. It holds because
 * RELATIONS is typed to have exactly those keys. Their order there is the order of the choices.
 */
const relations = Object.keys(RELATIONS) as SmartDate['relevance'][];

export function SmartTimeBox({start, onSubmit, onClose}: SmartTimeBoxProps) {
  // The start value is read on the first render only, so a new start prop doesn't overwrite what
  // is being edited.
  const [date, setDate] = useState(start);
  // The text field and isCount both need a string. Typed text is stored as it is, so an empty or
  // invalid amount can stand in the field while DONE is disabled.
  const amount = String(date.amount);
  // The answer is handed over before the box closes. The amount goes out in the form it has in the
  // state, which is a string once the member has typed in the field.
  const submit = () => {
    onSubmit(date);
    onClose();
  };
  // The full-size Pressable comes first so that the box is drawn above it and takes its own
  // presses. It's kept out of accessibility and tab focus because it has no content to announce.
  return (
    <>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <View role="dialog" aria-modal aria-label="Smart date" style={styles.box}>
        <PaperText accessibilityRole="header" style={[Typography.title20, styles.title]}>
          Smart date
        </PaperText>
        <View style={styles.row}>
          <View style={styles.count}>
            <PresetTextInput
              disableErrorView
              label="How many"
              inputMode="numeric"
              value={amount}
              onChangeText={text => setDate({...date, amount: text})}
            />
          </View>
          <View style={styles.unit}>
            <ChoiceField
              page="smart_date"
              label="Time frame"
              values={units}
              labelOf={unit => UNITS[unit]}
              value={date.unitType}
              onChange={unitType => setDate({...date, unitType})}
            />
          </View>
        </View>
        <ChoiceField
          page="smart_date"
          label="Relative to"
          values={relations}
          labelOf={relation => RELATIONS[relation]}
          value={date.relevance}
          onChange={relevance => setDate({...date, relevance})}
        />
        <Pressable
          accessibilityRole="button"
          disabled={!isCount(amount)}
          onPress={submit}
          style={({pressed}) => [styles.done, (pressed || !isCount(amount)) && styles.pale]}
        >
          <PaperText style={[Typography.title14, styles.doneText]}>DONE</PaperText>
        </Pressable>
      </View>
    </>
  );
}

/**
 * On a screen 390 wide the box is 350, which leaves 302 inside the padding. After the gap of 10,
 * the flex values share 292 as about 97 for the amount and 195 for the unit.
 */
const styles = StyleSheet.create({
  box: {width: SCREEN._WIDTH - 40, padding: 24, paddingBottom: 10, borderRadius: 8, backgroundColor: Colors.WHITE._ONE},
  title: {fontWeight: '500'},
  row: {flexDirection: 'row', gap: 10, marginTop: 10},
  count: {flex: 1},
  unit: {flex: 2},
  done: {alignSelf: 'flex-end', minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  doneText: {fontWeight: '500', letterSpacing: 0.5, color: Colors._QUILLNEST},
  pale: {opacity: 0.6},
});
