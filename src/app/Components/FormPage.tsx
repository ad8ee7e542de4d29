import type {ReactNode} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {dismissKeyboard} from '@/platform/keyboard';

/** A form with its button at the bottom; a tap beside the fields hides the keyboard. */
export const FormPage = ({children, bottom}: {children: ReactNode; bottom: ReactNode}) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.screen} contentContainerStyle={styles.content}>
    <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.page}>
      <View>{children}</View>
      {bottom}
    </Pressable>
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {flexGrow: 1},
  page: {flex: 1, justifyContent: 'space-between', gap: 24, padding: 16, paddingBottom: 24, cursor: 'auto'},
});
