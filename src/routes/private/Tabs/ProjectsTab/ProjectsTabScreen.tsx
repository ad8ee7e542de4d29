import {StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {PlusButton} from '@/src/app/Components/buttons/PlusButton';
import {PersistentWebViewLater} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewLater';
import {TimeTrackerBar} from '@/src/app/Components/parts/TimeTrackerBar';
import {TabFoot} from '@/src/routes/private/NewSetupGuide/TabFoot';
import {PipelineView} from './PipelineView';
import {useProjectsTabScreenViewController} from './useProjectsTabScreenViewController';

/** Where a member lands: the whole business by stage. */
export function ProjectsTabScreen({componentId}: {componentId: string}) {
  const {onPlusPress} = useProjectsTabScreenViewController(componentId);

  return (
    <View style={styles.screen}>
      <PersistentWebViewLater componentId={componentId} name="_1loggedIn" />
      <PipelineView />
      <TabFoot>
        <PlusButton label="Create" onPress={onPlusPress} testID={TestIds.GENERAL_NAVIGATION._PROJECT_TAB_PLUS} />
      </TabFoot>
      <TimeTrackerBar />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
