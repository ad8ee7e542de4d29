/*
 * Lays out the projects tab, with the pipeline as its main content and the footer and time tracker
 * bar after it. The component id of the screen goes to the hook and to the web view. The hook
 * returns the handler for the plus button, which is placed inside the footer.
 */
import {StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {PlusButton} from '@/src/app/Components/buttons/PlusButton';
import {TimeTrackerBar} from '@/src/app/Components/domain/TimeTrackerBar';
import {PersistentWebViewLater} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewLater';
import {TabFooter} from '@/src/routes/private/NewSetupGuide/TabFooter';
import {PipelineView} from './PipelineView';
import {useProjectsTabScreenViewController} from './useProjectsTabScreenViewController';

export function ProjectsTabScreen({componentId}: {componentId: string}) {
  const {onPlusPress} = useProjectsTabScreenViewController(componentId);

  return (
    <View style={styles.screen}>
      <PersistentWebViewLater componentId={componentId} name="_1loggedIn" />
      <PipelineView />
      <TabFooter>
        <PlusButton label="Create" onPress={onPlusPress} testID={TestIds.GENERAL_NAVIGATION._PROJECT_TAB_PLUS} />
      </TabFooter>
      <TimeTrackerBar />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
