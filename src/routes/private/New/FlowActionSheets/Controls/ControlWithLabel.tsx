/*
 * Lays out a row with a label on the left and a control on the right.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ControlWithLabelProps {
  label?: string;
  /** Shown instead of `label`. */
  labelComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * `labelComponent` wins unless it is null or undefined. The plain label stretches and pushes the
 * children to the right edge; a custom component has to stretch by itself to do the same.
 */
export const ControlWithLabel = ({label, labelComponent, containerStyle, children}: ControlWithLabelProps) => (
  <View style={[styles.row, containerStyle]}>
    {labelComponent ?? (label ? <PaperText style={[Typography.body16, styles.label]}>{label}</PaperText> : null)}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 6},
  label: {flex: 1},
});
