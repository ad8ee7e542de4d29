/*
 * Draws one tappable row with an icon, a label and an optional "new" badge for a kind of
 * attachment. The row holds no state: its content comes from the item, and a tap hands that same
 * item back to the parent.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {NewBadge} from '@/src/app/Components/notices/NewBadge';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {AttachableKind} from './useAttachFilesViewController';

interface AttachFilesListItemProps {
  item: AttachableKind;
  /** True if the email can't take another file of this kind. A tap then shows an explanation. */
  isBlocked: boolean;
  /**
   * Gets the whole item and not just its key, so that one handler can serve every row.
   */
  onPress(kind: AttachableKind): void;
}

/**
 * Blocking only dims the row to 0.3 opacity. The Pressable must not be disabled, because the tap
 * has to reach onPress for the explanation to appear.
 */
export const AttachFilesListItemView = ({item, isBlocked, onPress}: AttachFilesListItemProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onPress(item)}
    testID={item.testID}
    style={({pressed}) => [styles.row, pressed && styles.pressed, isBlocked && styles.blocked]}
  >
    <Icon name={item.iconSvg} color={Colors.BLACK._TWO} />
    <PaperText style={Typography.body18}>{item.text}</PaperText>
    {item.isNew ? <NewBadge /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  blocked: {opacity: 0.3},
});
