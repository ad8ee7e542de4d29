import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {highlighted} from './industries';

interface InputListItemProps {
  name: string;
  /** The typed text, which is highlighted in the name. */
  search?: string;
  isSelected?: boolean;
  /** Shown before an answer that the member has typed and that isn't in the list. */
  icon?: string;
  testID?: string;
  onPress(): void;
}

export function InputListItem({name, search = '', isSelected = false, icon, testID, onPress}: InputListItemProps) {
  const [before, match, after] = icon ? ['', name, ''] : highlighted(name, search);
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      testID={testID}
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      {icon ? <Icon name={icon} color={Colors.BLUE._THREE} /> : null}
      <PaperText numberOfLines={1} style={[Typography.body18, styles.name, isSelected && styles.match]}>
        {before}
        <PaperText style={styles.match}>{match}</PaperText>
        {after}
      </PaperText>
      {isSelected ? <Icon name="check" color={Colors.BLUE._THREE} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 54, paddingHorizontal: 20},
  pressed: {opacity: 0.6},
  name: {flex: 1},
  match: {fontWeight: '600', color: Colors.BLUE._THREE},
});
