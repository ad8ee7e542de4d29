/*
 * Puts the pipeline together: the bar of stages, the sort bar and the projects of the selected
 * stage. The selected id comes from one hook and goes to both the bar and the list, so the two
 * can't disagree. Taps on stages and sort options go back to the same hook.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {IS_IPHONE} from '@/platform/device';
import {ListSortBarView} from '@/src/app/Components/lists/ListSortBarView';
import {PipelineBar} from './PipelineBar';
import {StageProjects} from './StageProjects';
import {usePipelineViewController} from './usePipelineViewController';

export const PipelineView = observer(function PipelineView() {
  // The id is taken out by name because two children need it; the rest serves the bar's and sort
  // bar's handlers and values.
  const {selectedStageId, ...pipeline} = usePipelineViewController();

  return (
    <View style={styles.page}>
      <PipelineBar selectedStageId={selectedStageId} onStagePress={pipeline.onStagePress} />
      <ListSortBarView
        style={styles.sortBar}
        isAscending={pipeline.sortIsAscending}
        selectedSortPropertyName={pipeline.sortByTitle}
        onSortPropertyPress={pipeline.onSortByPressed}
        onSortOrderPress={pipeline.onSortOrderPressed}
      />
      <View style={styles.divider} />
      <StageProjects stageId={selectedStageId} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: IS_IPHONE ? 24 : 12, backgroundColor: Colors.WHITE._THREE},
  sortBar: {marginTop: 12},
  divider: {height: 0.5, backgroundColor: Colors.GREY._FOUR},
});
