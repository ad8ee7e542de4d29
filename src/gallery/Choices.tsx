/*
 * Shows switches and checkboxes in lines with a label. One of each kind keeps its value in the
 * state of `Choices` and can be changed; the others have a fixed value.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PaperCheckbox} from '@/src/app/Components/fields/PaperCheckbox';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {PaperDivider} from '@/src/app/Components/lists/PaperDivider';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Section} from './Section';

/**
 * The label takes all the free width and so pushes the control to the right edge. It is a separate
 * text, which is why the controls repeat it as their `accessibilityLabel`.
 */
const Line = ({label, children}: {label: string; children: ReactNode}) => (
  <View style={styles.line}>
    <PaperText style={[Typography.body16, styles.label]}>{label}</PaperText>
    {children}
  </View>
);

export function Choices() {
  const [isOn, setOn] = useState(true);
  const [isDone, setDone] = useState(true);
  // The checkbox takes a word where the switch takes a boolean. Its press handler gets no new
  // value from here, so it flips `isDone` itself, while the switch hands its new value to `setOn`.
  const status = isDone ? 'checked' : 'unchecked';

  return (
    <Section name="Choices">
      <Line label="Minimize all day events">
        <PaperSwitch accessibilityLabel="Minimize all day events" value={isOn} onValueChange={setOn} />
      </Line>
      <Line label="Payments">
        <PaperSwitch accessibilityLabel="Payments" value={false} disabled />
      </Line>
      <PaperDivider />
      <Line label="Send final gallery">
        <PaperCheckbox accessibilityLabel="Send final gallery" status={status} onPress={() => setDone(!isDone)} />
      </Line>
      <Line label="Order album samples">
        <PaperCheckbox accessibilityLabel="Order album samples" status="unchecked" />
      </Line>
    </Section>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center'},
  label: {flex: 1},
});
