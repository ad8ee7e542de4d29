/*
 * Shows one contact row as an icon with text that runs the row's action when tapped. The caller
 * builds each row and decides what its action does; this component adds only the copying.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

export interface UserRow {
  /**
   * This word also starts the message after copying: "Email" gives "Email copied". The profile row
   * has no copying, since its text is a label rather than contact data.
   */
  type: 'profile' | 'Email' | 'Phone' | 'Address';
  text: string;
  icon: string;
  action(): unknown;
}

/** A way to reach somebody. A long press copies what it says. */
export function ListItemView({row: {type, text, icon, action}}: {row: UserRow}) {
  const copy = () => void ShareController.copyTextToClipboard(text, `${type} copied`);

  return (
    <Pressable
      accessibilityRole="button"
      onPress={action}
      onLongPress={type === 'profile' ? undefined : copy}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={icon} color={Colors.GREY._TWO} />
      <PaperText numberOfLines={2} style={[Typography.body16, styles.text]}>
        {text}
      </PaperText>
    </Pressable>
  );
}

/**
 * The text takes the width that the icon leaves, so long text wraps and is cut after two lines.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 54},
  pressed: {opacity: 0.6},
  text: {flex: 1},
});
