/*
 * Runs the form for creating or editing a meeting: its values and draft, the SAVE button in the
 * top bar, and closing. A press on SAVE goes through the button handler to `form.submit`, which
 * passes the entries to `save`. From there, `saveMeeting` gets the whole meeting as well as the
 * changes, and success dismisses the screen. Saving and closing share `isBusy`, so neither starts
 * while a save is running.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {chooseProject} from '@/controllers/Calendar/chooseProject';
import {endsAfterStart, timesToSend} from '@/controllers/Calendar/meetingTimes';
import {saveMeeting} from '@/controllers/Calendar/saveMeeting';
import {moment} from '@/core/moment';
import {tryAndLog} from '@/core/tryAndLog';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {dismissKeyboard} from '@/platform/keyboard';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {changesOf, draftName, entriesOf, type MeetingForm, type MeetingToEdit, NO_PROJECT} from './meetingEntries';

export interface EditableMeetingProps extends MeetingToEdit {
  componentId: string;
}

const TOO_EARLY = 'End time must be after start time';
const {_CREATE, _EDIT} = ANALYTICS_PAGES.CALENDAR.MEETING;
const {_SAVE, _CLOSE} = Screens.CALENDAR.MEETING.EDIT;

export function useEditableMeetingViewController(props: EditableMeetingProps) {
  const {componentId, meeting} = props;
  const page = meeting ? _EDIT : _CREATE;
  // Kept from the first render, because changes are measured against what the member found on
  // opening. Later props must not shift that basis.
  const [before] = useState(() => entriesOf(props));
  const form = useFormState<MeetingForm>({
    initialValues: before,
    validate: ({times}) => (endsAfterStart(times) ? {} : {times: TOO_EARLY}),
    draft: draftName(props, before),
  });
  const {values, setFieldValue} = form;

  useOnMount(() => {
    const {workspaceId} = values.project;
    // Saving asks whether to notify the invitees. For this, the project with its participants must be loaded.
    if (workspaceId) {
      void tryAndLog('The project of a meeting', () => WorkspaceController.getWorkspaceWrapper(workspaceId));
    }
  });

  const hasTitle = !!values.title.trim();
  // The top bar isn't part of the rendered tree, so its button has to be merged again whenever
  // `hasTitle` flips. A title of spaces counts as empty.
  useEffect(() => {
    const color = hasTitle ? Colors.BLUE._THREE : Colors.BLUE._THREE_OPACITY_30;
    const save = {id: _SAVE, text: 'SAVE', color, enabled: hasTitle, fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD};
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: [save]}});
  }, [componentId, hasTitle]);

  const dismiss = () => {
    // Saved and discarded forms both end here. If the draft stayed, its entries could return when
    // the same meeting is opened again.
    form.forgetDraft();
    dismissKeyboard();
    if (meeting) NavigationAdapter.pop(componentId);
    else NavigationAdapter.dismissModal(componentId, 'meeting');
  };
  const onProjectPress = () =>
    void chooseProject({componentId, page, setProject: project => setFieldValue('project', project)});

  // A ref changes at once, whereas state would still have its old value if SAVE were tapped twice
  // before the next render.
  const isBusy = useRef(false);
  const sent = useRef<MeetingForm[]>([]);
  const save = async (entries: MeetingForm) => {
    if (isBusy.current) return;
    isBusy.current = true;
    dismissKeyboard();
    try {
      const {title, times, project, description} = entries;
      // The order of the spreads matters: an existing meeting's fields come after the defaults for
      // `type` and `timezone`, and the form's entries come last, so they win over the old fields.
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
        changes: changesOf(entries, [before, ...sent.current]),
        onConnect: onProjectPress,
        // Recorded on sending, not on success, so that a later attempt also compares its entries
        // with a request whose outcome is unknown.
        onSend: () => void sent.current.push(entries),
      });
      if (isSaved) dismiss();
    } finally {
      // This also runs when saving throws. Otherwise SAVE and closing would stay blocked.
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
      // `validate` only has a rule for the times, so they are the reason for a refused submit.
      if (!form.submit(save)) notices.error(TOO_EARLY);
    },
  );

  // A meeting with a `flowId` keeps its project. A new meeting has no fields yet, so its project
  // can be changed.
  return {
    form,
    canChangeProject: !meeting?.fields.flowId,
    onProjectPress,
    // The nulls are explicit, so a removed project differs from the one before and all three nulls
    // are among the changes.
    onProjectRemove: () => setFieldValue('project', NO_PROJECT),
  };
}
