import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import type {DragRow} from './DragList';

interface DragHandleProps {
  /** The name of the row, for screen readers. */
  name: string;
  row: DragRow;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** For the keyboard and screen readers it is a slider that moves the row up and down. */
export function DragHandle({name, row: {drag, step, index, count}, style, testID}: DragHandleProps) {
  const keys: object = {
    onKeyDown(event: {key: string; preventDefault(): void}) {
      if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
      event.preventDefault();
      step(event.key === 'ArrowUp' ? -1 : 1);
    },
  };
  return (
    <View
      {...keys}
      role="slider"
      accessible
      focusable
      tabIndex={0}
      aria-label={`Move ${name}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={count - index}
      aria-valuetext={`${index + 1} of ${count}`}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) => step(nativeEvent.actionName === 'increment' ? -1 : 1)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={drag}
      style={[styles.handle, style]}
      testID={testID}
    >
      <Icon name="drag" color={Colors.GREY._TWO} />
    </View>
  );
}

const styles = StyleSheet.create({
  handle: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    touchAction: 'none', // the browser must not scroll while the member drags
    outlineOffset: -2, // the list would cut off an outer outline
  } as object,
});
