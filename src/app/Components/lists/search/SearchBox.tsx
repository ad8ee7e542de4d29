/*
 * Draws a search field in a pill, with an icon in front that gives way to a spinner while
 * `isSearching` is set. The parent owns the text: each change goes out through `onChangeText` and
 * has to come back as `value`. The box itself only remembers whether the field has the focus,
 * which sets the color of the icon. The automatic focus, a press beside the field and the clear
 * button all act on the field through the same ref.
 */
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {IS_IPHONE} from '@/platform/device';
import {UserInput} from '@/src/app/Components/fields/UserInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';

interface SearchBoxProps {
  value: string;
  placeholder: string;
  autoFocus?: boolean;
  /**
   * Has no effect on iPhones or while the field is empty.
   */
  canClear?: boolean;
  isSearching?: boolean;
  testID?: string;
  onChangeText(text: string): void;
}

export function SearchBox({
  value,
  placeholder,
  autoFocus = true,
  canClear = false,
  isSearching = false,
  testID,
  onChangeText,
}: SearchBoxProps) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Hooks must run in every render, so `autoFocus` is passed on as a flag instead of deciding
  // whether to make this call.
  useAutoFocus(field, {afterMs: 400, isWanted: autoFocus});

  // The outer area only makes the field easier to hit. It isn't `accessible` itself, so screen
  // readers reach the field and the clear button inside it as separate elements, and `tabIndex`
  // keeps it from being an extra stop for the Tab key.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()} style={styles.touchArea}>
      <View style={styles.pill}>
        {isSearching ? (
          <Spinner size={16} />
        ) : (
          <Icon name="search-16" color={isFocused ? Colors.BLACK._TWO : Colors.GREY._THREE} />
        )}
        <UserInput
          inputRef={field}
          type={UserInput.types.FREE_TEXT}
          testID={testID}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Colors.GREY._TWO}
          text={value}
          onChangeText={onChangeText}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          autoCapitalize="sentences"
          autoCorrect={false}
          returnKeyType="search"
          selectionColor={Colors._QUILLNEST}
          style={styles.field}
        />
        {canClear && value && !IS_IPHONE ? ( // iPhones add their own clear button
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear"
            onPress={() => {
              onChangeText('');
              // The button disappears once the empty `value` comes back, so the focus goes to the
              // field, where the member can type on.
              field.current?.focus();
            }}
            style={styles.clear}
          >
            <Icon name="close-16" color={Colors.GREY._TWO} />
          </Pressable>
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * The padding of `clear` enlarges the area that reacts to a tap, and the negative margin takes the
 * same 14 back, so the pill is laid out as if the icon had no padding.
 */
const styles = StyleSheet.create({
  touchArea: {height: 52, justifyContent: 'center', paddingHorizontal: 15},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.WHITE._THREE,
  },
  clear: {padding: 14, margin: -14},
  field: {
    flex: 1,
    minWidth: 0, // browsers make fields at least 20 characters wide
    height: 44, // higher than the pill, so that it's easier to tap
    padding: 0,
    textAlign: 'left',
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 16,
    color: Colors.BLACK._TWO,
    outlineStyle: 'none',
  } as object,
});
