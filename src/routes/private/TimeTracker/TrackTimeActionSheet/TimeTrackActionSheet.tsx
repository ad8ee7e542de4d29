/*
 * Draws the time tracker sheet: the counted time, a round button that starts or pauses it, and the
 * actions that fit the current state. The hook supplies both the values and the handlers, so this
 * component holds no state. With time on the clock the member can save or discard it, and at zero
 * the sheet offers manual entry instead.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {TimerCount} from '@/src/app/Components/texts/TimerCount';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useTimeTrackActionSheetViewController} from './useTimeTrackActionSheetViewController';

/**
 * The observer also covers the hook called inside, so observable values that the hook reads from
 * the tracker redraw the sheet when they change.
 */
export const TimeTrackActionSheet = observer(function TimeTrackActionSheet({componentId}: {componentId: string}) {
  const {actionSheetRef, seconds, isRecording, dismiss, recordTimeClick, showTrackTime, showDiscard} =
    useTimeTrackActionSheetViewController(componentId);

  // The lower part depends on seconds, not on isRecording. At 0 the manual link is shown, and
  // above 0 the two buttons take its place, disabled until the recording is paused. The label,
  // icon and colours of the round button follow isRecording alone, so they change together.
  return (
    <UltraActionSheet actionSheetRef={actionSheetRef} onClose={dismiss} accessibilityLabel="Time tracker">
      <View style={styles.content}>
        <Header>Time tracker</Header>
        <TimerCount recordingTime={seconds} style={styles.count} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isRecording ? 'Pause' : 'Start'}
          onPress={recordTimeClick}
          style={({pressed}) => [styles.switch, isRecording && styles.running, pressed && styles.pressed]}
        >
          <Icon
            name={isRecording ? 'pause' : 'play'}
            size={32}
            color={isRecording ? Colors.WHITE._ONE : Colors.BLUE._THREE}
          />
        </Pressable>
        {seconds > 0 ? (
          <View style={styles.buttons}>
            <QNActionButton
              text="SAVE OR EDIT TIME"
              size="large"
              disabled={isRecording}
              onPress={() => showTrackTime('save_or_edit_time')}
            />
            <QNActionButton text="DISCARD" size="large" theme="tertiary" disabled={isRecording} onPress={showDiscard} />
          </View>
        ) : (
          <Pressable
            accessibilityRole="button"
            onPress={() => showTrackTime('log_time_manually')}
            style={({pressed}) => [styles.manual, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.buttonSemiBold14, styles.link]}>OR LOG TIME MANUALLY</PaperText>
          </Pressable>
        )}
      </View>
    </UltraActionSheet>
  );
});

/**
 * The style running comes after switch in the array, so its solid blue replaces the faint one. The
 * suffix 33 is the alpha of a hex colour, 51 of 255 or 20%. With tabular-nums all digits have the
 * same width, so the count doesn't shift while it runs. The automatic margin pushes the buttons to
 * the bottom of the fixed height.
 */
const styles = StyleSheet.create({
  content: {alignItems: 'center', height: 440, paddingTop: 8},
  count: {
    ...Typography.display32,
    marginTop: 32,
    fontSize: 48,
    lineHeight: 56,
    fontVariant: ['tabular-nums'],
    color: Colors.BLACK._TWO,
  },
  switch: {
    width: 80,
    height: 80,
    marginTop: 32,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${Colors.BLUE._THREE}33`,
  },
  running: {backgroundColor: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
  buttons: {alignSelf: 'stretch', gap: 8, marginTop: 'auto', paddingHorizontal: 14, paddingBottom: 24},
  manual: {justifyContent: 'center', height: 44, marginTop: 40, paddingHorizontal: 16},
  link: {color: Colors.BLUE._THREE},
});
