/*
 * Gives the lists below it the functions that start a file, and the status of the two loads they
 * depend on. Blank, recent and classic files are started here, while the screen above decides
 * through `data` what a press on a template does. The context carries no rows: the lists read
 * those elsewhere and use it for status and retry. Children aren't mounted until the main data has
 * loaded or one of the two loads has failed.
 */
import {observer} from 'mobx-react-lite';
import {createContext, type ReactNode, useContext, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {pushAttachFile} from '@/controllers/ClassicFiles/attachLists';
import type {FileType} from '@/controllers/ClassicFiles/fileKinds';
import {openNewFile, openTemplateFileDefault} from '@/controllers/SmartFiles/newSmartFile';
import type {NewFlow} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {showTemplatesFolderScreen} from '@/controllers/SmartFiles/Templates/showTemplatesFolderScreen';
import {
  getInvoicesTemplateFolder,
  type TemplateFolder,
  type TemplateRecord,
} from '@/controllers/SmartFiles/Templates/templateFolders';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {type LoadStatus, useLoaded} from '@/src/app/Components/lists/useLoaded';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

export interface CreateFlowData extends NewFlow {
  onPressFlowTemplate(template: TemplateRecord): void;
}

/**
 * Just enough for a list to show a spinner or a failure and to offer a retry.
 */
interface LoadedPart {
  status: LoadStatus;
  reload(): Promise<unknown>;
}

interface CreateFlow extends Pick<CreateFlowData, 'onPressFlowTemplate'> {
  startFromBlankFlow(): void;
  onPressRecentlySentFlow(flow: TemplateRecord): void;
  onPressFolder(folder: TemplateFolder, page: string): void;
  onPress(kind: FileType): void;
  recentlySent: LoadedPart;
  folders: LoadedPart;
}

const CreateFlowSettingsContext = createContext<CreateFlow | undefined>(undefined);

/** The functions that start a new file. Only works in children of `CreateFlowProvider`. */
export function useCreateFlowContext() {
  const context = useContext(CreateFlowSettingsContext);
  if (!context) throw new Error('A list of templates stands outside of its CreateFlowProvider');
  return context;
}

/**
 * `properties` is spread last, so a caller that passes `page` replaces the default.
 */
const track = (properties: Record<string, string>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'select_flow', {
    page: 'start_from',
    ...properties,
  });

interface CreateFlowProviderProps {
  /** The screen onto which the new file is pushed. */
  componentId: string;
  /** The id of the close button in that screen's top bar. */
  closeId: string;
  data: CreateFlowData;
  children: ReactNode;
}

/** If a request fails, shows the screen all the same, and keeps it visible while the member retries. */
export const CreateFlowProvider = observer(function CreateFlowProvider(props: CreateFlowProviderProps) {
  const {componentId, closeId, data, children} = props;
  const recentlySent = useLoaded(CompanyController.fetchRecentlySentFlows);
  const folders = useLoaded(CompanyController.updateCurrentCompany);

  const file = {
    componentId,
    workspaceId: data.workspaceId,
    isOpeningStandaloneFile: data.isOpeningStandaloneFile,
  };
  const startFromBlankFlow = () => {
    track({type: 'blank'});
    openNewFile(file);
  };
  // The folder's screen gets the same two functions as the lists here, so a template or blank file
  // chosen inside a folder starts in the same way.
  const onPressFolder = (folder: TemplateFolder, page: string) =>
    void showTemplatesFolderScreen(componentId, {folder, page, onPress: data.onPressFlowTemplate, startFromBlankFlow});

  // Shared by the screen's own back handling and the close button. Other buttons of the top bar
  // are ignored.
  const close = () => NavigationAdapter.dismissModal(componentId, 'create flow');
  useNavigationScreen(componentId, {}, close, buttonId => {
    if (buttonId === closeId) close();
  });
  // The invoices folder is looked up once, on mount. If the flag is unset or no folder is found,
  // the member simply stays on this screen.
  useOnMount(() => {
    // This load has no part in the context, so its failure doesn't count in `hasFailed`.
    void tryAndLog('Smart-file templates', CompanyController.fetchAllMyFlowTemplates);
    const invoices = data.isGoToInvoiceDirectly && getInvoicesTemplateFolder();
    if (invoices) onPressFolder(invoices, 'start_from');
  });

  const value: CreateFlow = {
    onPressFlowTemplate: data.onPressFlowTemplate,
    startFromBlankFlow,
    // `_id` is written over any `id` that the record already has, so the opener gets `_id` under
    // the name `id`.
    onPressRecentlySentFlow(flow) {
      track({type: 'recent'});
      openTemplateFileDefault({...file, template: {...flow, id: flow._id}});
    },
    onPressFolder,
    // A `workspaceId` of null is passed on as undefined.
    onPress(kind) {
      track({QN_filetype: kind});
      const {workspaceId, isOpeningStandaloneFile} = data;
      void pushAttachFile(kind, {workspaceId: workspaceId ?? undefined, isOpeningStandaloneFile}, componentId);
    },
    recentlySent,
    folders,
  };
  const hasFailed = recentlySent.status === 'failed' || folders.status === 'failed';
  // Goes from false to true once and is never reset. Say `folders` fails: the children appear with
  // a retry row. When the retry leaves the `failed` status, `hasFailed` may turn false again, but
  // this flag keeps the children mounted.
  const [isShown, setShown] = useState(false);
  // Setting state while rendering makes React render again at once, before the spinner is drawn.
  // The `!isShown` check is what stops this from looping.
  if (!isShown && (hasFailed || !rootStore.flowTemplatesStore.isMainScreenLoading)) setShown(true);
  // This early return must stay below all the hooks, since React needs them to run in the same
  // order in each render.
  if (!isShown) {
    return (
      <View style={styles.loading}>
        <ProgressCircle indeterminate progress={0} size={64} color={Colors.BLUE._THREE} />
      </View>
    );
  }
  return <CreateFlowSettingsContext value={value}>{children}</CreateFlowSettingsContext>;
});

const styles = StyleSheet.create({loading: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
