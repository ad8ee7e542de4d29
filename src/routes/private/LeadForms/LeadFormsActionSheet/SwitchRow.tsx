/*
 * Draws a row with a label and a switch that can be pressed separately. It keeps no state: the
 * caller passes the position and reacts to the presses.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ToggleAnimation} from './ToggleAnimation';

interface SwitchRowProps {
  title: string;
  icon: string;
  isOn: boolean;
  /**
   * Only changes how the switch looks. Presses still arrive during a request, so the callbacks
   * have to ignore them if needed.
   */
  isBusy: boolean;
  onSwitchPress(): void;
  /** Called when the member taps the row outside of the switch. */
  onPress(): void;
}

export const SwitchRow = ({title, icon, isOn, isBusy, onSwitchPress, onPress}: SwitchRowProps) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.label, pressed && styles.pressed]}
    >
      <Icon name={icon} color={Colors.BLACK._TWO} />
      <PaperText style={[Typography.body18, styles.title]}>{title}</PaperText>
    </Pressable>
    <ToggleAnimation isOn={isOn} isBusy={isBusy} onPress={onSwitchPress} accessibilityLabel={title} />
  </View>
);

/**
 * `flex: 1` stretches the label up to the switch, so the space after a short title can be tapped
 * too.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 12, paddingHorizontal: 14},
  label: {flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 12},
  pressed: {opacity: 0.6},
  title: {flex: 1},
});
