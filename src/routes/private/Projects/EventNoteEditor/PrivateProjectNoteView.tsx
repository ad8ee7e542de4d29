/*
 * Shows one note with its time, a delete button and a text field that saves as the member types.
 * The text on screen lives in local state, and each change also goes to the note's saver, which is
 * flushed when the field loses the focus. Deleting is left to the parent.
 */
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, TextInput, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {TIME_FORMAT} from '@/constants/AppConstants/TIME_FORMAT';
import {Colors} from '@/constants/Colors';
import type {NoteSaver} from '@/controllers/Projects/NoteSaver';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {NonRealmNote} from '@/model/entities/NonRealmNote';
import {afterAnimations} from '@/platform/animation';
import {Icon} from '@/src/app/Components/images/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface PrivateProjectNoteViewProps {
  note: NonRealmNote;
  saver: NoteSaver;
  /** Whether the member has just added this note. Its field then gets the focus. */
  isNew: boolean;
  deleteItem(note: NonRealmNote): void;
}

export function PrivateProjectNoteView({note, saver, isNew, deleteItem}: PrivateProjectNoteViewProps) {
  // Text that the saver still holds is newer than the stored note, so it comes first. An unsaved
  // empty string also wins, as `??` skips just null and undefined: a note that the member has
  // cleared doesn't show its old text again.
  const [text, setText] = useState(() => saver.unsavedText ?? note.text ?? '');
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInput>(null);
  const time = formatWithPattern(note.createdAt, TIME_FORMAT._NOTES).toUpperCase();

  useOnMount(() => {
    // Text left over from an earlier mount is handed to the saver again. The comparison with
    // `undefined` lets an empty text through too.
    if (saver.unsavedText !== undefined) saver.write(saver.unsavedText);
    // The focus waits for running animations. The row may be gone by then, hence the optional
    // call.
    if (isNew) void afterAnimations().then(() => field.current?.focus());
  });

  return (
    <View style={[styles.note, isFocused && styles.focused]}>
      <View style={styles.line}>
        <PaperText style={[Typography.caption12, styles.time]}>{time}</PaperText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Delete note from ${time}`}
          onPress={() => deleteItem(note)}
          style={({pressed}) => [styles.trash, pressed && styles.pressed]}
        >
          <Icon name="trash-16" size={20} color={Colors.GREY._THREE} />
        </Pressable>
      </View>
      <TextInput
        ref={field}
        accessibilityLabel={`Note from ${time}`}
        multiline
        autoCorrect
        autoCapitalize="sentences"
        placeholder="Your text here"
        placeholderTextColor={Colors.GREY._TWO}
        selectionColor={Colors.BLACK._TWO}
        value={text}
        onChangeText={changed => {
          setText(changed);
          saver.write(changed);
        }}
        onFocus={() => setFocused(true)}
        onBlur={() => {
          setFocused(false);
          void saver.flush();
        }}
        style={styles.text}
      />
    </View>
  );
}

/**
 * The trash icon is 20 wide, and a padding of 12 on each side makes its touch area 44. The
 * negative margin of the same size keeps the line from growing with it.
 */
const styles = StyleSheet.create({
  note: {marginHorizontal: 5, marginBottom: 16, paddingHorizontal: 10, paddingVertical: 14, borderRadius: 4},
  focused: {backgroundColor: Colors.WHITE._TWO},
  line: {flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6},
  trash: {padding: 12, margin: -12},
  time: {color: Colors.GREY._TWO},
  pressed: {opacity: 0.6},
  text: {
    minHeight: 44,
    padding: 0,
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.BLACK._TWO,
    textAlignVertical: 'top',
    outlineWidth: 0,
  },
});
