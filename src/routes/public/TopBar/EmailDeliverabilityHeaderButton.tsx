/*
 * Shows in the header how the emails of a feed item fared, with a label and a mark, and opens
 * their statistics when pressed. deliveryOf reduces the item's tracking to one of three words, and
 * both the label and the mark are chosen from that word.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {FeedController, isTracked, isUndelivered} from '@/controllers/Projects/FeedController';
import {openFeedEmailStats} from '@/controllers/Projects/openFeedEmailStats';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface EmailDeliverabilityHeaderButtonProps {
  feedItemId: string;
  workspaceId: string;
}

/**
 * The order of the checks matters: an untracked item is sorted out first, so it can't pass for
 * fine merely because it has no failures.
 */
function deliveryOf(feedItemId: string) {
  const item = FeedController.getFeedItemById(feedItemId);
  if (item && !isTracked(item)) return 'not tracked';
  // One undelivered email is enough: with two delivered and one not, the result is 'failed'. An
  // item that isn't found, or has no emailTracking, ends up as 'fine'.
  return item?.emailTracking?.some(isUndelivered) ? 'failed' : 'fine';
}

export function EmailDeliverabilityHeaderButton({feedItemId, workspaceId}: EmailDeliverabilityHeaderButtonProps) {
  // Worked out again at each render instead of being kept in state, so it matches the feed as of
  // the latest render.
  const delivery = deliveryOf(feedItemId);
  // The press does the same in all three states, so the statistics can be opened for an untracked
  // item too.
  const onPress = () => {
    const {_ACTION} = ANALYTICS_EVENT_NAMES;
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'email_stats_view', {page: 'Email View'});
    void openFeedEmailStats({feedItemId, workspaceId});
  };

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <PaperText style={[Typography.body14, styles.label]}>
        {delivery === 'not tracked' ? 'Not tracked' : 'View status'}
      </PaperText>
      <View style={[styles.square, delivery === 'failed' && styles.failed]}>
        {delivery === 'not tracked' ? <View style={styles.dash} /> : null}
        {delivery === 'fine' ? <Icon name="viewed-16" color={Colors.GREY._TWO} /> : null}
        {delivery === 'failed' ? <Icon name="warning" size={16} color={Colors._QUILLNEST_RED} /> : null}
      </View>
    </Pressable>
  );
}

/**
 * The square keeps its size whichever mark it holds, so the label doesn't shift between states.
 * failed comes after square in the style list and changes only the background.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8, paddingHorizontal: 8},
  pressed: {opacity: 0.6},
  label: {color: Colors.GREY._TWO},
  square: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.GREY._ONE,
  },
  failed: {backgroundColor: Colors._QUILLNEST_RED_OPACITY_15},
  dash: {width: 12, height: 2, backgroundColor: Colors.GREY._TWO},
});
