/*
 * Frames the content of one row as a white card, with an optional menu button in the top right
 * corner. The rows of a screen share the focused row through row.screen, which EditField sets and
 * clears; the card reads it to decide whether to cover itself with an invisible press area.
 */
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {RowEdits} from '@/controllers/ClassicFiles/RowEdits';
import {dismissKeyboard} from '@/platform/keyboard';
import {Icon} from '@/src/app/Components/images/Icon';

interface EditCardProps {
  row: RowEdits;
  /** The label of the menu button. Without it, the card has no menu button. */
  menuLabel?: string;
  onMenuPress(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** While the member types in another card, a tap on this one only closes the keyboard. */
export const EditCard = observer(function EditCard({row, menuLabel, onMenuPress, style, children}: EditCardProps) {
  // Compared by identity, so a row must keep the same RowEdits object while it is edited, or its
  // own card would be covered. The cover is the last child and therefore lies above the fields and
  // the menu button.
  const {focused} = row.screen;
  return (
    <View style={[styles.card, style]}>
      {children}
      {menuLabel ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={menuLabel}
          onPress={onMenuPress}
          style={({pressed}) => [styles.menu, pressed && styles.pressed]}
        >
          <Icon name="dots-vertical" color={Colors.GREY._TWO} />
        </Pressable>
      ) : null}
      {focused && focused !== row ? (
        <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
});

/**
 * The menu button reaches 48 in from the right edge (4 + 44), which is 34 into the padded content
 * (48 - 14). Content beside it needs at least that much margin; the title in PriceCard uses 36.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: 6, padding: 14, backgroundColor: Colors.WHITE._ONE},
  menu: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: {opacity: 0.6},
});
