/*
 * A button that shows the chosen timezone and leaves the choosing to its parent, since a tap only
 * calls `handleTimezone`. Without a timezone the label ends after "Timezone: ", because the name
 * falls back to an empty string instead of "undefined".
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TimezoneButtonProps {
  timezone?: {displayName: string};
  handleTimezone(): void;
}

export const TimezoneButton = ({timezone, handleTimezone}: TimezoneButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={handleTimezone}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.body14, styles.text]}>{`Timezone: ${timezone?.displayName ?? ''}`}</PaperText>
    <Icon name="chevron-down-16" color={Colors.GREY._NINE} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', gap: 4, height: 44},
  pressed: {opacity: 0.6},
  text: {color: Colors.GREY._TWO},
});
