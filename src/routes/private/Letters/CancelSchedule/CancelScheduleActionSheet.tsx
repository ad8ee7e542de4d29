/*
 * Asks for confirmation before a scheduled send is removed. The hook supplies the sheet's ref and
 * the handlers, while this component picks the words and lays out the two buttons. Only the first
 * button removes anything; the second just closes the sheet.
 */
import {StyleSheet, View} from 'react-native';
import type {ScheduledSend} from '@/controllers/Projects/openCancelScheduledSend';
import {PagesActionSheet} from '@/src/app/Components/PagesActionSheet';
import {PaperText} from '@/src/app/Components/PaperText';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {Typography} from '@/src/app/Components/Typography';
import {useCancelScheduleActionSheet} from './useCancelScheduleActionSheet';

/**
 * Shown when the send has no flowId. With one, the other text is used, because the file outlives
 * the deleted email as a draft.
 */
const LETTER = 'This scheduled email will be deleted and will not be sent to the project participants.';
const LETTER_WITH_FILE = 'This scheduled email will be deleted. The File will remain as a draft in the files tab.';

/** Asks before a letter is taken back that would go out later. */
export function CancelScheduleActionSheet(props: {componentId: string; data: ScheduledSend}) {
  // The props go to the hook whole: it needs the componentId to dismiss the overlay and the data
  // for its callbacks.
  const {actionSheetRef, onClose, remove, cancel} = useCancelScheduleActionSheet(props);

  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} onClose={onClose} title="Remove scheduled send?">
      <View style={styles.body}>
        <PaperText style={[Typography.body18, styles.text]}>{props.data.flowId ? LETTER_WITH_FILE : LETTER}</PaperText>
        <QNActionButton text="YES, REMOVE SCHEDULED SEND" size="large" theme="secondary destructive" onPress={remove} />
        <QNActionButton text="NEVER MIND" size="large" theme="secondary" onPress={cancel} />
      </View>
    </PagesActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 24, gap: 12},
  text: {marginBottom: 12},
});
