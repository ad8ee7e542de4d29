/*
 * Draws a plus and a text as one button. It receives the finished text and knows nothing of the
 * search term, so the wording and the creation of the item are both up to the caller.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** A row below a search field, which creates the item that the search can't find. */
export const AddRow = ({text, onPress}: {text: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name="plus" color={Colors.BLUE._THREE} />
    <PaperText numberOfLines={1} style={[Typography.title18, styles.text]}>
      {text}
    </PaperText>
  </Pressable>
);

/**
 * The fixed height works because the text is kept to one line. `flex: 1` limits the text to the
 * width beside the icon, so a long one is shortened.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 18},
  pressed: {opacity: 0.6},
  text: {flex: 1, color: Colors.BLUE._THREE},
});
