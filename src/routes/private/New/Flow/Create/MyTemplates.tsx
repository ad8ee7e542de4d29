/*
 * Shows the member's recent files and template folders in two tabs. It uses the same provider and
 * lists as the screen for creating a file, but passes another `onPressFlowTemplate`. A press on a
 * recent file, or on a template inside a folder, thus first opens a preview, and the file is
 * opened only when the preview calls back.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openTemplateFileDefault} from '@/controllers/SmartFiles/newSmartFile';
import type {NewFlow} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {showTemplatePreview} from '@/controllers/SmartFiles/showTemplatePreview';
import type {TemplateRecord} from '@/controllers/SmartFiles/Templates/templateFolders';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {TabNavigation} from '@/src/app/Components/pages/TabNavigation';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {usePageAnalytics} from '@/src/app/Components/screens/usePageAnalytics';
import {CreateFlowProvider, useCreateFlowContext} from './CreateFlowProvider';
import {RecentFileList} from './RecentFileList';
import {TemplateFolderList} from './TemplateFolderList';

const {_LOAD, _TAPPED} = ANALYTICS_EVENT_NAMES;
const {_MOST_USED_TAB, _FOLDERS_TAB, _RECENT_TEMPLATE_ITEM} = TestIds.MY_TEMPLATES;
/**
 * Serves as the event name and the page name when the recent tab loads.
 */
const RECENT_PAGE = 'my_templates_recent';

/**
 * `RecentTemplates` is declared further down, which works because function declarations are
 * hoisted. As a `const` it would not be initialized yet, and this line would throw when the module
 * loads.
 */
const TABS = [
  {
    title: 'RECENT',
    testID: _MOST_USED_TAB,
    component: RecentTemplates,
  },
  {title: 'FOLDERS', testID: _FOLDERS_TAB, component: () => <TemplateFolderList page="my_templates_folders" />},
];

/**
 * Takes the press handler from the context, not from props, so it gets the preview version that
 * `MyTemplates` passes to the provider. The load event waits until the provider shows its
 * children.
 */
function RecentTemplates() {
  const {onPressFlowTemplate} = useCreateFlowContext();
  useOnMount(() => QNAnalyticsController.newTrackWithProperties(_LOAD, RECENT_PAGE, {page: RECENT_PAGE}));
  return <RecentFileList page={RECENT_PAGE} onPress={onPressFlowTemplate} hasStars testID={_RECENT_TEMPLATE_ITEM} />;
}

/**
 * Compares the visible title, so renaming the tab silently stops this event. There are just two
 * tabs, so a member who changes to the folders comes from the recent tab, which is the page
 * reported.
 */
const onTabChange = ({title}: {title: string}) => {
  if (title !== 'FOLDERS') return;
  QNAnalyticsController.newTrackWithProperties(_TAPPED, 'folders_tab_my_templates', {page: RECENT_PAGE});
};

/** The member sees a preview before using a template or file. */
export function MyTemplates({componentId, data}: {componentId: string; data: NewFlow}) {
  usePageAnalytics({mainEvent: _LOAD, eventName: '', pageName: 'My Templates'});

  // Runs from the preview, after the member has chosen to use the template. The record's `_id` is
  // passed as `id`.
  const onUseTemplate = (template: TemplateRecord) => {
    QNAnalyticsController.newTrackWithProperties(_TAPPED, 'use_template', {page: 'template'});
    const {isOpeningStandaloneFile} = data;
    openTemplateFileDefault({
      componentId,
      isOpeningStandaloneFile,
      template: {...template, id: template._id},
      page: 'template',
    });
  };
  // The callback keeps hold of the pressed template, so the one that is opened is the one that was
  // previewed.
  const onPressFlowTemplate = (template: TemplateRecord) => {
    QNAnalyticsController.newTrackWithProperties(_LOAD, 'template', {page: 'template'});
    void showTemplatePreview(componentId, template, () => onUseTemplate(template));
  };

  return (
    <View style={styles.screen}>
      <CreateFlowProvider
        componentId={componentId}
        closeId={Screens.MY_TEMPLATES._CLOSE}
        data={{...data, onPressFlowTemplate}}
      >
        <TabNavigation tabsArray={TABS} onTabChange={onTabChange} />
      </CreateFlowProvider>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
