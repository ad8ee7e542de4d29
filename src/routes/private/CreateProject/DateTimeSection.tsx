/*
 * Shows the start and end of a project as two rows of date and time fields. Pressing a field opens
 * a menu that gets the name of an event instead of a callback for the chosen text. Listeners added
 * on mount receive that event and write the text into the form, from where it returns as the
 * field's value.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {openMomentMenu} from '@/controllers/Projects/openMomentMenu';
import {AppEventBus} from '@/core/AppEventBus';
import {ClickableTextInput} from '@/src/app/Components/ClickableTextInput';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import {useOnMount} from '@/src/app/Components/useOnMount';
import type {ProjectFormState} from './projectForm';

const FIELDS = {
  startDate: {kind: 'date', label: 'Start date'},
  startTime: {kind: 'time', label: 'Start time'},
  endDate: {kind: 'date', label: 'End date'},
  endTime: {kind: 'time', label: 'End time'},
} as const;

type FieldName = keyof typeof FIELDS;

const names = Object.keys(FIELDS) as FieldName[];
/**
 * Listening and emitting both take the name from here, so they can't drift apart: startDate gives
 * createProject.startDate.
 */
const eventOf = (name: FieldName) => `createProject.${name}`;

export function DateTimeSection({form: {values, errors, setFieldValue}}: {form: ProjectFormState}) {
  useOnMount(() => {
    const subscriptions = names.map(name =>
      AppEventBus.instance.addListener(eventOf(name), (text: string) => setFieldValue(name, text)),
    );
    // Without this the listeners would outlive the section and keep writing to its form.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  });

  // Called as a plain function. As a component defined in here it would be a new type on each
  // render, and React would remount the inputs.
  const field = (name: FieldName) => (
    <View style={FIELDS[name].kind === 'date' ? styles.date : styles.time}>
      <ClickableTextInput
        label={FIELDS[name].label}
        value={values[name]}
        error={errors[name]}
        onPress={() =>
          openMomentMenu({
            ...FIELDS[name],
            text: values[name],
            eventToEmit: eventOf(name),
            // Clearing doesn't go through the event but empties the field directly.
            onClear: () => setFieldValue(name, ''),
          })
        }
      />
    </View>
  );

  return (
    <>
      <View style={styles.row}>
        {field('startDate')}
        {field('startTime')}
        <PaperText style={[Typography.body16, styles.to]}>to</PaperText>
      </View>
      <View style={styles.row}>
        {field('endDate')}
        {field('endTime')}
        <View style={styles.to} />
      </View>
    </>
  );
}

/**
 * The shares add up to 6. In a row 376 wide, the two gaps leave 360, split into 180, 150 and 30.
 * The empty view in the second row takes the place of the word, so the columns line up.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8},
  date: {flex: 3},
  time: {flex: 2.5},
  to: {flex: 0.5, marginTop: 24, color: Colors.GREY._THREE},
});
