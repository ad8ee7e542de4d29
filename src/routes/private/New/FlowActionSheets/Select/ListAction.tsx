/*
 * Draws a tappable row with an icon and a label, for commands that stand above or below the items
 * of a list. It holds no state and passes the tap straight to the caller.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export interface ListActionProps {
  label: string;
  /**
   * The name of an icon; a plus sign if left out.
   */
  icon?: string;
  onPress(): void;
}

export const ListAction = ({label, icon = 'plus', onPress}: ListActionProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name={icon} color={Colors.BLUE._THREE} />
    <PaperText style={[Typography.title16, styles.label]}>{label}</PaperText>
  </Pressable>
);

/**
 * `minHeight` lets the row grow when a long label wraps, which `flexShrink` makes it do instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
  },
  label: {flexShrink: 1, color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
