/*
 * Draws one pressable row with an optional leading icon, a one-line label and a closing chevron,
 * and hands presses to the caller without keeping state.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TemplateFolderRowProps {
  label: string;
  /**
   * When this is missing or empty, no icon is drawn and the label moves up to the row's left
   * padding.
   */
  icon?: string;
  testID?: string;
  onPress(): void;
}

/** A row for a folder of templates, or for a kind of classic files. */
export const TemplateFolderRow = ({label, icon, testID, onPress}: TemplateFolderRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
    testID={testID}
  >
    {icon ? <Icon name={icon} color={Colors.GREY._TWO} /> : null}
    <PaperText numberOfLines={1} style={[Typography.body18, styles.label]}>
      {label}
    </PaperText>
    <Icon name="chevron-right-16" color={Colors.GREY._TWO} />
  </Pressable>
);

/**
 * The label's flex: 1 takes the space the icons leave, so the chevron stays at the right edge and
 * a long label is cut instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16},
  pressed: {backgroundColor: Colors.GREY._FIVE},
  label: {flex: 1},
});
