/*
 * Opens a file that doesn't exist yet, either empty or as a copy of a template. The project is
 * settled first, then the screen opens without a file id, and the file is created only when
 * `getEntity` is called. Empty files and copies share this path and differ in the `getEntity` they
 * bring along.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {pushAttachToWorkspace} from '@/controllers/Projects/attachProject';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {FlowService} from '@/model/services/FlowService';
import {rootStore} from '@/stores/rootStore';
import {openSmartFile} from './openSmartFile';
import type {LoadedFlow, SmartFileScreenData} from './SmartFileScreenData';

/**
 * Without an `id` the project counts as new. Without a `name` the caller has to find one.
 */
interface Project {
  id?: string;
  name?: string;
}

interface NewFile {
  componentId: string;
  /** If it is missing, the member is asked for the project. */
  workspaceId?: string | null;
  isOpeningStandaloneFile?: boolean;
  isOnboarding?: boolean;
  isPreview?: boolean;
  webviewAction?: SmartFileScreenData['webviewAction'];
  page?: string;
}

type Template = {readonly id: string};

/**
 * Gives undefined if no project is found, so that the caller's next fallback applies.
 */
const nameOf = (workspaceId?: string) => NonRealmWorkspaceManager.instance.getById(workspaceId)?.eventName;

/**
 * Calls `open` at once if the project is known or during onboarding. Otherwise `open` waits for
 * the picker's callback, and no file is opened before that.
 */
function chooseProject({componentId, workspaceId, isOnboarding, page}: NewFile, open: (project: Project) => void) {
  if (workspaceId || isOnboarding) return open({id: workspaceId ?? undefined});
  const data = {
    type: 'flow',
    showChooseName: true,
    // A name that the member entered goes before the name of the chosen project.
    onWorkspaceChosenCallback: (project?: NonRealmWorkspace, id?: string | null, _pickerId?: string, name?: string) =>
      open({id: id ?? undefined, name: name ?? project?.eventName}),
  };
  void pushAttachToWorkspace(data, 'What project is this for?', componentId, page);
}

/**
 * The load type also decides the create type: 'blank_new' gives 'draft', and the other one gives
 * 'template'.
 */
const openNew = (
  {componentId, webviewAction = FlowBuilderCommands.goToFlow, ...file}: NewFile,
  loadType: SmartFileScreenData['flowAnalyticsParams']['smart_file_load_type'],
  project: Project,
  getEntity: SmartFileScreenData['getEntity'],
) =>
  openSmartFile(
    {
      originalFlowId: null,
      isModal: true,
      isOpeningStandaloneFile: file.isOpeningStandaloneFile,
      isOnboarding: file.isOnboarding,
      isPreview: file.isPreview,
      workspaceId: project.id,
      createType: loadType === 'blank_new' ? 'draft' : 'template',
      webviewAction,
      flowAnalyticsParams: {smart_file_load_type: loadType, workspace_load_type: project.id ? 'exists' : 'new'},
      getEntity,
    },
    {topBarProperties: {noBorder: false, elevation: 1}},
    componentId,
  );

/** Opens a new, empty file. `eventName` is the name of its new project if the member doesn't enter one. */
export const openNewFile = ({eventName, ...file}: NewFile & {eventName?: string}) =>
  chooseProject(file, project => {
    // The lookup by id matters when the caller gave the project, since `chooseProject` then passes
    // no name. If that project is called "Autumn fair" and there is no `eventName`, the file gets
    // that name; if nothing is found, it is "Draft".
    const name = project.name ?? eventName ?? nameOf(project.id) ?? 'Draft';
    const create = () => FlowController.createFlowInWorkspaceFromBlank(project.id, name) as Promise<LoadedFlow>;
    // `isOnboarding` has done its part in `chooseProject` by now, so the screen is told that this
    // is no onboarding.
    void openNew({...file, isOnboarding: false}, 'blank_new', project, create);
  });

/**
 * The template comes as a function, so that an import from the gallery doesn't start before the
 * project is settled and the file is loaded.
 */
function openTemplateFile(file: NewFile, getTemplate: () => Promise<Template>) {
  chooseProject(file, project => {
    const {isOnboarding, page} = file;
    const create = async () => {
      const {onboardingSmartFile} = rootStore.alternateOnboardingStore.alternateOnboardingData;
      // A file that the onboarding store already holds is used as it is, without another import,
      // report or copy.
      if (isOnboarding && onboardingSmartFile) return onboardingSmartFile as LoadedFlow;

      const {id: templateId} = await getTemplate();
      const action = 'selected_smart_file_template';
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, action, {page});
      const copy = {workspaceId: project.id, templateId, isOnboarding, title: project.name};
      return FlowController.createFlowInWorkspaceFromTemplate(copy) as Promise<LoadedFlow>;
    };
    void openNew(file, 'template_or_recent_new', project, create);
  });
}

/** Opens a copy of one of the company's templates, or of a file that was already sent. */
export const openTemplateFileDefault = ({template, ...file}: NewFile & {template: Template}) =>
  openTemplateFile(file, async () => template);

/** Opens a copy of a template from the gallery, with the company's own design. */
export const openOnboardingTemplateFile = ({item, ...file}: NewFile & {item: Template}) =>
  openTemplateFile(file, async () => {
    const userId = UserController.getConnectedUserID() ?? '';
    // The import has an id of its own. The copy must be made from that one, not from the id in the
    // gallery.
    const imported = await FlowService.downloadTemplateFlowFromGalleryAndApplyDesign(userId, item.id);
    return {id: String(imported._id)};
  });
