/*
 * Draws a small pressable row that sums up the delivery of an email. An item that is tracked gets
 * an icon worked out from its `emailTracking` entries and the text "View status"; another item
 * gets a grey dash and "Not tracked". What a press does is left to the caller.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EmailStatus, isTracked, isUndelivered} from '@/controllers/Projects/FeedController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface EmailDeliverabilityProps {
  feedItem: NonRealmFeedItem;
  onPress(): void;
}

export const EmailDeliverability = observer(function EmailDeliverability({
  feedItem,
  onPress,
}: EmailDeliverabilityProps) {
  // The row is a button for untracked items too, so `onPress` has to cope with both cases.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      {isTracked(feedItem) ? <StatusIcon feedItem={feedItem} /> : <View style={styles.dash} />}
      <PaperText style={[Typography.body14, styles.text]}>
        {isTracked(feedItem) ? 'View status' : 'Not tracked'}
      </PaperText>
    </Pressable>
  );
});

/**
 * Reduces the tracking entries to one icon, with the worst news first.
 */
function StatusIcon({feedItem: {emailTracking = []}}: {feedItem: NonRealmFeedItem}) {
  // Must come before the check for viewed entries: with three entries, one undelivered is enough
  // for the red icon, even if the other two were opened.
  if (emailTracking.some(isUndelivered)) {
    return <Icon name="failed-16" color={Colors._QUILLNEST_RED} accessibilityLabel="Not delivered" />;
  }
  // Each entry has to be viewed. With one viewed and one not, the icon stays "Sent".
  const isViewed = emailTracking.every(({status}) => status === EmailStatus._VIEWED);
  return isViewed ? (
    <Icon name="viewed-16" color={Colors.GREY._EIGHT} accessibilityLabel="Opened" />
  ) : (
    <Icon name="sent-16" color={Colors.GREY._EIGHT} accessibilityLabel="Sent" />
  );
}

/**
 * The negative margins take back 14 of the 44 points of height, so the row is easy to hit but
 * takes up only 30 points in the layout.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    marginTop: -6,
    marginBottom: -8,
    paddingHorizontal: 12,
  },
  pressed: {opacity: 0.6},
  dash: {width: 12, height: 2, backgroundColor: Colors.GREY._EIGHT},
  text: {color: Colors.GREY._TWO},
});
