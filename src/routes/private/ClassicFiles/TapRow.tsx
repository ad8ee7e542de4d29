import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TapRowProps {
  text: string;
  /** Shown in grey while there is no text. */
  placeholder?: string;
  onPress(): void;
}

/** A row that shows a value. A tap opens the screen on which it's changed. */
export const TapRow = ({text, placeholder, onPress}: TapRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText numberOfLines={1} style={[Typography.body16, styles.text, !text && styles.grey]}>
      {text || placeholder}
    </PaperText>
    <Icon name="chevron-right" color={Colors.GREY._THREE} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.GREY._FIVE},
  text: {flex: 1},
  grey: {color: Colors.GREY._TWO},
});
