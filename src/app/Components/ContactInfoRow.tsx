/*
 * Draws a pressable row with an icon and at most two lines of text, which can also be copied by a
 * long press.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface ContactInfoRowProps {
  text: string;
  icon: string;
  /**
   * What it returns is not used, so an asynchronous handler has to deal with its own errors.
   */
  onPress(): unknown;
  /** Said when a long press has copied the text; without it nothing is copied. */
  copied?: string;
}

/** A way to reach somebody. */
export function ContactInfoRow({text, icon, onPress, copied}: ContactInfoRowProps) {
  // The long press handler is left undefined when there is nothing to say, so that holding the row
  // still counts as a press once the finger lifts.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      onLongPress={copied ? () => void ShareController.copyTextToClipboard(text, copied) : undefined}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={icon} color={Colors.GREY._TWO} />
      <PaperText numberOfLines={2} style={[Typography.body16, styles.text]}>
        {text}
      </PaperText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 54},
  pressed: {opacity: 0.6},
  text: {flex: 1},
});
