import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {GlidingView} from '@/platform/animation/GlidingView';
import {PlusButton} from '@/src/app/Components/PlusButton';
import {Ring} from '@/src/app/Components/Ring';
import {snackbarHeight} from '@/src/app/Components/snackbarHeight';
import {TimeTrackerBar} from '@/src/app/Components/TimeTrackerBar';
import {DayAgenda} from './DayAgenda';
import {MonthCalendar} from './MonthCalendar';
import {type CalendarProps, useCalendarViewController} from './useCalendarViewController';

/** A month with its days, and what stands on the chosen one. */
export const Calendar = observer(function Calendar(props: CalendarProps) {
  const {day, month, chooseDay, setMonth, isShown, isEmptied, onEntryPress, onCreatePress} =
    useCalendarViewController(props);
  const {isStandAlone} = props.data;
  const isRaised = isStandAlone || TimeTrackerController.instance.isBarShowing;

  return (
    <View style={styles.screen}>
      {isShown ? (
        <>
          <MonthCalendar day={day} month={month} onDayPress={chooseDay} onMonthChange={setMonth} />
          <DayAgenda key={day} day={day} onEntryPress={onEntryPress} />
        </>
      ) : null}
      <GlidingView translateY={-snackbarHeight.get()} style={[styles.floating, isRaised && styles.raised]}>
        <PlusButton label="Create meeting" onPress={onCreatePress} />
      </GlidingView>
      {isStandAlone ? null : <TimeTrackerBar />}
      {isEmptied ? (
        <View style={styles.cover}>
          <Ring />
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  floating: {position: 'absolute', right: 10, bottom: 16},
  raised: {bottom: 56},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
  },
});
