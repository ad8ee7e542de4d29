import {StyleSheet, View} from 'react-native';
import type {FocusAreaProps} from './Place';

/** Screen readers skip it while something covers it. */
export function FocusArea({children, isReachable, onTyped}: FocusAreaProps) {
  // The event bubbles up from all fields, but React Native's types only have it for fields.
  const typing: object = {onChange: onTyped};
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
