/*
 * Draws the bottom row of an email: who sent it and at what time on the left, and a reply button
 * on the right. The name comes from a lookup by the sender's id, and both the name and the time
 * are set in the small message style. A press on the button goes straight to the caller's
 * `onReplyPress`.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {MessageActionButton} from './MessageActionButton';
import {messageStyles} from './messageStyles';

interface DefaultEmailBottomViewProps {
  feedItem: NonRealmFeedItem;
  /** The id of the member, whose own messages are shown without a name. */
  userId?: string | null;
  onReplyPress(): void;
}

export const DefaultEmailBottomView = observer(function DefaultEmailBottomView({
  feedItem: {senderId, sentOn, subject},
  userId,
  onReplyPress,
}: DefaultEmailBottomViewProps) {
  // Undefined for the member's own message, and also when the sender isn't found. The row then
  // starts with the time, "3:05 PM" instead of "Ann • 3:05 PM".
  const name = senderId === userId ? undefined : NonRealmUserManager.instance.getById(senderId)?.name;

  return (
    <View style={messageStyles.bottom}>
      <View style={styles.sent}>
        {name ? (
          <PaperText numberOfLines={1} style={[messageStyles.small, styles.name]}>
            {name}
          </PaperText>
        ) : null}
        <PaperText
          style={[messageStyles.small, styles.time]}
        >{`${name ? ' • ' : ''}${formatWithPattern(sentOn, 'h:mm A')}`}</PaperText>
      </View>
      <MessageActionButton text="REPLY" subject={subject} icon="reply-16" onPress={onReplyPress} />
    </View>
  );
});

/**
 * A long name shrinks and is cut off after one line, while the time keeps its full width.
 */
const styles = StyleSheet.create({
  sent: {flex: 1, flexDirection: 'row'},
  name: {flexShrink: 1},
  time: {flexShrink: 0},
});
