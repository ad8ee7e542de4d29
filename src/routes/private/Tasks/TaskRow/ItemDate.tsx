/*
 * Shows when a task is due, with a style that stands out more as the date gets closer or has
 * passed. The wording comes from `dueDayText`, while the caller decides what counts as today or
 * overdue.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {dueDayText} from './dueDayText';

interface ItemDateProps {
  dueDate?: string | null;
  isDueToday: boolean;
  isOverdue: boolean;
}

/**
 * Later styles win, so the overdue color replaces the one for today if both flags are set.
 */
export const ItemDate = ({dueDate, isDueToday, isOverdue}: ItemDateProps) => (
  <PaperText
    style={[
      Typography.body14,
      styles.date,
      !dueDate && styles.none,
      isDueToday && styles.today,
      isOverdue && styles.overdue,
    ]}
  >
    {dueDayText(dueDate)}
  </PaperText>
);

const styles = StyleSheet.create({
  date: {marginTop: 2, color: Colors.GREY._NINE},
  none: {fontStyle: 'italic', color: Colors.GREY._TWO},
  today: {fontWeight: '600', color: Colors.BLUE._THREE},
  overdue: {fontWeight: '500', color: Colors.ORANGE._FIVE},
});
