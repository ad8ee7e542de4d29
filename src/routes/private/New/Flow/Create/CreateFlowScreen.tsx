import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {openTemplateFileDefault} from '@/controllers/SmartFiles/newSmartFile';
import type {NewFlow} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ProgressCircle} from '@/src/app/Components/ProgressCircle';
import {TabNavigation} from '@/src/app/Components/TabNavigation';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {type CreateFlowData, CreateFlowProvider, useCreateFlowContext} from './CreateFlowProvider';
import {LegacyFilesTab} from './LegacyFilesTab';
import {RecentTemplatesTab} from './RecentTemplatesTab';
import {TemplatesTab} from './TemplatesTab';

const PAGE = 'start_from';
const {_TEMPLATES_TAB, _RECENT_TAB, _LEGACY_FILES_TAB} = TestIds.FLOW.CREATE;

const TABS = [
  {title: 'TEMPLATES', component: TemplatesTab, testID: _TEMPLATES_TAB},
  {title: 'RECENT', component: RecentTemplatesTab, testID: _RECENT_TAB},
];
const LEGACY_TAB = {title: 'LEGACY FILES', component: LegacyFilesTab, testID: _LEGACY_FILES_TAB};

const isBeta = () => FeatureFlagController.instance.userFlowsCohort === UserFlowsCohorts._BETA;

interface CreateFlowScreenProps {
  componentId: string;
  data: NewFlow;
}

/** Where a smart file begins: from a template, from one that was sent, or from blank. */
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
    openTemplateFileDefault({
      componentId,
      workspaceId,
      isOpeningStandaloneFile,
      template: {...template, id: template.id ?? template._id},
      page: PAGE,
    });
  };

  return (
    <View style={styles.screen}>
      <CreateFlowProvider componentId={componentId} data={{...data, onPressFlowTemplate}}>
        <Tabs />
      </CreateFlowProvider>
    </View>
  );
}

/** They wait for their first lists, but not for one that has failed: the blank file can always be had. */
const Tabs = observer(function Tabs() {
  const {recentlySent, folders} = useCreateFlowContext();
  const hasFailed = recentlySent.status === 'failed' || folders.status === 'failed';
  if (rootStore.flowTemplatesStore.isMainScreenLoading && !hasFailed) {
    return (
      <View style={styles.loading}>
        <ProgressCircle indeterminate progress={0} size={64} color={Colors.BLUE._THREE} />
      </View>
    );
  }
  const hasLegacyFiles = isBeta() && FeatureFlagController.instance.legacyFilesEnabled;
  return <TabNavigation tabsArray={hasLegacyFiles ? [...TABS, LEGACY_TAB] : TABS} />;
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
