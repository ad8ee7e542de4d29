/*
 * Sets a page title of up to two lines beside optional buttons. The title takes the width that the
 * buttons leave, and its own bottom margin is off because the row brings the space below.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Header} from '@/src/app/Components/texts/Header';

interface PagesHeaderProps {
  rightButtons?: ReactNode;
  children?: ReactNode;
}

export const PagesHeader = ({rightButtons, children}: PagesHeaderProps) => (
  <View style={styles.row}>
    <Header numberOfLines={2} style={styles.title}>
      {children}
    </Header>
    {rightButtons}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingHorizontal: 14, paddingTop: 8, paddingBottom: 16},
  title: {flex: 1, marginBottom: 0},
});
