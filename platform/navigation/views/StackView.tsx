import {type ReactNode, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenStack, ScreenStackItem} from 'react-native-screens';
import type {Transition} from '@/platform/navigation/tree/Item';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import type {StackViewProps} from './StackViewProps';

/** The phone's own stack of screens. It fades what is closed by itself, after React has let it go. */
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
  // A stack that is covered or detached never hears that its screen has appeared.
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

/** The app's own animation files give these two their 300 ms; the library's "fade" would let the bare window through. */
const animationOf = ({kind, ms}: Transition) => {
  if (ms === 0) return 'none';
  return kind === 'slide' ? 'ios_from_right' : 'fade_from_bottom';
};

const styles = StyleSheet.create({stack: {flex: 1}});
