/*
 * Draws a message that is still on its way out, in the same card style as other messages. Its
 * bottom row has two states: a ring while the message is being sent or scheduled, and "Not sent"
 * with buttons to delete it or try again after a failure. The component keeps no state of its own:
 * it reads everything from the `message` it is given, and deleting goes through
 * `outgoingMessages`.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {type OutgoingMessage, outgoingMessages} from '@/model/controllers/workspace/messages/outgoingMessages';
import {showAlert} from '@/platform/dialogs';
import {PaperText} from '@/src/app/Components/PaperText';
import {Ring} from '@/src/app/Components/Ring';
import {Typography} from '@/src/app/Components/Typography';
import {HTMLView} from '../Html/HTMLView';
import {MessageActionButton} from './MessageActionButton';
import {letterStyles, messageStyles} from './messageStyles';

/** A letter that the server has not taken yet. Nothing of it is lost when that fails. */
export function OutgoingMessageView({message}: {message: OutgoingMessage}) {
  // `onRetry` doubles as the sign of failure: while it is unset, the message counts as in
  // progress. `scheduledAt` only changes the wording of the progress text.
  const {id, subject, html, scheduledAt, onRetry} = message;
  // Offered just in the failed state, so a message in progress can't be deleted from here.
  // "Cancel" has no handler and leaves the message in place.
  const askToDelete = () =>
    showAlert('Delete this message?', 'It has not been sent.', [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Delete', style: 'destructive', onPress: () => outgoingMessages.remove(id)},
    ]);

  return (
    <View style={messageStyles.card}>
      {subject ? <PaperText style={[Typography.subtitle16, messageStyles.subject]}>{subject}</PaperText> : null}
      <HTMLView value={html} stylesheet={letterStyles} style={letterStyles.p} />
      <View style={messageStyles.bottom}>
        {onRetry ? (
          <>
            <PaperText style={[Typography.emphasis14, styles.failed]}>Not sent</PaperText>
            <MessageActionButton text="DELETE" icon="trash-16" onPress={askToDelete} />
            <MessageActionButton text="TRY AGAIN" icon="sent-16" onPress={() => void onRetry()} />
          </>
        ) : (
          <View style={styles.sending}>
            <Ring size={14} color={Colors.GREY._TWO} />
            <PaperText style={messageStyles.small}>{scheduledAt ? 'Scheduling...' : 'Sending...'}</PaperText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `flex` lets "Not sent" take the spare width, which pushes the two buttons to the right.
 */
const styles = StyleSheet.create({
  failed: {flex: 1, color: Colors._QUILLNEST_RED},
  sending: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
