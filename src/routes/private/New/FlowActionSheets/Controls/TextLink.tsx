/*
 * Draws a text that acts as a link and calls `onPress`; where it leads is up to the caller.
 */
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TextLinkProps {
  text: string;
  /**
   * Comes after the link's own style, so it can replace the left alignment or the minimum height
   * of 44.
   */
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export const TextLink = ({text, style, onPress}: TextLinkProps) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    style={({pressed}) => [styles.link, style, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.title16, styles.text]}>{text}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  link: {alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44},
  text: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
