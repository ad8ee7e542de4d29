import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PressableCalendarItemView} from './PressableCalendarItemView';

interface MinimizedItemProps {
  length: number;
  /** The name of a single entry. An "s" is added for several. */
  name: string;
  icon: string;
  onPress(): void;
}

/** Combines several entries of a day in one line, which opens a list of them. Without entries, nothing is shown. */
export const MinimizedItem = ({length, name, icon, onPress}: MinimizedItemProps) =>
  length ? (
    <PressableCalendarItemView onPress={onPress} style={styles.row}>
      <Icon name={icon} color={Colors.BLACK._TWO} />
      <PaperText style={[Typography.body16, styles.text]}>{`${length} ${name}${length > 1 ? 's' : ''}`}</PaperText>
    </PressableCalendarItemView>
  ) : null;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {color: Colors.BLACK._TWO},
});
