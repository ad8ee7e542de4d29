/*
 * Holds the form for a new project and takes it from the first entry to the created project. The
 * submitted values go to the screen that adds a client, and adding or skipping one calls `create`,
 * whose `finish` forgets the draft and hands the project to the caller. Two refs guard the
 * asynchronous part: one stops a second creation while the first is running, the other keeps the
 * caller from being called after the screen is gone.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {EventController} from '@/controllers/Projects/EventController';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import type {CreateProjectProps} from './CreateProjectScreen';
import {type Client, clientOf} from './clientOf';
import {formValidation, type ProjectForm, timezoneOf} from './projectForm';

const PAGE = 'add_event';

/**
 * The type starts as the first editable one. If there is none it's undefined, and the form isn't
 * valid until one is picked.
 */
const initialValues = (): ProjectForm => ({
  projectName: '',
  projectType: CompanyViewController.getEditableProjectTypes()[0]?.title,
  leadSource: null,
  timezone: timezoneOf(UserController.getConnectedUser()?.defaultTimezone),
  startDate: '',
  endDate: '',
  startTime: '',
  endTime: '',
});

const track = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page: PAGE, ...properties});

const argumentsOf = (form: ProjectForm) => ({
  eventName: form.projectName,
  eventType: form.projectType,
  eventDate: form.startDate,
  eventTimeStart: form.startTime,
  eventEndDate: form.endDate,
  eventTimeEnd: form.endTime,
  eventTimezone: form.timezone.value,
  leadSource: form.leadSource,
});

export function useCreateProjectViewController({componentId, data}: CreateProjectProps) {
  // The function itself is passed, so the values are worked out on the first render only and stay
  // the same object afterwards.
  const [start] = useState(initialValues);
  const form = useFormState({
    initialValues: start,
    validate: formValidation,
    draft: `createProject.${rootStore.userStore.companyId}`,
  });
  const isOpen = useRef(true);
  const isCreating = useRef(false);

  // Runs as the callback given to the controllers and also from `create`. The draft goes even if
  // the screen has closed, since the project exists by then.
  const finish = (workspaceId: string) => {
    form.forgetDraft();
    const project = WorkspaceController.getWorkspaceById(workspaceId);
    if (isOpen.current && project) data.onFinishCreateProject(project, componentId);
  };

  /** Creates only one project, even if the member taps several times. */
  const create = async (values: ProjectForm, client?: Client) => {
    // A ref, not state, because a second tap can come before the next render. That tap gets
    // undefined and starts nothing.
    if (isCreating.current) return undefined;
    isCreating.current = true;
    const project = argumentsOf(values);
    const workspaceId = await (client
      ? WorkspaceController.createProject({...project, ...clientOf(client)}, finish)
      : EventController.createEvent(project, finish));
    // Cleared also when no id came back. The draft is then kept, so the member can try again.
    isCreating.current = false;
    if (workspaceId) finish(workspaceId);
    return workspaceId;
  };

  const askForClient = (values: ProjectForm) => {
    const {leadSource, startDate, endDate} = values;
    track('next: add client', {source: !!leadSource, startDate: !!startDate, endDate: !!endDate});
    return ProjectViewController.pushAttachUserTo({
      componentId,
      title: 'Add client',
      // The promise is returned, so the screen that adds the client can wait for the id.
      onSuccess: client => create(values, client),
      onSkip() {
        dismissKeyboard();
        track('skip adding client');
        void create(values);
      },
    });
  };

  const leave = () => {
    form.forgetDraft();
    if (data.isPushed) NavigationAdapter.pop(componentId);
    else NavigationAdapter.dismissModal(componentId, 'ZXZ1');
  };
  const close = () => askToDiscard(form.isChanged, leave);

  const {_CLOSE, _BACK} = Screens.PIPELINE.CREATE_PROJECT;
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE},
    close,
    buttonId => (buttonId === _CLOSE || buttonId === _BACK) && close(),
  );
  // Once the flag is false, `finish` still forgets the draft but no longer calls
  // onFinishCreateProject.
  useOnMount(() => () => {
    isOpen.current = false;
  });

  return {form, onNextPress: () => form.submit(askForClient)};
}
