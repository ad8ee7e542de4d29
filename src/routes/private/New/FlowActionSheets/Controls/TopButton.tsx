import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TopButtonProps {
  onPress(): void;
  disabled?: boolean;
  color?: string;
  testID?: string;
  children: string;
}

export const TopButton = ({
  onPress,
  disabled = false,
  color = Colors.BLUE._THREE,
  testID,
  children,
}: TopButtonProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    testID={testID}
    onPress={onPress}
    style={({pressed}) => [styles.button, (pressed || disabled) && styles.pale]}
  >
    <PaperText style={[Typography.title16, styles.text, {color}]}>{children}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  // The padding makes the button large enough for a finger. The negative margin keeps the layout as if there were no
  // padding.
  button: {padding: 12, margin: -12},
  text: {marginBottom: 2, fontWeight: '500'},
  pale: {opacity: 0.6},
});
