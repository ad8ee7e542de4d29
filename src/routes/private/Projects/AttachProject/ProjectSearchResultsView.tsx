import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {KEYBOARD_ON_DRAG} from '@/platform/keyboard';
import {LoadFailure} from '@/src/app/Components/LoadFailure';
import {PaperText} from '@/src/app/Components/PaperText';
import {PipelineWorkspacesView} from '@/src/app/Components/PipelineWorkspacesView';
import {Ring} from '@/src/app/Components/Ring';
import {Typography} from '@/src/app/Components/Typography';

interface ProjectSearchResultsViewProps {
  results: NonRealmWorkspace[];
  status: 'loading' | 'ready' | 'failed';
  onPress(workspace: NonRealmWorkspace): void;
  onEndReached(): void;
  onRetry(): void;
}

export const ProjectSearchResultsView = ({results, status, onRetry, ...list}: ProjectSearchResultsViewProps) => (
  <PipelineWorkspacesView
    {...list}
    sortedWorkspaces={results}
    isShowStageName
    loadingMore={status === 'loading' && results.length > 0}
    onLoadMoreAgain={status === 'failed' ? onRetry : undefined}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode={KEYBOARD_ON_DRAG}
    ListEmptyComponent={
      <View style={styles.empty}>
        {status === 'loading' && <Ring size={35} color={Colors._QUILLNEST} />}
        {status === 'ready' && (
          <PaperText style={[Typography.body16, styles.text]}>We couldn't find any matches.</PaperText>
        )}
        {status === 'failed' && <LoadFailure onRetry={onRetry} />}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  empty: {alignItems: 'center', paddingTop: 32},
  text: {color: Colors.GREY._TWO},
});
