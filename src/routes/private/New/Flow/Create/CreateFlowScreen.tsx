/*
 * Shows the screen on which a member picks what to start a new file from, with tabs for templates,
 * recent files and, for some members, classic files. The tabs take no props from here: they get
 * their functions from the provider around them. This screen supplies only what happens when a
 * template is pressed, which opens a file right away, without a preview. Load events are sent on
 * mount, outside the provider, so they don't wait for its data.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {openTemplateFileDefault} from '@/controllers/SmartFiles/newSmartFile';
import type {NewFlow} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {TabNavigation} from '@/src/app/Components/pages/TabNavigation';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {type CreateFlowData, CreateFlowProvider, useCreateFlowContext} from './CreateFlowProvider';
import {LegacyFilesTab} from './LegacyFilesTab';
import {RecentFileList} from './RecentFileList';
import {StartFromBlankButton} from './StartFromBlankButton';
import {TemplateFolderList} from './TemplateFolderList';

/**
 * Names this screen in analytics events, and is passed on to both lists and to the file opener.
 */
const PAGE = 'start_from';
const {_TEMPLATES_TAB, _RECENT_TAB, _LEGACY_FILES_TAB} = TestIds.FLOW.CREATE;

/**
 * The hook is called while this component renders, although it stands inside a prop, so the tab
 * has to be rendered below the provider.
 */
const TemplatesTab = () => (
  <TemplateFolderList
    page={PAGE}
    footer={<StartFromBlankButton onPress={useCreateFlowContext().startFromBlankFlow} />}
  />
);

function RecentTemplatesTab() {
  const {onPressRecentlySentFlow, startFromBlankFlow} = useCreateFlowContext();
  const footer = <StartFromBlankButton onPress={startFromBlankFlow} />;
  return <RecentFileList page={PAGE} onPress={onPressRecentlySentFlow} footer={footer} />;
}

/**
 * Defined outside the screen so that the components stay the same between renders. Components
 * created during a render would be new types to React, which would unmount the tabs and lose their
 * state.
 */
const TABS = [
  {title: 'TEMPLATES', component: TemplatesTab, testID: _TEMPLATES_TAB},
  {title: 'RECENT', component: RecentTemplatesTab, testID: _RECENT_TAB},
];
const LEGACY_TAB = {title: 'LEGACY FILES', component: LegacyFilesTab, testID: _LEGACY_FILES_TAB};

/**
 * A function, not a constant, so that the cohort is read when it is needed and not when the module
 * loads.
 */
const isBeta = () => FeatureFlagController.instance.userFlowsCohort === UserFlowsCohorts._BETA;

interface CreateFlowScreenProps {
  componentId: string;
  data: NewFlow;
}

export function CreateFlowScreen({componentId, data}: CreateFlowScreenProps) {
  useOnMount(() => {
    QNAnalyticsController.startScreen('Create Flow Screen View');
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'start_flow_from', {
      page: PAGE,
      legacy_displayed: isBeta() ? 'yes' : 'no',
    });
  });

  const onPressFlowTemplate: CreateFlowData['onPressFlowTemplate'] = template => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'select_flow', {
      page: PAGE,
      type: 'template',
    });
    const {workspaceId, isOpeningStandaloneFile} = data;
    // Prefers `id` and falls back to `_id`: a record with only `_id` 'a1' is opened with the id
    // 'a1', while one that also has `id` 'b2' is opened with 'b2'.
    openTemplateFileDefault({
      componentId,
      workspaceId,
      isOpeningStandaloneFile,
      template: {...template, id: template.id ?? template._id},
      page: PAGE,
    });
  };

  // Both conditions are needed: a beta member without `legacyFilesEnabled` gets two tabs, and one
  // with it gets three, the classic files last.
  const hasLegacyFiles = isBeta() && FeatureFlagController.instance.legacyFilesEnabled;
  return (
    <View style={styles.screen}>
      <CreateFlowProvider
        componentId={componentId}
        closeId={Screens.COMPOSER.FILES._CLOSE}
        data={{...data, onPressFlowTemplate}}
      >
        <TabNavigation tabsArray={hasLegacyFiles ? [...TABS, LEGACY_TAB] : TABS} />
      </CreateFlowProvider>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
