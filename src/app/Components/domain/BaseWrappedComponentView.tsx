/*
 * Draws a padded, rounded box around its children. The caller's `style` comes last in the array,
 * so it can override the padding, the corners or the background.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';

/** A tinted panel that groups details which belong together. */
export const BaseWrappedComponentView = ({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) => (
  <View style={[styles.panel, style]}>{children}</View>
);

const styles = StyleSheet.create({panel: {padding: 20, borderRadius: 6, backgroundColor: Colors.WHITE._THREE}});
