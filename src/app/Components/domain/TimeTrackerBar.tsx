/*
 * Shows the time tracker's recording time in a bar that opens the tracking sheet on a tap. The bar
 * keeps no state of its own: whether it shows, whether it moves and which time it starts from are
 * read from the one shared tracker.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';
import {Icon} from '@/src/app/Components/images/Icon';
import {BarAnimation} from '@/src/app/Components/motion/BarAnimation';
import {TimerCount} from '@/src/app/Components/texts/TimerCount';

/**
 * Created outside the component, so that `BarAnimation` gets the same array on each render.
 */
const COLORS = [Colors.BLUE._THREE, Colors.BLUE._RUNNING];

export const TimeTrackerBar = observer(function TimeTrackerBar() {
  const tracker = TimeTrackerController.instance;
  if (!tracker.isBarShowing) return null;

  // The animation comes first and fills the bar, so the icon and the time are drawn on top of it.
  // It loops only while the tracker records.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Time tracker"
      onPress={() => void TimeTrackerViewController.showTrackTimeSheet()}
      style={styles.bar}
    >
      <BarAnimation
        duration={1000}
        colors={COLORS}
        activeIndex={0}
        loop={tracker.isRecording()}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.row}>
        <Icon name="clock-16" color={Colors.WHITE._ONE} style={styles.icon} />
        <TimerCount space=" " recordingTime={tracker.getRecordingTime()} style={styles.time} />
      </View>
    </Pressable>
  );
});

/**
 * Digits of equal width and the minimum width of the row keep the centered time from shifting as
 * it counts.
 */
const styles = StyleSheet.create({
  bar: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BLUE._THREE,
  },
  row: {flexDirection: 'row', alignItems: 'center', minWidth: 105},
  icon: {borderRadius: 2},
  time: {
    marginLeft: 8,
    fontFamily: FONTS._PROXIMA_NOVA,
    fontSize: 14,
    fontWeight: '500',
    fontVariant: ['tabular-nums'],
    color: Colors.WHITE._ONE,
  },
});
