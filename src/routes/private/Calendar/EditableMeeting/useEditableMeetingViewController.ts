import {useEffect, useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {chooseProject, type MeetingProject} from '@/controllers/Calendar/chooseProject';
import type {CalendarItemEvent} from '@/controllers/Calendar/entries/CalendarItemEvent';
import {
  endsAfterStart,
  type MeetingTimes,
  timesOf,
  timesOfNewMeeting,
  timesToSend,
} from '@/controllers/Calendar/meetingTimes';
import {saveMeeting} from '@/controllers/Calendar/saveMeeting';
import {attempt} from '@/core/attempt';
import {moment} from '@/core/moment';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {dismissKeyboard} from '@/platform/keyboard';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

export interface EditableMeetingProps {
  componentId: string;
  /** Absent for a new one. */
  meeting?: CalendarItemEvent;
  /** Of a new one. */
  date?: Date;
  project?: MeetingProject;
}

interface MeetingForm {
  title: string;
  times: MeetingTimes;
  project: MeetingProject;
  description: string;
}

const NO_PROJECT: MeetingProject = {workspaceId: null, eventId: null, eventName: null};
const TOO_EARLY = 'The end must be after the start';
const {_CREATE, _EDIT} = ANALYTICS_PAGES.CALENDAR.MEETING;
const {_SAVE, _CLOSE} = Screens.CALENDAR.MEETING.EDIT;

const entriesOf = ({meeting, date, project = NO_PROJECT}: EditableMeetingProps): MeetingForm => {
  if (!meeting) return {title: '', times: timesOfNewMeeting(date), project, description: ''};
  const {workspaceId, eventId, eventName, title, description} = meeting.fields;
  return {
    title: title ?? '',
    times: timesOf(meeting),
    project: {workspaceId, eventId, eventName},
    description: description ?? '',
  };
};

export function useEditableMeetingViewController(props: EditableMeetingProps) {
  const {componentId, meeting} = props;
  const page = meeting ? _EDIT : _CREATE;
  const form = useFormState<MeetingForm>({
    initialValues: entriesOf(props),
    validate: ({times}) => (endsAfterStart(times) ? {} : {times: TOO_EARLY}),
    draft: `meeting.${meeting?.fields.id ?? 'new'}`,
  });
  const {values, setFieldValue} = form;

  useOnMount(() => {
    const {workspaceId} = values.project;
    // Whether there is anybody to tell of a change is asked of the project.
    if (workspaceId) {
      void attempt('The project of a meeting', () => WorkspaceController.getWorkspaceWrapper(workspaceId));
    }
  });

  const hasTitle = !!values.title.trim();
  useEffect(() => {
    const color = hasTitle ? Colors.BLUE._THREE : Colors.BLUE._THREE_OPACITY_30;
    const save = {id: _SAVE, text: 'SAVE', color, enabled: hasTitle, fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD};
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: [save]}});
  }, [componentId, hasTitle]);

  const dismiss = () => {
    form.forgetDraft();
    dismissKeyboard();
    if (meeting) NavigationAdapter.pop(componentId);
    else NavigationAdapter.dismissModal(componentId, 'meeting');
  };
  const onProjectPress = () =>
    void chooseProject({componentId, page, setProject: project => setFieldValue('project', project)});

  const isBusy = useRef(false);
  const save = async ({title, times, project, description}: MeetingForm) => {
    if (isBusy.current) return;
    isBusy.current = true;
    dismissKeyboard();
    try {
      const isSaved = await saveMeeting({
        meeting: {
          type: 'other',
          timezone: moment.tz.guess(),
          ...meeting?.fields,
          ...project,
          ...timesToSend(times),
          title: title.trim(),
          description,
        },
        isChanged: form.isChanged,
        onConnect: onProjectPress,
      });
      if (isSaved) dismiss();
    } finally {
      isBusy.current = false;
    }
  };

  const close = () => {
    if (!isBusy.current) askToDiscard(form.isChanged, dismiss);
  };
  useNavigationScreen(
    componentId,
    {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: page.replace('_', ' '),
      pageName: `${meeting ? 'Edit' : 'Create'} Calendar meeting`,
      props: {page},
    },
    close,
    buttonId => {
      if (buttonId === _CLOSE) close();
      if (buttonId !== _SAVE || isBusy.current || !hasTitle) return;
      if (!form.submit(save)) notices.error(TOO_EARLY);
    },
  );

  return {
    form,
    canChangeProject: !meeting?.fields.flowId,
    onProjectPress,
    onProjectRemove: () => setFieldValue('project', NO_PROJECT),
  };
}
