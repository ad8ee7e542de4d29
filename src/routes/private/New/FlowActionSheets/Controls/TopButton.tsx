import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface TopButtonProps {
  onPress(): void;
  disabled?: boolean;
  color?: string;
  testID?: string;
  children: string;
}

/** A text beside a sheet's title. */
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
    hitSlop={12}
    onPress={onPress}
    style={({pressed}) => (pressed || disabled) && styles.pale}
  >
    <PaperText style={[Typography.title16, styles.text, {color}]}>{children}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  text: {marginBottom: 2},
  pale: {opacity: 0.6},
});
