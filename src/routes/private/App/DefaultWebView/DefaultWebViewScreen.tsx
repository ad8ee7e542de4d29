/*
 * Shows a web page in a persistent web view and lays a cover with a spinner over it while the view
 * controller reports it as busy. Messages from the page go to the controller's `onMessage`, and
 * some of them change the state behind `isCovered`.
 */
import {StyleSheet, View} from 'react-native';
import type {WebAppPageData} from '@/bridge/WebViewScreens';
import {Colors} from '@/constants/Colors';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {PageCover} from '@/src/app/Components/pages/persistentWebView/PageCover';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {useDefaultWebViewViewController} from './useDefaultWebViewViewController';

interface DefaultWebViewScreenProps {
  componentId: string;
  data: WebAppPageData;
}

/** A page of the web application that has no screen of its own in the app. */
export function DefaultWebViewScreen({componentId, data}: DefaultWebViewScreenProps) {
  const {onMessage, isCovered} = useDefaultWebViewViewController(componentId, data);
  // The web view stays mounted under the cover, because the page has to load there and send the
  // message that lifts it.
  return (
    <View style={styles.screen}>
      <PersistentWebViewWrapper
        name="default"
        componentId={componentId}
        action={data.action}
        onMessage={onMessage}
        style={styles.page}
      />
      {isCovered ? (
        <PageCover>
          <ProgressCircle indeterminate progress={0} color={Colors._QUILLNEST} />
        </PageCover>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {flex: 1},
});
