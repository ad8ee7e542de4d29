/*
 * Lets a member write and send a reply. The form state holds the text and ties it to a draft for
 * this post; sending hands the trimmed text to the parent and clears the field and the draft only
 * if the parent reports success. The control beside the field follows from that state: a spinner
 * while sending, SEND when there is text, and otherwise an icon that focuses the field.
 */
import {type RefObject, useState} from 'react';
import {Pressable, StyleSheet, TextInput, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ReplyBoxProps {
  /**
   * Owned by the parent, which can then focus the field too, as ISOFullView does from the reply
   * count.
   */
  ref: RefObject<TextInput | null>;
  postId: string;
  /**
   * Has to resolve to false on failure, which keeps the text for another try. A rejection would
   * skip the line that ends the saving state.
   */
  onSend(text: string): Promise<boolean>;
}

/** The field for a reply to a post. The text stays in the field until it was sent. */
export function ReplyBox({ref, postId, onSend}: ReplyBoxProps) {
  // The post's id is part of the draft key, so unfinished replies to different posts don't mix.
  const form = useFormState({initialValues: {text: ''}, draft: `reply.${postId}`});
  const {text} = form.values;
  const [isSaving, setIsSaving] = useState(false);
  // Spaces alone give an empty reply, so SEND isn't offered for them. The field keeps the
  // untrimmed text, as trimming it would swallow each space while typing.
  const reply = text.trim();

  // Saving starts before the await, which replaces SEND with the spinner and locks the field. That
  // prevents a second tap, and nothing typed meanwhile can be lost when the field is cleared.
  const send = async () => {
    setIsSaving(true);
    if (await onSend(reply)) {
      form.setFieldValue('text', '');
      form.forgetDraft();
    }
    setIsSaving(false);
  };

  return (
    <View style={styles.box}>
      <TextInput
        ref={ref}
        multiline
        accessibilityLabel="Reply"
        placeholder="Reply here…"
        placeholderTextColor={Colors.GREY._TWO}
        value={text}
        editable={!isSaving}
        onChangeText={form.handleChange('text')}
        style={styles.field}
      />
      {isSaving ? (
        <Spinner size={14} color={Colors._QUILLNEST} />
      ) : reply ? (
        <Pressable
          accessibilityRole="button"
          onPress={send}
          style={({pressed}) => [styles.send, pressed && styles.pressed]}
        >
          <PaperText style={[Typography.title16, styles.bold]}>SEND</PaperText>
        </Pressable>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Write a reply"
          onPress={() => ref.current?.focus()}
          style={styles.send}
        >
          <Icon name="reply-16" size={16} color={Colors._QUILLNEST} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The field grows with its text up to 120. Less the padding of 2 × 10, that leaves room for about
 * four and a half lines of 22; longer text scrolls. The cast lets the CSS property fieldSizing
 * past the style types.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: Colors.GREY._ONE,
  },
  field: {
    flex: 1,
    maxHeight: 120,
    paddingVertical: 10,
    fontFamily: FONTS._PROXIMA_NOVA,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.BLACK._TWO,
    fieldSizing: 'content',
    outlineStyle: 'none',
  } as object,
  send: {minWidth: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  bold: {fontWeight: 'bold'},
});
