/*
 * Draws a form row that looks like an input but acts as a button, with a chevron at its end. It
 * suits values that are chosen on another screen.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TapRowProps {
  text: string;
  placeholder?: string;
  onPress(): void;
}

/**
 * An empty text falls back to the placeholder and turns grey, so "" with "E.g. Full name" shows
 * the hint, while a real value keeps the normal colour. Long text is cut to one line.
 */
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
