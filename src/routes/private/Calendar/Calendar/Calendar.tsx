/*
 * Lays out the calendar screen: the month on top, the chosen day's agenda below it, then a footer
 * with the button for a new meeting. State and handlers come from `useCalendarViewController`. A
 * day pressed in the month goes to `chooseDay` and comes back as the `day` of both parts.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PlusButton} from '@/src/app/Components/buttons/PlusButton';
import {TimeTrackerBar} from '@/src/app/Components/domain/TimeTrackerBar';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {TabFooter} from '@/src/routes/private/NewSetupGuide/TabFooter';
import {DayAgenda} from './DayAgenda';
import {MonthCalendar} from './MonthCalendar';
import {type CalendarProps, useCalendarViewController} from './useCalendarViewController';

export const Calendar = observer(function Calendar(props: CalendarProps) {
  const {day, month, chooseDay, setMonth, isShown, isEmptied, onEntryPress, onCreatePress} =
    useCalendarViewController(props);
  const {isStandAlone} = props.data;

  // Because of its `key`, a new agenda is mounted for each chosen day, so it doesn't keep the
  // previous day's scroll position. The cover with the spinner is the last child, so it's drawn
  // over the rest.
  return (
    <View style={styles.screen}>
      {isShown ? (
        <>
          <MonthCalendar day={day} month={month} onDayPress={chooseDay} onMonthChange={setMonth} />
          <DayAgenda key={day} day={day} onEntryPress={onEntryPress} />
        </>
      ) : null}
      <TabFooter isRaised={isStandAlone}>
        <PlusButton label="Create meeting" onPress={onCreatePress} />
      </TabFooter>
      {isStandAlone ? null : <TimeTrackerBar />}
      {isEmptied ? (
        <View style={styles.cover}>
          <Spinner />
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
  },
});
