import {observer} from 'mobx-react-lite';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {sessionScript} from '@/bridge/pageSession';
import type {DO_NOTHING, WebViewAction} from '@/bridge/WebViewActionGenerators';
import {WebViewController} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Globals} from '@/core/Globals';
import {PersistentWebView} from '@/platform/persistentWebView';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {rootStore} from '@/stores/rootStore';
import {usePersistentWebViewWrapper} from './usePersistentWebViewWrapper';

export interface PersistentWebViewWrapperProps {
  componentId: string;
  /** For the log. */
  name: string;
  /** Makes the page show what this screen needs. Sent each time the page moves to this screen. */
  action?: WebViewAction | typeof DO_NOTHING;
  onMessage?(message: PageMessage): void;
  style?: StyleProp<ViewStyle>;
}

/** All screens share the hosted page. Only the screen that was opened last shows it, the others are empty. */
export const PersistentWebViewWrapper = observer(function PersistentWebViewWrapper(
  props: PersistentWebViewWrapperProps,
) {
  const {isVisible, timesRevived, onMessage} = usePersistentWebViewWrapper(props);
  if (!isVisible) return <View style={[props.style, styles.place]} />;
  if (rootStore.webviewStore.hasFailedToLoad) {
    return (
      <View style={props.style}>
        <ReloadView onReloadPress={WebViewController.revive} />
      </View>
    );
  }

  return (
    <PersistentWebView
      key={timesRevived}
      scriptBefore={sessionScript()}
      onMessage={onMessage}
      onError={WebViewController.onLoadFailure}
      onLost={WebViewController.onLost}
      userAgent={DeviceInfoController.getUserAgentWrapper()}
      isHttpAllowed={Globals.IS_SIMULATOR}
      style={props.style}
    />
  );
});

const styles = StyleSheet.create({place: {backgroundColor: Colors.WHITE._THREE}});
