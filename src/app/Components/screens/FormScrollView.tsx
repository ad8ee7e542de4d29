/*
 * Puts a scroll view above a `KeyboardSpacer`. When the spacer gets as high as the keyboard, the
 * scroll view shrinks by as much, so its end can still be scrolled into sight.
 */
import type {ReactNode, Ref} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {KEYBOARD_ON_DRAG} from '@/platform/keyboard';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';

interface FormScrollViewProps {
  children: ReactNode;
  /**
   * Applies to the scrolled content, not to the screen around it, and overrides the default
   * padding.
   */
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /**
   * Reaches the scroll view itself, so that a caller can scroll the form.
   */
  ref?: Ref<ScrollView>;
}

/** A form that ends above the keyboard. Its buttons also work while the keyboard is open. */
export const FormScrollView = ({children, style, backgroundColor, ref}: FormScrollViewProps) => (
  <View style={[styles.screen, backgroundColor && {backgroundColor}]}>
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={KEYBOARD_ON_DRAG}
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </ScrollView>
    <KeyboardSpacer />
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {paddingHorizontal: 14, paddingVertical: 24},
});
