import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {TimeTrackerBar} from '@/src/app/Components/TimeTrackerBar';
import {PipelineView} from './PipelineView';
import {PlusButton} from './PlusButton';
import {useProjectsTabScreenViewController} from './useProjectsTabScreenViewController';

/** Where a member lands: the whole business by stage. */
export const ProjectsTabScreen = observer(function ProjectsTabScreen({componentId}: {componentId: string}) {
  const {onPlusPress} = useProjectsTabScreenViewController(componentId);

  return (
    <View style={styles.screen}>
      <PipelineView />
      <View style={[styles.floating, TimeTrackerController.instance.isBarShowing && styles.overTimeTracker]}>
        <PlusButton onPress={onPlusPress} />
      </View>
      <TimeTrackerBar />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1},
  floating: {position: 'absolute', right: 10, bottom: 16},
  overTimeTracker: {bottom: 56},
});
