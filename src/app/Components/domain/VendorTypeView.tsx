/*
 * Draws one tag as a rounded chip that fades in over 250 ms when it mounts. The whole chip is a
 * single button: the X is just an icon without a press handler of its own, and the caller decides
 * what a tap does.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView} from '@/platform/animation';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface VendorTypeViewProps {
  text: string;
  /** Shows an X: a tap removes the tag. */
  isShowX?: boolean;
  /**
   * Runs on a tap anywhere on the tag, with or without the X, so a caller that shows the X has to
   * remove the tag here.
   */
  onPress(): void;
}

export const VendorTypeView = ({text, isShowX = false, onPress}: VendorTypeViewProps) => (
  <AnimatedView animation="fadeIn" duration={250}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isShowX ? `Remove ${text}` : text}
      onPress={onPress}
      style={({pressed}) => [styles.area, pressed && styles.pressed]}
    >
      <View style={styles.tag}>
        <PaperText style={styles.text}>{text}</PaperText>
        {isShowX ? <Icon name="close-16" size={14} color={Colors.GREY._THREE} /> : null}
      </View>
    </Pressable>
  </AnimatedView>
);

const styles = StyleSheet.create({
  area: {minWidth: 44, height: 44, justifyContent: 'center'},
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
