import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import type {PageMessage} from '@/bridge/digestMessage';
import {Colors} from '@/constants/Colors';
import {ProgressCircle} from '@/src/app/Components/ProgressCircle';
import {PersistentWebViewWrapper} from '@/src/app/Components/persistentWebView/PersistentWebViewWrapper';
import {rootStore} from '@/stores/rootStore';

interface FilePageProps {
  componentId: string;
  isLoading: boolean;
  onMessage(message: PageMessage): void;
}

/** The hosted page with a file, covered until the file stands there. */
export const FilePage = observer(({componentId, isLoading, onMessage}: FilePageProps) => (
  <View style={styles.page}>
    <PersistentWebViewWrapper name="fileView" componentId={componentId} onMessage={onMessage} style={styles.page} />
    {isLoading && !rootStore.webviewStore.hasFailedToLoad ? (
      <View style={styles.cover}>
        <ProgressCircle indeterminate progress={0} size={64} color={Colors.BLUE._THREE} />
      </View>
    ) : null}
  </View>
));

const styles = StyleSheet.create({
  page: {flex: 1},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
  },
});
