/*
 * Joins the parts of an open project into one object for its screen: the project, what its pages
 * need, the state of its pager and a few actions. useProjectLoad has to run before the hooks for
 * events, company and inquiry, because they take its project or its reload. The first reload
 * starts on mount, and later ones come from events in the app. Success updates the top bar and
 * announces the stage, while a deletion leads through an alert to leaving the screen.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SHOW_WORKSPACE} from '@/constants/AppConstants/SHOW_WORKSPACE';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import {Screens} from '@/constants/Screens';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {attachFilesFromLibraryToEmail} from '@/controllers/Emails/filesForEmails';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {SetupGuideHelper} from '@/controllers/SetupGuide/SetupGuideHelper';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {useAfterFirstFrame} from '@/platform/useAfterFirstFrame';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {isGuestIn} from './isGuestIn';
import {fetchLaterPages} from './laterPages';
import {showProjectButtons} from './projectTopBar';
import type {ProjectScreenData} from './ShownProject';
import {PROJECT_VIEWS, trackProjectPage} from './trackProjectPage';
import {useCompanyCheck} from './useCompanyCheck';
import {useInquiry} from './useInquiry';
import {useProjectEvents} from './useProjectEvents';
import {useProjectLoad} from './useProjectLoad';

const {_CLOSE, _DOTS, _CLIP} = Screens.PIPELINE.WORKSPACE;

export function useProjectScreenViewController(componentId: string, data: ProjectScreenData) {
  const {workspaceId} = data.extra;
  // The function form computes the first page only in the first render. Afterwards, the pager's
  // changes decide.
  const [selectedSegment, setSelectedSegment] = useState(() => firstSegment(data.selectedView));
  const isScreenLoading = !useAfterFirstFrame(); // the first render contains only the header

  // Shared by the close button, the alert after a deletion and the company check, so that the
  // contact's list is refreshed on each of these ways out.
  const leave = () => {
    // The contact's page lists this project
    if (data.contactId) void ClientWorkspaceController.fetchData(data.contactId);
    NavigationAdapter.dismissModal(componentId, 'ProjectScreenView');
  };
  // onLoaded runs after every successful load, not just the first. It asks the controller for the
  // workspace again, because the project in this closure comes from the render in which the reload
  // began.
  const {project, isLoadingCompleted, loads, reload} = useProjectLoad(data, {
    onLoaded() {
      void fetchLaterPages();
      showProjectButtons(componentId, isGuestIn(workspaceId));
      const {stageId = ''} = WorkspaceController.getWorkspaceById(workspaceId) ?? {};
      const stageKnown = WorkspaceController.generateListenerName(EVENT.WORKSPACE._STAGE_UPDATED_REFRESH, workspaceId);
      AppEventBus.syncEmit(stageKnown, stageId);
    },
    onDeleted: () =>
      showAlert('Event Workspace Deleted', '\nHmm... This workspace was deleted from the web.', [
        {text: 'OK', onPress: leave},
      ]),
  });
  const isInquiry = WorkspaceController.isShowInquiryPage(project as NonRealmWorkspace);

  const trackPage = (view: string) => trackProjectPage({view, workspaceId, isInquiry});

  // Does nothing until there is a project. The source defaults to the project screen, and
  // unArchive passes its own.
  const moveToStage = (appPath?: string, source = 'project_screen') => {
    if (project) void WorkspaceViewController.openMoveWorkspaceToStageScreen(appPath, source, project, isInquiry);
  };

  // reload receives isQuiet as its argument, so a quiet refresh that fails shows no notice. The
  // title press is wrapped so that moveToStage keeps its default arguments.
  useProjectEvents(workspaceId, {onNews: reload, onTitlePress: () => moveToStage()});
  useCompanyCheck(project, leave);
  useInquiry(data, project);
  useNavigationScreen(componentId, {}, leave, buttonId => {
    // Looked up at the press, so the menu gets the workspace that the model holds then. Without
    // one, the menu doesn't open, whereas the other two buttons still work.
    const workspace = WorkspaceController.getWorkspaceById(workspaceId);
    if (buttonId === _DOTS && workspace) void WorkspaceViewController.onThreeDotsClicked({workspace, componentId});
    if (buttonId === _CLIP) void attachFiles(workspaceId, componentId);
    if (buttonId === _CLOSE) leave();
  });
  useOnMount(() => {
    QNAnalyticsController.startScreen('Details Container View');
    // With a feed already held, the buttons needn't wait for the request. Otherwise onLoaded adds
    // them.
    if (isLoadingCompleted === SCREEN_STATES._IDLE) showProjectButtons(componentId, isGuestIn(workspaceId));
    void reload();
    trackPage(data.selectedView);
    SetupGuideHelper.updateTestProjectStepSetupGuide(workspaceId);
  });

  return {
    project,
    page: {
      componentId,
      workspace: {id: workspaceId},
      isScreenLoading,
      isLoadingCompleted,
      userOnClick: (user: NonRealmUser, appPath = '') => openParticipant(user, workspaceId, appPath),
    },
    isInquiry,
    reload,
    pager: {
      loads,
      selectedSegment,
      // The index follows the order of PROJECT_VIEWS: a change to index 1, for example, is tracked
      // as the files page.
      onSegmentChange(index: number) {
        setSelectedSegment(index);
        trackPage(PROJECT_VIEWS[index]);
      },
      /**
       * When the cover has scrolled away, the top bar shows the project's name. The event contains the project's id,
       * because another open project below this one has its own top bar.
       */
      onScroll(y: number) {
        AppEventBus.syncEmit(WorkspaceController.generateListenerName('scroll', workspaceId), y);
      },
    },
    unArchive: () => moveToStage('unarchive', 'button'),
  };
}

/**
 * The details page opens directly, at index 2. Any other view starts at index 0, the feed, so an
 * unknown one can't lead to the -1 of indexOf.
 */
const firstSegment = (view: string) => (view === SHOW_WORKSPACE.OPENED_ON._DETAILS ? PROJECT_VIEWS.indexOf(view) : 0);

const attachFiles = (workspaceId: string, componentId: string) =>
  ComposerViewController.showAddAttachmentToEmailActionSheet({
    workspaceId,
    componentId,
    isOpeningStandaloneFile: true,
    attachmentList: [],
    companyLibrary: {
      // The files picked from the library are attached to the same project as those from the
      // sheet's other choices.
      onPressLibraryMainAction: files => attachFilesFromLibraryToEmail(files, workspaceId, componentId),
    },
  });

/**
 * Tracks the tap and then opens the participant. Whether removing is offered is worked out at the
 * tap, and a guest in the project doesn't get it.
 */
function openParticipant(user: NonRealmUser, workspaceId: string, appPath: string) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_event_participant', {
    type: user.isClient() ? 'client' : 'vendor',
    app_path: appPath,
  });
  void UserViewController.openUserModal({
    appPath,
    userId: user.id,
    workspaceId,
    removeVisible: !isGuestIn(workspaceId),
    contactId: user.contactId,
  });
}
