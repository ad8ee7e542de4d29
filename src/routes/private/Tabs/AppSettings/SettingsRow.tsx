/*
 * Draws the pressable row that the settings sections are built from: an optional picture, a title,
 * an optional second line and an optional arrow. The other row components wrap it and differ
 * mainly in the picture they pass.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * The props that wrappers let their callers set. `picture` and `isSubTextWhole` are left out, as
 * the wrappers decide those.
 */
export interface SettingsRowProps {
  /**
   * Cut to a single line.
   */
  text: string;
  /**
   * Cut to a single line too, unless `isSubTextWhole` is set. Without it the row's content may
   * shrink from 64 to 52 points.
   */
  subText?: string;
  onPress(): void;
  /**
   * On by default. The last row of a section passes false.
   */
  shouldShowSeparator?: boolean;
  /** Whether the row has an arrow, because it opens a page. */
  isSidePushOpen?: boolean;
  /**
   * Applied last, so it overrides the row's own styles. A background set here also hides the
   * pressed colour.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** `picture` should be 28 points wide. */
export function SettingsRow({
  picture,
  text,
  subText,
  onPress,
  shouldShowSeparator = true,
  isSidePushOpen = false,
  isSubTextWhole = false,
  style,
  testID,
}: SettingsRowProps & {picture?: ReactNode; isSubTextWhole?: boolean}) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      testID={testID}
      style={({pressed}) => [styles.row, pressed && styles.pressed, style]}
    >
      {picture && <View style={styles.picture}>{picture}</View>}
      <View style={[styles.line, !subText && styles.short, shouldShowSeparator && styles.separator]}>
        <View style={styles.texts}>
          <PaperText numberOfLines={1} style={[Typography.title16, styles.title]}>
            {text}
          </PaperText>
          {subText && (
            <PaperText numberOfLines={isSubTextWhole ? undefined : 1} style={[Typography.body14, styles.subText]}>
              {subText}
            </PaperText>
          )}
        </View>
        {isSidePushOpen && <Icon name="chevron-right-16" color={Colors.GREY._TWO} />}
      </View>
    </Pressable>
  );
}

/**
 * The separator is the bottom border of `line`, not of `row`, so it starts beside the picture: 14
 * + 28 + 14 = 56 points from the left, or 14 without a picture. `short` must come after `line` in
 * the style array for its 52 to replace the 64.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: 14, gap: 14, backgroundColor: Colors.WHITE._ONE},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  picture: {width: 28, alignItems: 'center', justifyContent: 'center'},
  line: {flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 64, gap: 8, paddingVertical: 8},
  short: {minHeight: 52},
  separator: {borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  texts: {flex: 1, gap: 3},
  title: {fontWeight: '500'},
  subText: {color: Colors.GREY._TWO},
});
