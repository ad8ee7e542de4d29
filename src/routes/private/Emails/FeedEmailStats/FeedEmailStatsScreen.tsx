/*
 * Shows the delivery status of an email in an action sheet. The view controller hook turns the
 * props into the header's sections, the recipient rows and the `dismiss` function that runs when
 * the sheet closes. The sheet's list draws the header, one row for each recipient, and a link to
 * an explanation of the tracking.
 */
import {Pressable, StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FeedEmailStatsHeader} from './FeedEmailStatsHeader';
import {FeedEmailStatsRow} from './FeedEmailStatsRow';
import {type FeedEmailStatsProps, useFeedEmailStatsScreenViewController} from './useFeedEmailStatsScreenViewController';

/**
 * Both heights are rounded down to whole units. On a screen 812 high, the sheet gets 649 (from
 * 649.6) and starts at 487 (from 487.2).
 */
const HEIGHT = Math.floor(SCREEN._HEIGHT * 0.8);
const INITIAL_HEIGHT = Math.floor(SCREEN._HEIGHT * 0.6);

/**
 * The tap is recorded before the page is opened, and nothing waits for the page.
 */
function openHelp() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'read_more', {page: 'email_stats_view'});
  void openExternalUrl(URLS._HOW_WE_TRACK_EMAILS);
}

export function FeedEmailStatsScreen(props: FeedEmailStatsProps) {
  // The rows only reach the sheet if `details.isTracking` is set. Otherwise the list gets an empty
  // array, and the header shows the details in place of the "TO" caption.
  const {sentOn, sender, details, list, dismiss} = useFeedEmailStatsScreenViewController(props);
  const {actionSheetRef} = useUltraActionSheet();

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel="Email status"
      height={HEIGHT}
      initialHeight={INITIAL_HEIGHT}
      onClose={dismiss}
      flatListProps={{
        data: details.isTracking ? list : [],
        // The key is the position, so recipients with equal data still get different keys. If the
        // order changes, React reuses the component at a position for another recipient, so a row
        // should take what it shows from `item`.
        keyExtractor: (_row, index) => String(index),
        renderItem: ({item}) => <FeedEmailStatsRow item={item} />,
        showsVerticalScrollIndicator: false,
        ListHeaderComponent: (
          <FeedEmailStatsHeader sentOn={sentOn} sender={sender} details={details} hasRows={list.length > 0} />
        ),
        ListFooterComponent: (
          <Pressable accessibilityRole="link" onPress={openHelp} style={styles.help}>
            <PaperText style={[Typography.emphasis16, styles.link]}>How we track emails</PaperText>
            <Icon name="arrow-right-16" color={Colors.BLUE._THREE} />
          </Pressable>
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  help: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    marginTop: 10,
    marginBottom: 24,
    paddingHorizontal: 14,
  },
  link: {color: Colors.BLUE._THREE},
});
