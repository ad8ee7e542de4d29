/*
 * Lists the replies to a post, each with its writer and its text with links, and folds the earlier
 * ones away at first. One number, derived from the list's length and the expanded flag, decides
 * both the label of the row above and where the visible part starts, so the two can't disagree.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {Comment} from '@/model/entities/Comment';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {LinkedText} from './LinkedText';
import {MemberRow} from './MemberRow';

const SHOWN_AT_FIRST = 10;

/** Shows the latest replies to a post. A tap on the row above them also shows the earlier ones. */
export function Replies({comments}: {comments: readonly Comment[]}) {
  // Nothing sets this back to false, so replies that arrive after expanding don't fold the list
  // again.
  const [isExpanded, setIsExpanded] = useState(false);
  // Expects the oldest reply first. With 13 replies, 3 are hidden, the row says "View 3 previous
  // replies" and slice(3) shows the last 10. With 8 replies, Math.max turns -2 into 0; slice(-2)
  // would show only the last two.
  const hidden = isExpanded ? 0 : Math.max(0, comments.length - SHOWN_AT_FIRST);

  const expand = () => {
    setIsExpanded(true);
    QNAnalyticsController.newTrackWithProperties('action', 'view_previous_comments', {page: 'opportunity'});
  };

  return (
    <View style={styles.list}>
      {hidden ? (
        <Pressable
          accessibilityRole="button"
          onPress={expand}
          style={({pressed}) => [styles.more, pressed && styles.pressed]}
        >
          <PaperText style={Typography.title14}>
            {`View ${hidden} previous ${hidden === 1 ? 'reply' : 'replies'}`}
          </PaperText>
        </Pressable>
      ) : null}
      {comments.slice(hidden).map(({id, senderId, createdAt, htmlBody}) => (
        <View key={id} style={styles.reply}>
          <MemberRow userId={senderId} date={createdAt} />
          <LinkedText opensOutside text={htmlBody ?? ''} style={styles.text} />
        </View>
      ))}
    </View>
  );
}

/**
 * The left margin of 56 puts the text under the writer's name: MemberRow has a margin of 14, a
 * picture of 32 and a gap of 10. Change them together.
 */
const styles = StyleSheet.create({
  list: {borderTopWidth: 1, borderTopColor: Colors.GREY._ONE},
  more: {height: 44, justifyContent: 'center', paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  reply: {paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE},
  text: {marginLeft: 56, marginRight: 14, marginTop: 4},
});
