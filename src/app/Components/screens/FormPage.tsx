/*
 * Lays out a form with a part at its end. On a short form `bottom` sits at the lower edge, and on
 * a long one it follows the content and scrolls with it.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FormScrollView} from './FormScrollView';

interface FormPageProps {
  children: ReactNode;
  /** Shown at the bottom of the page, above the keyboard. */
  bottom?: ReactNode;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
}

export const FormPage = ({children, bottom, style, backgroundColor}: FormPageProps) => (
  <FormScrollView backgroundColor={backgroundColor} style={styles.content}>
    <View style={[styles.page, style]}>
      <View>{children}</View>
      {bottom}
    </View>
  </FormScrollView>
);

/**
 * `flexGrow` lets the page fill the visible height, without which `space-between` would have no
 * space to share out. The zeros replace the padding of `FormScrollView`.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingHorizontal: 0, paddingVertical: 0},
  page: {flex: 1, justifyContent: 'space-between', gap: 24, padding: 16, paddingBottom: 24},
});
