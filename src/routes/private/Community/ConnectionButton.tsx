import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface ConnectionButtonProps {
  text: string;
  /** A plain one only tells. */
  look: 'outlined' | 'filled' | 'plain';
  onPress(): void;
}

/** How the member stands to somebody in a list, and the next step. */
export const ConnectionButton = ({text, look, onPress}: ConnectionButtonProps) =>
  look === 'plain' ? (
    <PaperText style={[Typography.emphasis12, styles.plain]}>{text}</PaperText>
  ) : (
    <Pressable
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={({pressed}) => [styles.button, look === 'filled' && styles.filled, pressed && styles.pressed]}
    >
      <PaperText style={[Typography.emphasis12, look === 'filled' ? styles.onFilled : styles.text]}>{text}</PaperText>
    </Pressable>
  );

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 68,
    height: 24,
    borderRadius: 2,
    borderWidth: 1,
    borderColor: Colors._QUILLNEST,
  },
  filled: {backgroundColor: Colors._QUILLNEST},
  pressed: {opacity: 0.6},
  text: {color: Colors._QUILLNEST},
  onFilled: {color: Colors.WHITE._ONE},
  plain: {minWidth: 68, textAlign: 'center', color: Colors.GREY._TWO},
});
