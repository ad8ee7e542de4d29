/*
 * Fills the place of an empty library list with a picture, a heading and instructions for
 * uploading a file on the desktop. It takes no props and keeps no state, so a list can use the
 * component itself as its empty view.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SvgImage} from '@/platform/svg';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/empty-generic.svg';

export function EmptyTemplateStateView() {
  // The event belongs to mounting, not to rendering, so drawing the view again doesn't report it
  // twice. If the list fills up and later becomes empty again, a new view mounts and reports once
  // more.
  useOnMount(() => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'no templates files', {Type: 'File'});
  });
  return (
    <View style={styles.page}>
      <SvgImage source={picture} width={220} height={168} />
      <PaperText accessibilityRole="header" style={[Typography.title20, styles.text]}>
        {"Aww sad, you don't have any\n files in your Library"}
      </PaperText>
      <PaperText style={[Typography.body16, styles.text, styles.body]}>
        {'Go to Quillnest (on your desktop)\nTools > Library & upload your pricing\nPDF or any other file'}
      </PaperText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: 16, paddingTop: 80, paddingHorizontal: 20},
  text: {textAlign: 'center'},
  body: {color: Colors.GREY._TWO},
});
