/*
 * Draws the calendar's heading, with a small spinner beside it while the calendar store is
 * loading. The component holds no state of its own: it reads the store during rendering and, as a
 * MobX observer, redraws when the loading status changes.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {rootStore} from '@/stores/rootStore';

export const NavBarCalendar = observer(function NavBarCalendar() {
  // Any status other than _LOADING leaves the title without a spinner.
  const isLoading = rootStore.calendarStore.loadingStatus === LoadingStatus._LOADING;
  return (
    <View style={styles.row}>
      <PaperText accessibilityRole="header" style={styles.title}>
        Calendar
      </PaperText>
      <View style={styles.spinner}>{isLoading ? <Spinner size={14} /> : null}</View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  title: {textAlign: 'center', fontWeight: '500', fontSize: SCREEN.DESIGN.TITLE._FONT_SIZE, lineHeight: 22},
  // The spinner takes up no space, so that the title doesn't move when it appears.
  spinner: {width: 0, left: 8},
});
