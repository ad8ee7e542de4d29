import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {GlidingView} from '@/platform/animation/GlidingView';
import {PlusButton} from '@/src/app/Components/PlusButton';
import {PersistentWebViewLater} from '@/src/app/Components/persistentWebView/PersistentWebViewLater';
import {snackbarHeight} from '@/src/app/Components/snackbarHeight';
import {TimeTrackerBar} from '@/src/app/Components/TimeTrackerBar';
import {PipelineView} from './PipelineView';
import {useProjectsTabScreenViewController} from './useProjectsTabScreenViewController';

/** Where a member lands: the whole business by stage. */
export const ProjectsTabScreen = observer(function ProjectsTabScreen({componentId}: {componentId: string}) {
  const {onPlusPress} = useProjectsTabScreenViewController(componentId);

  return (
    <View style={styles.screen}>
      <PersistentWebViewLater componentId={componentId} name="_1loggedIn" />
      <PipelineView />
      <GlidingView
        translateY={-snackbarHeight.get()}
        style={[styles.floating, TimeTrackerController.instance.isBarShowing && styles.overTimeTracker]}
      >
        <PlusButton label="Create" onPress={onPlusPress} testID={TestIds.GENERAL_NAVIGATION._PROJECT_TAB_PLUS} />
      </GlidingView>
      <TimeTrackerBar />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1},
  floating: {position: 'absolute', right: 10, bottom: 16},
  overTimeTracker: {bottom: 56},
});
