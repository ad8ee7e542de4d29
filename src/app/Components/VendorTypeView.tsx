/*
 * Shows a text as a rounded tag that fades in and can be pressed. The tag removes nothing itself:
 * with or without the cross, a press just calls `onPress`, and the parent decides what follows.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView} from '@/platform/animation';
import {Icon} from './Icon';
import {PaperText} from './PaperText';
import {Typography} from './Typography';

interface VendorTypeViewProps {
  /**
   * Also what screen readers say, with "Remove" in front when the cross is shown.
   */
  text: string;
  /** A tap takes the tag away. */
  isShowX?: boolean;
  onPress(): void;
}

/** A kind of creative business, as a tag. */
export const VendorTypeView = ({text, isShowX = false, onPress}: VendorTypeViewProps) => (
  <AnimatedView animation="fadeIn" duration={250}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isShowX ? `Remove ${text}` : text}
      hitSlop={6}
      onPress={onPress}
      style={({pressed}) => [styles.tag, pressed && styles.pressed]}
    >
      <PaperText style={styles.text}>{text}</PaperText>
      {isShowX ? <Icon name="close-16" size={14} color={Colors.GREY._THREE} /> : null}
    </Pressable>
  </AnimatedView>
);

/**
 * The height of 32 and the `hitSlop` of 6 above and below make 44 that can be touched.
 * `lineHeight` must follow the spread typography to take effect.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.GREY._ONE,
  },
  pressed: {transform: [{scale: 0.95}]},
  text: {...Typography.body16, lineHeight: 19, color: Colors.GREY._TWO},
});
