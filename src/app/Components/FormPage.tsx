import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {dismissKeyboard} from '@/platform/keyboard';
import {FormScrollView} from './FormScrollView';

interface FormPageProps {
  children: ReactNode;
  /** Stands at the foot of the page, above the keyboard. */
  bottom?: ReactNode;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
}

/** A short form on a page of its own; a tap beside the fields hides the keyboard. */
export const FormPage = ({children, bottom, style, backgroundColor}: FormPageProps) => (
  <FormScrollView backgroundColor={backgroundColor} style={styles.content}>
    <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={[styles.page, style]}>
      <View>{children}</View>
      {bottom}
    </Pressable>
  </FormScrollView>
);

const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingHorizontal: 0, paddingVertical: 0},
  page: {flex: 1, justifyContent: 'space-between', gap: 24, padding: 16, paddingBottom: 24, cursor: 'auto'},
});
