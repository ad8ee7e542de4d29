/*
 * Shows an email as a web page with a bar of buttons over its lower end. The hook supplies the
 * HTML, receives the page's messages and tells which bar fits.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {WebView} from '@/platform/webView';
import {BottomButtonsDefault, BottomButtonsSchedule} from './BottomButtons';
import {emailPageCss} from './emailPageCss';
import {type FeedMessageProps, useFeedMessageScreenViewController} from './useFeedMessageScreenViewController';

/**
 * Goes before the generated HTML. The fixed scale turns off zooming by pinch.
 */
const HEAD = `
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>${emailPageCss}</style>`;

export function FeedMessageScreen(props: FeedMessageProps) {
  // Both bars get the whole `onPressHash`, and each takes the handlers it needs from it.
  const {calculateHtml, onMessage, isScheduled, onPressHash} = useFeedMessageScreenViewController(props);

  return (
    <View style={styles.screen}>
      <WebView
        title={props.data.subject || 'Email'}
        source={{html: HEAD + calculateHtml()}}
        isClosed
        onMessage={onMessage}
        style={styles.page}
      />
      {isScheduled ? <BottomButtonsSchedule {...onPressHash} /> : <BottomButtonsDefault {...onPressHash} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  page: {flex: 1},
});
