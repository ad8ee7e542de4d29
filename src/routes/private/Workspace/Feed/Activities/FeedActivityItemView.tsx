/*
 * Draws a feed activity as a card with an icon, a sentence and the time. describeActivity turns
 * the feed item into the icon, the pieces of the sentence and what the card leads to, a file or a
 * meeting. That target decides whether the card can be pressed and what a press opens.
 */
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {isGuestIn} from '../../isGuestIn';
import type {FeedItemProps} from '../FeedItemProps';
import {openCalendarLink} from '../openCalendarLink';
import {openWorkspaceFileLink} from '../openWorkspaceFileLink';
import {ActivityText} from './ActivityText';
import {describeActivity} from './fileActivities';

/** Memoized, because an activity's content never changes. */
export const FeedActivityItemView = memo(function FeedActivityItemView({
  feedItem,
  workspace,
}: Pick<FeedItemProps, 'feedItem' | 'workspace'>) {
  const {icon, pieces, fileId, meeting: known} = describeActivity(feedItem);
  // Clearing the meeting here is enough to turn off the press, the button role and the link
  // together, since all three test this variable. A guest can still open a file.
  const meeting = isGuestIn(workspace.id) ? undefined : known; // only the business itself can open meetings
  const {activityActionType, sentOn} = feedItem;

  // A file comes first: if an activity has both a file and a meeting, the press opens the file.
  const onPress = () => {
    if (fileId) openWorkspaceFileLink(fileId, activityActionType);
    else if (meeting) openCalendarLink(meeting, activityActionType);
  };

  // The role and the disabled state test the same two values as onPress, so a card without a
  // target isn't announced as a button. Keep the three in step. The chevron marks files alone; a
  // meeting card can be pressed but has none.
  return (
    <Pressable
      accessibilityRole={fileId || meeting ? 'button' : undefined}
      disabled={!fileId && !meeting}
      onPress={onPress}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.icon}>{icon ? <Icon name={icon} color={Colors.GREY._TWO} /> : null}</View>
      <View style={styles.texts}>
        <ActivityText pieces={pieces} />
        <PaperText style={[Typography.caption12, styles.time]}>{formatWithPattern(sentOn, 'h:mm A')}</PaperText>
      </View>
      {fileId ? <Icon name="chevron-right-16" /> : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 14,
    borderWidth: 1,
    borderColor: Colors.GREY._ONE,
    borderRadius: 5,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  icon: {width: 58, alignItems: 'center'},
  texts: {flex: 1, gap: 4, paddingVertical: 12, paddingRight: 8},
  time: {color: Colors.GREY._TWO},
});
