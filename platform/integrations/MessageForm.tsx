/*
 * Asks the member for one text in a modal and passes the result to `onEnd`: the trimmed text after
 * a press on the send button, or nothing when the form goes away otherwise. Unless the request
 * brings its own text, the form starts with the draft kept under its title, and each change
 * updates that draft.
 */
import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text, TextInput, View} from 'react-native';
import {Navigation} from '../navigation';
import {messageDraft} from './messageDraft';
import type {MessageRequest} from './writeMessage';

interface Props {
  componentId: string;
  request: MessageRequest;
  /**
   * Gets a second call, without a text, when the form unmounts after sending, so the first call
   * has to count. Pass the same function on every render: a new one runs the effect's cleanup,
   * which ends the request while the member is still typing.
   */
  onEnd(text?: string): void;
}

export function MessageForm({componentId, request, onEnd}: Props) {
  const {title, hint, action} = request;
  // An empty string counts as a given text, because `??` only falls back on null and undefined.
  // Later changes of `request.text` don't replace what is in the field.
  const [text, setText] = useState(request.text ?? messageDraft.read(title));
  // A given text belongs to this one request. It must not become the draft of the member's next message.
  const keepDraft = (typed: string) => request.text === undefined && messageDraft.keep(title, typed);
  const [isFocused, setFocused] = useState(false);

  // This has no effect after `onSendPress` has passed on the text.
  useEffect(() => () => onEnd(), [onEnd]);

  // Keeps the draft on every change, so closing the form needs no step to save it.
  const onChangeText = (typed: string) => {
    setText(typed);
    keepDraft(typed);
  };
  const close = () => void Navigation.dismissModal(componentId);
  // `onEnd` has to come before `close`: unmounting calls it without a text, and that would count
  // if it came first.
  const onSendPress = () => {
    keepDraft('');
    onEnd(text.trim());
    close();
  };

  // Spaces and line breaks alone count as empty, so the button can't send a text that `trim` would
  // reduce to nothing.
  const isEmpty = !text.trim();
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <Pressable style={styles.close} accessibilityRole="button" onPress={close}>
          <Text style={styles.closeText}>Close</Text>
        </Pressable>
      </View>
      <TextInput
        style={[styles.input, isFocused && styles.focused]}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        value={text}
        onChangeText={onChangeText}
        placeholder={hint}
        accessibilityLabel={hint}
        placeholderTextColor="#525660"
        multiline
        autoFocus
        textAlignVertical="top"
      />
      <Pressable
        style={({pressed}) => [styles.send, (isEmpty || pressed) && styles.faded]}
        accessibilityRole="button"
        disabled={isEmpty}
        onPress={onSendPress}
      >
        <Text style={styles.sendText}>{action}</Text>
      </Pressable>
    </View>
  );
}

const semiBold = {fontFamily: 'ProximaNova-Semibold', fontSize: 18, lineHeight: 22};

/**
 * The focused border is 1 wider and the padding 1 smaller: 2 + 11 is the same as 1 + 12, so the
 * text doesn't move.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  bar: {height: 56, paddingLeft: 14, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {...semiBold, color: '#131416'},
  close: {minWidth: 44, height: 56, paddingHorizontal: 14, justifyContent: 'center'},
  closeText: {fontFamily: 'ProximaNova-Regular', fontSize: 16, lineHeight: 22, color: '#5E30E3'},
  input: {
    flex: 1,
    marginHorizontal: 14,
    padding: 12,
    borderWidth: 1,
    borderColor: '#868A98',
    borderRadius: 4,
    fontFamily: 'ProximaNova-Regular',
    fontSize: 16,
    lineHeight: 22,
    color: '#131416',
    outlineWidth: 0,
  },
  focused: {padding: 11, borderWidth: 2, borderColor: '#5E30E3'},
  send: {margin: 14, height: 48, borderRadius: 6, backgroundColor: '#131416', justifyContent: 'center'},
  sendText: {...semiBold, color: '#FFFFFF', textAlign: 'center'},
  faded: {opacity: 0.6},
});
