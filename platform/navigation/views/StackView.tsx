import {type ReactNode, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenStack, ScreenStackItem} from 'react-native-screens';
import type {Transition} from '@/platform/navigation/tree/Item';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import type {StackViewProps} from './StackViewProps';

/** Uses the phone's native stack. It animates a closing screen by itself, after React has unmounted the screen. */
export function StackView<Item extends Screen | Layer>({items, render, onAtRest}: StackViewProps<Item>) {
  return (
    <ScreenStack style={styles.stack}>
      {items.map((item, index) => (
        <StackItem key={item.key} item={item} isLowest={index === 0} onAtRest={onAtRest}>
          {render(item)}
        </StackItem>
      ))}
    </ScreenStack>
  );
}

interface StackItemProps<Item> {
  item: Item;
  isLowest: boolean;
  onAtRest(item: Item): void;
  children: ReactNode;
}

function StackItem<Item extends Screen | Layer>({item, isLowest, onAtRest, children}: StackItemProps<Item>) {
  // In a stack that is covered or detached, `onAppear` is never called. This timer then reports the end of the
  // transition.
  useEffect(() => {
    const timer = setTimeout(() => onAtRest(item), LATEST_REST_MS);
    return () => clearTimeout(timer);
  }, [item, onAtRest]);

  return (
    <ScreenStackItem
      screenId={item.key}
      activityState={2}
      style={StyleSheet.absoluteFill}
      stackPresentation={!isLowest && item.isTransparent ? 'transparentModal' : 'push'}
      stackAnimation={animationOf(item.enter)}
      headerConfig={{hidden: true}}
      gestureEnabled={false}
      nativeBackButtonDismissalEnabled={false}
      onAppear={() => onAtRest(item)}
    >
      {children}
    </ScreenStackItem>
  );
}

const LATEST_REST_MS = 600;

/**
 * `withTransitions.js` replaces the files of these two animations, so that they take 300 ms. The package's own "fade"
 * would show the empty window for a moment.
 */
const animationOf = ({kind, ms}: Transition) => {
  if (ms === 0) return 'none';
  return kind === 'slide' ? 'ios_from_right' : 'fade_from_bottom';
};

const styles = StyleSheet.create({stack: {flex: 1}});
