/*
 * A row that starts a blank file, placed by its callers in the footer of a list. It holds no state
 * and leaves the action to `onPress`.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const StartFromBlankButton = ({onPress}: {onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
    testID={TestIds.FLOW.CREATE._BLANK_BUTTON}
  >
    <Icon name="blank-file" color={Colors._QUILLNEST} />
    <PaperText style={Typography.emphasis18}>{`Start from blank ${EntityUINames.SMART_FILE_SINGLE}`}</PaperText>
  </Pressable>
);

/**
 * `minHeight` lets the row grow when the text is enlarged, where a fixed height would cut it off.
 * The top border separates it from the rows above.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.GREY._ONE,
  },
  pressed: {backgroundColor: Colors.GREY._FIVE},
});
