/*
 * Wraps a row in a swipeable container with a delete button behind its right edge. The parent
 * hears when a drag starts to open the row and when the row has closed, so that it can adjust its
 * own gestures, and it does the deleting itself.
 */
import {type ReactNode, useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';

interface QNDrawerProps {
  children: ReactNode;
  /**
   * Can be called with false twice for one deletion, by the button and again when the row has
   * closed, so the handler must tolerate repeats.
   */
  toggleSwipeState(isOpen: boolean): void;
  onSwipedLeftPress(): void;
}

/** A row that uncovers a trash can when it is swiped to the left. */
export function QNDrawer({children, toggleSwipeState, onSwipedLeftPress}: QNDrawerProps) {
  // Gives the delete button access to the `close` method of the row it belongs to.
  const drawer = useRef<SwipeableMethods>(null);

  return (
    <Swipeable
      ref={drawer}
      overshootRight={false}
      containerStyle={styles.row}
      onSwipeableOpenStartDrag={() => toggleSwipeState(true)}
      onSwipeableClose={() => toggleSwipeState(false)}
      renderRightActions={() => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Delete"
          onPress={() => {
            drawer.current?.close();
            // The row may be gone before it has closed.
            toggleSwipeState(false);
            // Comes last, so the parent's gestures are already released when the row is removed.
            onSwipedLeftPress();
          }}
          style={({pressed}) => [styles.action, pressed && styles.pressed]}
        >
          <Icon name="trash" size={26} color={Colors.WHITE._ONE} />
        </Pressable>
      )}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  row: {borderRadius: 8},
  action: {
    width: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors._QUILLNEST_RED,
  },
  pressed: {opacity: 0.6},
});
