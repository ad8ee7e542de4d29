import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {QNTextInput} from '@/src/app/Components/QNTextInput';
import {useAutoFocus} from '@/src/app/Components/useAutoFocus';

interface NavBarSearchProps {
  searchBarPlaceholder: string;
  /** Announced with every change of the text. */
  searchTextChangedEventId: EventOf<{text: string}>;
}

/** The field in the top bar of the searches. */
export function NavBarSearch({searchBarPlaceholder, searchTextChangedEventId}: NavBarSearchProps) {
  const field = useRef<QNTextInput>(null);
  const [text, setText] = useState('');

  useAutoFocus(field, {afterMs: 100});

  const onChangeText = (newText: string) => {
    setText(newText);
    void AppEventBus.asyncEmit(searchTextChangedEventId, {text: newText});
  };

  return (
    <QNTextInput
      ref={field}
      accessibilityLabel={searchBarPlaceholder}
      placeholder={searchBarPlaceholder}
      placeholderTextColor={Colors.GREY._THREE}
      value={text}
      onChangeText={onChangeText}
      autoCorrect={false}
      returnKeyType="search"
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {flex: 1, alignSelf: 'stretch', fontSize: 18, color: Colors.BLACK._TWO, outlineStyle: 'none'} as object,
});
