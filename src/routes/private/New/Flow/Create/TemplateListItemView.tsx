/*
 * Draws one pressable list entry: a thumbnail beside up to three lines of text. The title line is
 * there in any case, with a star when asked for, while the subtitle and the action line are left
 * out when their texts are empty. The component keeps no state; what to show and what a press does
 * come from the caller.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {getActionTypesString} from '@/controllers/SmartFiles/getActionTypesString';
import {Icon} from '@/src/app/Components/images/Icon';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TemplateListItemViewProps {
  title?: string;
  /** Shown as a short text in the last line. */
  actionBlockTypes?: readonly string[] | null;
  /** Says when the template was created or the file was sent, and in which folder or project it is. */
  subtitleTwo?: string;
  onPress(): void;
  /**
   * Blocks presses and also fades the whole row to an opacity of 0.3.
   */
  disabled?: boolean;
  isStarred?: boolean;
  thumbnailData?: object | null;
  testID?: string;
}

/** A template, or a file that was sent and can be used again. */
export function TemplateListItemView(props: TemplateListItemViewProps) {
  const {title, subtitleTwo, onPress, disabled = false, isStarred = false, thumbnailData, testID} = props;
  // An empty result removes the last line altogether, so an entry without actions gets lower and
  // doesn't keep a blank line.
  const actions = getActionTypesString(props.actionBlockTypes);
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed, disabled && styles.disabled]}
      testID={testID}
    >
      <Thumbnail thumbnailData={thumbnailData} />
      <View style={styles.texts}>
        <View style={styles.iconRow}>
          <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.title]}>
            {title}
          </PaperText>
          {isStarred ? <Icon name="star-16" color={Colors.GREY._TWO} accessibilityLabel="Starred" /> : null}
        </View>
        {subtitleTwo ? (
          <View style={styles.iconRow}>
            <Icon name="flow-16" color={Colors.GREY._TWO} />
            <PaperText numberOfLines={1} style={[Typography.body14, styles.line]}>
              {subtitleTwo}
            </PaperText>
          </View>
        ) : null}
        {actions ? (
          <PaperText numberOfLines={1} style={[Typography.body14, styles.line]}>
            {actions}
          </PaperText>
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * The title may shrink but doesn't grow: a short one keeps the star right beside it, and a long
 * one is cut so that the star still fits. The same flexShrink keeps a long subtitle from running
 * past its icon row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12},
  pressed: {backgroundColor: Colors.GREY._FIVE},
  disabled: {opacity: 0.3},
  texts: {flex: 1},
  iconRow: {flexDirection: 'row', alignItems: 'center', gap: 6},
  title: {flexShrink: 1, fontWeight: '500'},
  line: {flexShrink: 1, color: Colors.GREY._TWO},
});
