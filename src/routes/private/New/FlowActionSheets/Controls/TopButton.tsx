import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface TopButtonProps {
  onPress(): void;
  disabled?: boolean;
  children: string;
}

/** A text beside a sheet's title. */
export const TopButton = ({onPress, disabled = false, children}: TopButtonProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={12}
    onPress={onPress}
    style={({pressed}) => (pressed || disabled) && styles.pale}
  >
    <PaperText style={[Typography.title16, styles.text]}>{children}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  text: {marginBottom: 2, color: Colors.BLUE._THREE},
  pale: {opacity: 0.6},
});
