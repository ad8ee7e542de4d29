/*
 * Draws the text button with an icon that the rows below messages share. With a subject, its label
 * becomes for example "REPLY: Contract", which tells apart the same buttons of different messages.
 * Without one the label is undefined, and screen readers fall back to the visible text.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface MessageActionButtonProps {
  text: string;
  /** The subject of the message, which screen readers read together with the button's text. */
  subject?: string | null;
  icon: string;
  isSmall?: boolean;
  onPress(): void;
}

export const MessageActionButton = ({text, subject, icon, isSmall, onPress}: MessageActionButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={subject ? `${text}: ${subject}` : undefined}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    <PaperText style={[isSmall ? Typography.emphasis12 : Typography.emphasis14, styles.text]}>{text}</PaperText>
    <Icon name={icon} size={isSmall ? 13 : 16} color={Colors.GREY._TWO} />
  </Pressable>
);

/**
 * Used as padding and as negative margin, which cancel out: the button is laid out at the size of
 * its content, but reacts to touches 15 points further out on each side.
 */
const TOUCH_AREA = 15;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    margin: -TOUCH_AREA,
    padding: TOUCH_AREA,
  },
  pressed: {opacity: 0.6},
  text: {color: Colors.GREY._TWO},
});
