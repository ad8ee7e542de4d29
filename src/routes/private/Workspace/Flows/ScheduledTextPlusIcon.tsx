/*
 * Shows a clock icon and the formatted date side by side, as one row that the caller can style.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface ScheduledTextPlusIconProps {
  date: Date;
  /**
   * Passed on to the icon as it is; there is no default here.
   */
  clockColor?: string;
  clockStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * The row's own style comes first in the array, so the caller's style wins where both set the same
 * property.
 */
export const ScheduledTextPlusIcon = ({date, clockColor, clockStyle, textStyle, style}: ScheduledTextPlusIconProps) => (
  <View style={[styles.row, style]}>
    <Icon name="clock-16" color={clockColor} style={clockStyle} />
    <PaperText style={textStyle}>{`Scheduled ${formatWithPattern(date, 'MMM DD, YYYY [at] hh:mma')}`}</PaperText>
  </View>
);

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}});
