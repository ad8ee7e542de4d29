/*
 * Shows an icon and a text that can be tapped and, if the parent wants it, copied. A tap calls
 * `onPress`, a long press copies the text, and the optional button at the end first informs the
 * parent and then makes the same copy.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ContactInfoRowProps {
  text: string;
  icon: string;
  onPress(): unknown;
  /** The message after a long press has copied the text. Without it a long press copies nothing. */
  copied?: string;
  /** If given, the row also has a button that copies the text. */
  onCopyPress?(): void;
}

export function ContactInfoRow({text, icon, onPress, copied, onCopyPress}: ContactInfoRowProps) {
  // Stays undefined without a message, so the long press has no handler and the button's own
  // `copy?.()` does nothing. An empty message counts as none.
  const copy = copied ? () => void ShareController.copyTextToClipboard(text, copied) : undefined;

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        onLongPress={copy}
        style={({pressed}) => [styles.way, pressed && styles.pressed]}
      >
        <Icon name={icon} color={Colors.GREY._TWO} />
        <PaperText numberOfLines={2} style={[Typography.body16, styles.text]}>
          {text}
        </PaperText>
      </Pressable>
      {onCopyPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Copy ${text}`}
          onPress={() => {
            // Runs even if `copied` is missing. In that case the row copies nothing itself, and
            // the callback has to do it.
            onCopyPress();
            copy?.();
          }}
          style={({pressed}) => [styles.copy, pressed && styles.pressed]}
        >
          <Icon name="copy" color={Colors.GREY._TWO} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * `way` takes all the width that the copy button leaves, so a long text wraps or is cut while the
 * button keeps its 44 points.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  way: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 54},
  pressed: {opacity: 0.6},
  text: {flex: 1},
  copy: {width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
});
