import {StyleSheet, View} from 'react-native';
import type {PageMessage} from '@/bridge/digestMessage';
import {Colors} from '@/constants/Colors';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {PageCover} from '@/src/app/Components/pages/persistentWebView/PageCover';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';

interface FilePageProps {
  componentId: string;
  isLoading: boolean;
  onMessage(message: PageMessage): void;
}

/** The hosted page with a file, covered until the file stands there. */
export const FilePage = ({componentId, isLoading, onMessage}: FilePageProps) => (
  <View style={styles.page}>
    <PersistentWebViewWrapper name="fileView" componentId={componentId} onMessage={onMessage} style={styles.page} />
    {isLoading ? (
      <PageCover>
        <ProgressCircle indeterminate progress={0} size={64} color={Colors.BLUE._THREE} />
      </PageCover>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1},
});
