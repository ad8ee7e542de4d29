/*
 * Asks for confirmation before a smart file is deleted, and builds the warning from what goes with
 * it. The booking in `data` and the send date from FlowController decide the title and the
 * sentences. The deletion itself is left to the caller's `onDelete`; both answers are tracked with
 * whether a sending was scheduled.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {ConfirmationSheetStyles} from '@/src/app/Components/sheets/ConfirmationSheetStyles';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {sessionOf} from './sessionOf';
import {useFlowSheet} from './useFlowSheet';

interface FlowDeleteData {
  id: string;
  title: string;
  /**
   * Can be left out; sessionOf then finds no session and the paragraph about it is not shown.
   */
  flowContainsScheduler?: {value?: unknown};
  onDelete(): void;
  onClosed?(): void;
}

const {_TAPPED, _ACTION} = ANALYTICS_EVENT_NAMES;
/**
 * Sits inside another PaperText, so the bold part flows with the sentence around it.
 */
const Strong = ({children}: {children: string}) => <PaperText style={styles.strong}>{children}</PaperText>;

/** Also names the session and the scheduled email that are deleted with the file. */
export function FlowDeleteActionSheetScreen({componentId, data}: {componentId: string; data: FlowDeleteData}) {
  const sheet = useFlowSheet(componentId, data, ['flow_delete', 'Flow Delete Screen']);
  // Compared with the clock at each render, so a render after the start switches to the wording
  // for a completed session.
  const session = sessionOf(data.flowContainsScheduler);
  const sendOn = FlowController.getScheduledSentDate(data.id);
  // Without a date the first sentence ends after 'everyone'; with one it goes on to name the day.
  const sendDate = sendOn && parseDate(sendOn);
  const facts = {has_automation: !!sendDate};

  const onKeep = sheet.answer(() => QNAnalyticsController.newTrackWithProperties(_TAPPED, 'dont_delete_flow', facts));
  const onDelete = sheet.answer(() => {
    // Tracked before the callback runs; `sheet.status` is the status from the render, not one that
    // the deletion has changed.
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'flow_action_delete', {status: sheet.status, ...facts});
    data.onDelete();
  });

  // No session gives 'Delete file?', a coming one 'Delete file with session?' and a past one
  // 'Delete file with completed session?'.
  const title = session ? `Delete file with ${session.isToCome ? '' : 'completed '}session?` : 'Delete file?';
  return (
    <ActionsUltraActionSheet {...sheet.wrapperProps} accessibilityLabel={title}>
      <View style={ConfirmationSheetStyles.panel}>
        <Header style={ConfirmationSheetStyles.header}>{title}</Header>
        <PaperText style={Typography.body16}>
          <Strong>{data.title}</Strong> will be permanently deleted for everyone
          {sendDate ? ' and it will not be sent on ' : '.'}
          {sendDate ? <Strong>{`${formatWithPattern(sendDate, 'dddd, MMM DD, YYYY')}.`}</Strong> : null}
        </PaperText>
        {session ? (
          <PaperText style={[Typography.body16, styles.session]}>
            {session.isToCome ? 'The related session ' : 'The completed session '}
            <Strong>{`—${session.name}— `}</Strong>
            {session.isToCome
              ? 'will be canceled and your client will be notified by email.'
              : 'which has already taken place will be removed from your calendar.'}
          </PaperText>
        ) : null}
        <View style={ConfirmationSheetStyles.buttons}>
          <QNActionButton theme="secondary" text="DON'T DELETE" onPress={onKeep} />
          <QNActionButton theme="primary destructive" text="YES, DELETE" onPress={onDelete} />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}

const styles = StyleSheet.create({
  strong: {fontWeight: '600'},
  session: {marginTop: 16},
});
