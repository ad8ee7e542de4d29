/*
 * Shows a setting as a row with a title, a switch and an optional text below. The switch reports
 * its new value through `onValueChange`, while a press elsewhere in the row calls `onClicked`.
 * Until `value` is known, a spinner stands in for the switch, so no wrong position is shown.
 */
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PaperSwitch} from './PaperSwitch';

interface SettingRowWithToggleProps {
  title: string;
  body?: string;
  /** Undefined while the setting is loading. */
  value?: boolean;
  onValueChange(value: boolean): void;
  /**
   * Only affects the switch. The row can still be pressed, and it also receives the presses on the
   * disabled switch.
   */
  disabled?: boolean;
  /**
   * Without it, the row is neither a stop for the Tab key nor an accessibility element of its own.
   */
  onClicked?(): void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export const SettingRowWithToggle = ({
  title,
  body,
  value,
  onValueChange,
  disabled,
  onClicked,
  containerStyle,
  titleStyle,
}: SettingRowWithToggleProps) => (
  <Pressable
    accessible={!!onClicked}
    tabIndex={onClicked ? 0 : -1}
    onPress={onClicked}
    style={[styles.row, containerStyle]}
  >
    <View style={styles.header}>
      <PaperText numberOfLines={2} style={[Typography.title16, styles.title, titleStyle]}>
        {title}
      </PaperText>
      {value === undefined ? (
        <Spinner size={25} />
      ) : (
        <PaperSwitch
          value={value}
          onValueChange={onValueChange}
          disabled={disabled}
          color={Colors.BLUE._THREE}
          accessibilityLabel={title}
        />
      )}
    </View>
    {body && <PaperText style={[Typography.body14, styles.body]}>{body}</PaperText>}
  </Pressable>
);

/**
 * The right padding of `body` is the 51 of the switch plus the `gap` of 16, so the text ends where
 * the title does.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: 8,
    marginLeft: 14,
    paddingRight: 14,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
    cursor: 'auto',
  },
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, minHeight: 44},
  title: {flex: 1, fontWeight: '500'},
  body: {paddingRight: 67, paddingBottom: 4, color: Colors.GREY._TWO},
});
