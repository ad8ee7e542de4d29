import {StyleSheet, View} from 'react-native';
import type {FocusAreaProps} from './Place';

/** An area of its own over others. */
export function FocusArea({children, isReachable, onTyped}: FocusAreaProps) {
  const typing: object = {onChange: onTyped}; // comes up from every field; the types know it only there
  return (
    <View
      {...typing}
      accessibilityElementsHidden={!isReachable}
      importantForAccessibility={isReachable ? 'auto' : 'no-hide-descendants'}
      style={styles.fill}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fill: {position: 'absolute', inset: 0, pointerEvents: 'box-none'}});
