/*
 * Draws the bar of buttons at the lower end of an opened email, in one variant for a sent email
 * and one for a scheduled email. Both variants put their buttons into the same panel and leave the
 * work to the handlers they are given.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';

/** A panel with buttons that covers the lower end of the email. The email fades out behind it. */
const Panel = ({children}: {children: ReactNode}) => (
  <LinearGradient colors={[Colors.WHITE._OPACITY_00, Colors.WHITE._ONE]} locations={[0, 0.5]} style={styles.panel}>
    <View style={styles.row}>{children}</View>
  </LinearGradient>
);

/**
 * Both containers have `flex: 1`, so the buttons share the row's width equally, less the gap of 8.
 */
export const BottomButtonsDefault = ({
  onNewEmail,
  onReplyInThread,
}: Record<'onNewEmail' | 'onReplyInThread', () => void>) => (
  <Panel>
    <QNActionButton text="NEW EMAIL" theme="secondary" customContainerStyle={styles.half} onPress={onNewEmail} />
    <QNActionButton text="REPLY IN THREAD" customContainerStyle={styles.half} onPress={onReplyInThread} />
  </Panel>
);

export const BottomButtonsSchedule = ({removeScheduled}: {removeScheduled(): void}) => (
  <Panel>
    <QNActionButton
      text="REMOVE SCHEDULED SEND"
      theme="secondary destructive"
      size="large"
      CustomLeftElement={<Icon name="trash" color={Colors._QUILLNEST_RED} style={styles.trash} />}
      customContainerStyle={styles.white}
      testID={TestIds.PROJECT.VIEW.EMAIL._REMOVE_SCHEDULE_SEND}
      onPress={removeScheduled}
    />
  </Panel>
);

/**
 * `box-none` on the panel and the row lets touches beside the buttons reach the email behind them.
 * The top padding of 90 gives the gradient room: it goes from clear to white in the upper half of
 * the panel and stays white below.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 90,
    paddingHorizontal: 14,
    paddingBottom: SCREEN._IS_IPHONE_X ? 46 : 12,
    pointerEvents: 'box-none',
  },
  row: {flexDirection: 'row', gap: 8, pointerEvents: 'box-none'},
  half: {flex: 1},
  white: {backgroundColor: Colors.WHITE._ONE},
  trash: {marginRight: 5},
});
