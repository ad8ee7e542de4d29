import {type ReactNode, useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SwipeRow} from '@/platform/swipeRow';
import {Icon} from '@/src/app/Components/images/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface QNDrawerProps {
  /** Names the deletion for those who hear the button alone. */
  deleteLabel: string;
  children: ReactNode;
  toggleSwipeState(isOpen: boolean): void;
  onSwipedLeftPress(): void;
}

const WIDTH = 96;

/** A row that uncovers a trash can when it is swiped to the left. */
export function QNDrawer({deleteLabel, children, toggleSwipeState, onSwipedLeftPress}: QNDrawerProps) {
  const row = useRef<{close(): void}>(null);
  const state = useRef<'closed' | 'open' | 'gone'>('closed');

  const tell = (isOpen: boolean) => {
    if (state.current === 'gone') return; // a gesture under way goes on telling
    state.current = isOpen ? 'open' : 'closed';
    toggleSwipeState(isOpen);
  };
  // The row may go before it has closed.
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
    margin: 1, // else its red shines through the row's round corners
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors._QUILLNEST_RED,
  },
  pressed: {opacity: 0.6},
});
