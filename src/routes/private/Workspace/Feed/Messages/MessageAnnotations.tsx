/*
 * Collects the notes that apply to a message and joins them into one small line, or renders
 * nothing if none applies.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {messageStyles} from './messageStyles';

interface MessageAnnotationsProps {
  feedItem: NonRealmFeedItem;
  isOwn: boolean;
}

/** Shows below a message whether others have seen it, and whether it was a bulk email. */
export const MessageAnnotations = observer(function MessageAnnotations({feedItem, isOwn}: MessageAnnotationsProps) {
  // Conditions that fail leave falsy values in the list, which `filter(Boolean)` drops before the
  // join. Two notes become "Seen. Sent as bulk email (only visible to you)". "Seen" is limited to
  // the member's own messages.
  const notes = [
    isOwn && feedItem.seenAt && 'Seen',
    feedItem.isBulkEmail && 'Sent as bulk email (only visible to you)',
  ].filter(Boolean);
  return notes.length ? (
    <View style={styles.row}>
      <PaperText style={messageStyles.small}>{notes.join('. ')}</PaperText>
    </View>
  ) : null;
});

const styles = StyleSheet.create({row: {marginTop: 6, marginLeft: 12}});
