import {type ReactNode, useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SwipeRow} from '@/platform/swipeRow';
import {Icon} from '@/src/app/Components/images/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface QNDrawerProps {
  deleteLabel: string;
  children: ReactNode;
  toggleSwipeState(isOpen: boolean): void;
  onSwipedLeftPress(): void;
}

const WIDTH = 96;

/** A row that shows a delete button when it's swiped to the left. */
export function QNDrawer({deleteLabel, children, toggleSwipeState, onSwipedLeftPress}: QNDrawerProps) {
  const row = useRef<{close(): void}>(null);
  const state = useRef<'closed' | 'open' | 'gone'>('closed');

  const tell = (isOpen: boolean) => {
    if (state.current === 'gone') return; // a gesture may still report changes after the row was removed
    state.current = isOpen ? 'open' : 'closed';
    toggleSwipeState(isOpen);
  };
  // If the row is removed while it's open, reports that it's closed. Otherwise the sheet around the list would stay
  // locked.
  useOnMount(() => () => {
    if (state.current === 'open') toggleSwipeState(false);
    state.current = 'gone';
  });

  const remove = () => {
    row.current?.close();
    onSwipedLeftPress();
  };

  return (
    <SwipeRow
      ref={row}
      actionWidth={WIDTH}
      action={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={deleteLabel}
          onPress={remove}
          style={({pressed}) => [styles.action, pressed && styles.pressed]}
        >
          <Icon name="trash" size={26} color={Colors.WHITE._ONE} />
        </Pressable>
      }
      onOpenChange={tell}
    >
      {children}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  action: {
    width: WIDTH - 2,
    margin: 1, // otherwise its red color is visible at the round corners of the row
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors._QUILLNEST_RED,
  },
  pressed: {opacity: 0.6},
});
