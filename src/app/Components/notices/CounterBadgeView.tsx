import {StyleSheet, View} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface CounterBadgeViewProps {
  count?: number;
  countStyle: {backgroundColor: string; color: string};
}

export const CounterBadgeView = ({count = 0, countStyle: {backgroundColor, color}}: CounterBadgeViewProps) => (
  <View style={[styles.badge, {backgroundColor}]}>
    <PaperText style={[styles.number, {color}]}>{count}</PaperText>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 24,
    paddingHorizontal: 5,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: {fontSize: 16, fontWeight: '500'},
});
