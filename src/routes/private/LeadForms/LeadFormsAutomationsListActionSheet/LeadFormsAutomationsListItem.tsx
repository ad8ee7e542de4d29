import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface LeadFormsAutomationsListItemProps {
  title: string;
  isConnected: boolean;
  onPress(): void;
}

export const LeadFormsAutomationsListItem = ({title, isConnected, onPress}: LeadFormsAutomationsListItemProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isConnected}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.body18, styles.title]}>{title}</PaperText>
    {isConnected ? <Icon name="check" color={Colors.BLUE._THREE} /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, minHeight: 50},
  pressed: {opacity: 0.6},
  title: {flex: 1},
});
