/*
 * Asks the member to confirm that the changes to a smart file are to be undone. The sheet undoes
 * nothing itself: a yes is logged and handed to the caller's `onClear`, a no is only tracked. Both
 * answers are wrapped by `sheet.answer`, which useFlowSheet builds from the sheet's close
 * function.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import {FlowAnalyticsActions} from '@/controllers/SmartFiles/flowAnalytics';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {ConfirmationSheetStyles} from '@/src/app/Components/sheets/ConfirmationSheetStyles';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useFlowSheet} from './useFlowSheet';

interface FlowClearData {
  /**
   * Used to look up the status that goes into the log entry.
   */
  id: string;
  onClear(): void;
  /**
   * Not called in this component; it reaches the sheet inside `data`.
   */
  onClosed?(): void;
}

export function FlowClearActionSheetScreen({componentId, data}: {componentId: string; data: FlowClearData}) {
  const sheet = useFlowSheet(componentId, data, ['flow_undo', 'Flow Clear Screen']);
  const onClear = sheet.answer(() => {
    // The status in this entry was read at render, so it is the one from before `onClear`,
    // whatever that changes.
    sheet.logAction(FlowAnalyticsActions.actionUndo);
    data.onClear();
  });
  // The caller gets no callback of its own for this answer.
  const onKeep = sheet.answer(() =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'dont_undo_flow'),
  );
  return (
    <ActionsUltraActionSheet {...sheet.wrapperProps} accessibilityLabel="Undo changes?">
      <View style={ConfirmationSheetStyles.panel}>
        <Header style={ConfirmationSheetStyles.header}>Undo changes?</Header>
        <PaperText style={Typography.body16}>
          {`You will be permanently lose all of the changes you have made so far. The ${EntityUINames.FILE_SINGLE} will ` +
            'remain unchanged for your clients and project participants.'}
        </PaperText>
        <View style={styles.buttons}>
          <QNActionButton size="large" theme="primary destructive" text="YES, UNDO CHANGES" onPress={onClear} />
          <QNActionButton size="large" theme="secondary" text="NO, KEEP MY CHANGES" onPress={onKeep} />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}

const styles = StyleSheet.create({buttons: {marginTop: 32, gap: 16}});
