/*
 * Fills the session picker when there is nothing to pick: a picture, a short explanation and a
 * link to the help page about scheduling.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/scheduling.svg';

/**
 * Reports the tap before it opens the page, under the same page name that the picker uses for its
 * own events.
 */
function onFaqPress() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'go_to_scheduling_faq', {
    page: 'scheduling_session_picker',
  });
  // The handler doesn't wait for the page to open.
  void openExternalUrl(URLS._SCHEDULING);
}

/**
 * The link is a text nested in the paragraph, so it wraps with the sentence. Its leading space is
 * in a string, because JSX drops spaces at the start of a line.
 */
export const NoSessions = () => (
  <View style={styles.place}>
    <SvgImage source={picture} width={220} height={168} />
    <PaperText style={[Typography.title20, styles.text]}>Schedule client meetings with less back and forth</PaperText>
    <PaperText style={[Typography.body16, styles.text]}>
      Book meetings 2x faster. Simply set your availability and share your link so clients can find a time. To create
      your first session please visit Quillnest on your desktop. To learn more about our scheduling tool
      <PaperText accessibilityRole="link" onPress={onFaqPress} style={styles.link}>
        {' go here'}
      </PaperText>
      .
    </PaperText>
  </View>
);

const styles = StyleSheet.create({
  place: {alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 48},
  text: {textAlign: 'center'},
  link: {fontWeight: '600', color: Colors._QUILLNEST},
});
