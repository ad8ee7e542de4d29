/*
 * Shows the web view and lays a cover with a progress circle over it until the file can be seen.
 * The web view stays mounted under the cover, because it has to load and send its messages
 * meanwhile.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {Colors} from '@/constants/Colors';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {PageCover} from '@/src/app/Components/pages/persistentWebView/PageCover';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {rootStore} from '@/stores/rootStore';

interface FilePageProps {
  componentId: string;
  name?: string;
  isLoading?: boolean;
  onMessage(message: PageMessage): void;
}

/**
 * The cover depends on the caller's `isLoading` and on the store. Without `observer`, a change of
 * `isWebviewLoaded` alone wouldn't add or remove it.
 */
export const FilePage = observer(({componentId, name = 'fileView', isLoading, onMessage}: FilePageProps) => (
  <View style={styles.page}>
    <PersistentWebViewWrapper name={name} componentId={componentId} onMessage={onMessage} style={styles.page} />
    {isLoading || !rootStore.webviewStore.isWebviewLoaded ? (
      <PageCover>
        <ProgressCircle indeterminate progress={0} size={64} color={Colors.BLUE._THREE} />
      </PageCover>
    ) : null}
  </View>
));

const styles = StyleSheet.create({
  page: {flex: 1},
});
