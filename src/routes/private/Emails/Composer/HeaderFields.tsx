/*
 * Draws the fields above the email's text: the scheduled time if there is one, the recipients and
 * the subject. It keeps no state of its own: a typed subject goes to the composer through
 * `setSubject` and comes back as the new value. The subject is also linked to the text, because
 * focusing it calls `text.onLeft` and submitting it calls `text.focusContent`.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatDate} from '@/core/date/formatDate';
import {returnKeyProps} from '@/platform/richTextEditor/returnKeyProps';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {useComposerScreenViewController} from './useComposerScreenViewController';

/**
 * Derived from what the hook returns, so a change there is type-checked here without a second list
 * of fields. The import is type-only and doesn't load the hook at runtime.
 */
export type Composer = ReturnType<typeof useComposerScreenViewController>;

export function HeaderFields({composer}: {composer: Composer}) {
  const {text, time, recipients, addUser, subject, setSubject, subjectField} = composer;
  // Without a scheduled time the whole row is left out. Otherwise, pressing the time opens the
  // schedule again, and the cross cancels it.
  const {scheduledToBeSent, openScheduleEmail, cancelScheduleSend} = time;

  // In the subject input, `returnKeyProps` is spread after the handlers and before the style. A
  // prop of the same name in it would therefore replace a handler, but not the style.
  return (
    <View style={styles.fields}>
      {scheduledToBeSent ? (
        <View style={styles.row}>
          <Pressable accessibilityRole="button" onPress={openScheduleEmail} style={styles.time}>
            <Icon name="clock" color={Colors.BLUE._THREE} />
            <PaperText style={Typography.body16}>{formatDate(scheduledToBeSent, 'MMM D, hh:mm')}</PaperText>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Remove scheduled time"
            onPress={cancelScheduleSend}
            style={styles.remove}
          >
            <Icon name="close-16" color={Colors.GREY._TWO} />
          </Pressable>
        </View>
      ) : null}
      <Pressable accessibilityRole="button" onPress={addUser} style={({pressed}) => pressed && styles.pressed}>
        <Line label="TO">
          <PaperText numberOfLines={2} style={[Typography.body16, styles.value, styles.people]}>
            {recipients}
          </PaperText>
        </Line>
      </Pressable>
      <Line label="SUBJECT">
        <TextInput
          ref={subjectField}
          accessibilityLabel="Subject"
          autoFocus
          placeholder="Subject"
          placeholderTextColor={Colors.GREY._TWO}
          value={subject}
          onChangeText={setSubject}
          onFocus={text.onLeft}
          onSubmitEditing={text.focusContent}
          {...returnKeyProps}
          style={[Typography.body16, styles.value, styles.input]}
        />
      </Line>
    </View>
  );
}

/**
 * The label has a fixed width of 74 and doesn't shrink, so the values of both fields start at the
 * same horizontal position.
 */
const Line = ({label, children}: {label: string; children: ReactNode}) => (
  <View style={styles.row}>
    <PaperText style={[Typography.subtitle12, styles.label]}>{label}</PaperText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  fields: {paddingHorizontal: 14},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
  },
  label: {width: 74, flexShrink: 0, letterSpacing: 0.4, color: Colors.GREY._TWO},
  value: {flex: 1, minWidth: 0, color: Colors.BLACK._TWO},
  people: {marginVertical: 8},
  input: {height: 48, padding: 0, outlineWidth: 0},
  time: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48},
  remove: {width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
