/*
 * Shows a booked session in a sheet: its name and length, the date, who takes part, where it takes
 * place and an optional description. The controller hook supplies the combined texts and the
 * actions, while the plain fields come straight from `eventData`. `isFutureMeeting` decides the
 * rest: a coming session gets the cancel button, and a past one gets a note under the date
 * instead.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {ReadMoreView} from '@/src/app/Components/texts/ReadMoreView';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheet} from '@/src/routes/private/New/FlowActionSheets/FlowActionSheet';
import {
  type SessionDetailsProps,
  useSchedulingSessionDetailsViewController,
} from './useSchedulingSessionDetailsViewController';

/**
 * Rounded down to whole units: a screen height of 800 gives 752.
 */
const HEIGHT = Math.floor(SCREEN._HEIGHT * 0.94);

/**
 * Joins the two parts as they come: 30 and "minutes" give "30 minutes". The unit isn't translated
 * or adapted to the count.
 */
const durationText = ({unitCount, unitType}: {unitCount: number; unitType: string}) => `${unitCount} ${unitType}`;

/** The session that a client has booked through a smart file. */
export function SchedulingSessionDetailsView(props: SessionDetailsProps) {
  // `close` and `onClose` are different steps. `close` comes from the sheet's own hook, while
  // `onClose` removes the overlay that holds the sheet, so swapping them would skip the sheet's
  // own closing.
  const {actionSheetRef, close, onClose, people, place, onCancelSession} =
    useSchedulingSessionDetailsViewController(props);
  // Apart from `isFutureMeeting`, these may be missing. The duration and the description leave out
  // their whole row then, so no icon stands without text. The place does the same, both for an
  // unknown session type and for a known type whose detail is missing. `selectedDate` is already
  // text and is shown unchanged.
  const {sessionName, sessionDuration, selectedDate, isFutureMeeting, sessionDescription} = props.data.eventData;

  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      height={HEIGHT}
      withOverlay
      title="Session Details"
      callbacks={{onClose: close}}
      onClose={onClose}
    >
      <View style={styles.session}>
        <Line icon="scheduler">{sessionName}</Line>
        {sessionDuration ? <Line icon="clock">{durationText(sessionDuration)}</Line> : null}
      </View>
      <PaperText accessibilityRole="header" style={[Typography.display24, styles.date]}>
        {selectedDate}
      </PaperText>
      {isFutureMeeting ? null : (
        <PaperText style={[Typography.body16, styles.past]}>This session occurred in the past</PaperText>
      )}
      <View style={styles.details}>
        <Line icon="contacts">{people}</Line>
        {place?.text ? <Line icon={place.icon}>{place.text}</Line> : null}
        {sessionDescription ? (
          <View style={styles.line}>
            <Icon name="note" color={Colors.GREY._TWO} />
            <View style={styles.text}>
              <ReadMoreView text={sessionDescription} targetLines={6} />
            </View>
          </View>
        ) : null}
      </View>
      {isFutureMeeting ? (
        <QNActionButton
          text="CANCEL SESSION"
          theme="tertiary"
          size="large"
          customTextStyle={{color: Colors._QUILLNEST_RED}}
          onPress={onCancelSession}
        />
      ) : null}
    </FlowActionSheet>
  );
}

/**
 * One row with an icon and a text. The description doesn't use it, because it needs `ReadMoreView`
 * in place of the plain text.
 */
const Line = ({icon, children}: {icon: string; children: ReactNode}) => (
  <View style={styles.line}>
    <Icon name={icon} color={Colors.GREY._TWO} />
    <PaperText style={[Typography.body16, styles.text]}>{children}</PaperText>
  </View>
);

/**
 * `text` takes the width left beside the icon, so long texts wrap there.
 */
const styles = StyleSheet.create({
  session: {gap: 12, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE},
  date: {marginTop: 32, marginBottom: 8, textAlign: 'center'},
  past: {textAlign: 'center', color: Colors.GREY._TWO},
  details: {
    gap: 16,
    marginTop: 24,
    marginBottom: 16,
    padding: 16,
    borderRadius: 6,
    backgroundColor: Colors.WHITE._THREE,
  },
  line: {flexDirection: 'row', gap: 12},
  text: {flex: 1, lineHeight: 24},
});
