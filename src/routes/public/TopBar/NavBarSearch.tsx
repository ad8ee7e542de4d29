/*
 * Draws a search field for the top bar and publishes its text. The field doesn't search by itself:
 * each change is kept in local state and sent on AppEventBus under the event that the props name.
 * It asks for the focus shortly after it appears.
 */
import {useRef, useState} from 'react';
import {StyleSheet, TextInput} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';

interface NavBarSearchProps {
  searchBarPlaceholder: string;
  /** The event that is sent with each change of the text. */
  searchTextChangedEventId: EventOf<{text: string}>;
}

export function NavBarSearch({searchBarPlaceholder, searchTextChangedEventId}: NavBarSearchProps) {
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');

  useAutoFocus(field, {afterMs: 100});

  const onChangeText = (newText: string) => {
    setText(newText);
    // No delay groups the keystrokes, so typing “abc” sends “a”, “ab” and “abc”, and clearing the
    // field sends an empty text.
    void AppEventBus.asyncEmit(searchTextChangedEventId, {text: newText});
  };

  return (
    <TextInput
      ref={field}
      accessibilityLabel={searchBarPlaceholder}
      placeholder={searchBarPlaceholder}
      placeholderTextColor={Colors.GREY._THREE}
      value={text}
      onChangeText={onChangeText}
      autoCorrect={false}
      returnKeyType="search"
      allowFontScaling={false}
      style={styles.field}
    />
  );
}

/**
 * The cast to object hides these styles from the type checker, so a misspelled property here isn't
 * reported.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    alignSelf: 'stretch',
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 18,
    color: Colors.BLACK._TWO,
    outlineStyle: 'none',
  } as object,
});
