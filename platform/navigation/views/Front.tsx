/*
 * Fills its parent with a view that keeps its children drawn, but hides them from screen readers
 * while they are not reachable.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Place} from './Place';

/** An area of its own over others. */
export function Front({children, isReachable}: Place & {isTouchable?: boolean; children: ReactNode}) {
  return (
    <View
      accessibilityElementsHidden={!isReachable}
      importantForAccessibility={isReachable ? 'auto' : 'no-hide-descendants'}
      style={styles.fill}
    >
      {children}
    </View>
  );
}

/**
 * `box-none` lets touches that miss the children reach whatever lies beneath.
 */
const styles = StyleSheet.create({fill: {position: 'absolute', inset: 0, pointerEvents: 'box-none'}});
