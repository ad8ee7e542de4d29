/*
 * Runs the form for a time entry, from the tracked time it starts with to the saved entry. The
 * project lives in the shared tracker and the other values in the form. Before a request is sent,
 * the member may have to confirm that the tracker has changed, and then that the project belongs
 * to another company. Saving and loading a project share one lock, so they can't overlap. A
 * successful save and a confirmed close end in the same cleanup.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {pushAttachToWorkspace} from '@/controllers/Projects/attachProject';
import {pushCreateEvent} from '@/controllers/Projects/createProjectScreen';
import {durationText, minutesOf} from '@/controllers/TimeTracker/duration';
import {pendingEntry} from '@/controllers/TimeTracker/pendingEntry';
import {isMaybeSaved, saveTrackTime} from '@/controllers/TimeTracker/saveTrackTime';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';
import {parseAmount} from '@/core/common/parseAmount';
import {Log} from '@/core/Log';
import {errorDetails} from '@/core/RequestError';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {pickDate, pickDuration} from '@/platform/dateDialogs';
import {showAlert} from '@/platform/dialogs';
import {type FormErrors, useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface TimeForm {
  description: string;
  /** In minutes. */
  duration: number | null;
  /**
   * Text without the dollar sign. It may be empty, because the rate is optional.
   */
  hourlyRate: string;
  isBillable: boolean;
  dateCompleted: Date;
}

const page = 'timer_sheet';

/** The dialog for the duration is made for times of day, so it ends at 23:59. */
const MAX_MINUTES_IN_DIALOG = 24 * 60 - 1;

const NOT_SAVED = 'Your entry was not saved. Please try again.';
/** The member has to check this in the web application, because the app has no list of time entries. */
const MAYBE_SAVED = 'Your entry may already be saved. Before trying again, check Tools > Time tracker on your desktop.';

/** Only a response from the server contains a reason, for example that the project has been deleted. */
function reasonOf(failure: unknown) {
  // Checked first, because an entry that may exist must not be reported as not saved. The member
  // could then enter it twice.
  if (isMaybeSaved(failure)) return MAYBE_SAVED;
  const {message} = errorDetails(failure);
  return typeof message === 'string' && message ? message : NOT_SAVED;
}

/**
 * Accepts amounts from 0 with at most two decimals. 25.5 becomes 25.50 and reads back as 25.5, so
 * it passes, while 25.555 is rounded and no longer equal.
 */
const isRate = (amount: number | undefined) =>
  amount !== undefined && amount >= 0 && Number(amount.toFixed(2)) === amount;

/**
 * An empty rate is allowed, and so is a duration of 0, since only null counts as missing.
 */
function validate({description, duration, hourlyRate}: TimeForm) {
  const errors: FormErrors<TimeForm> = {};
  if (!description) errors.description = 'Please enter a description';
  if (duration === null) errors.duration = 'Please fill in a duration';
  if (hourlyRate && !isRate(parseAmount(hourlyRate))) errors.hourlyRate = 'Please enter a rate such as 25.50';
  return errors;
}

function costLineOf({duration, hourlyRate}: TimeForm) {
  const rate = parseAmount(hourlyRate);
  // A rate or duration of 0 passes validation but gives no cost line.
  if (!duration || !rate || !isRate(rate)) return '';
  // The rate is per hour and the duration in minutes, hence the 60. For 90 minutes at 25.5 the
  // cost is 25.5 * 90 / 60 = 38.25.
  return `${durationText(duration)} x $${rate} = $${((rate * duration) / 60).toFixed(2)}`;
}

/**
 * Asks for confirmation if the time was tracked for a project of another company. The entry is saved in the current
 * company, without the project.
 */
function askWhereItBelongs(save: () => unknown) {
  // Without such a project the save runs at once. Cancel has no handler, so the form then stays
  // open with its values.
  const foreign = TimeTrackerController.instance.foreignWorkspace;
  if (!foreign) return save();
  const project = foreign.eventName ? `“${foreign.eventName}”` : 'a project';
  showAlert(
    `Save to ${CompanyController.getConnectedCompany()?.name ?? 'this business'}?`,
    `\nThis time was tracked for ${project} in another company of yours. It will be saved here without a project.`,
    [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Save', onPress: save},
    ],
  );
}

/**
 * Asks for confirmation if the time tracker has changed while the form was open. In another browser tab, it may have
 * continued, or its time may already be saved.
 */
function askWhetherItIsSaved(isClockChanged: boolean, save: () => unknown) {
  if (!isClockChanged) return save();
  showAlert(
    'Save this time?',
    '\nThe time tracker has changed since you opened this form. This time may already be saved.',
    [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Save', onPress: save},
    ],
  );
}

/**
 * No tracked time gives null and not 0, so that validation asks for a duration.
 */
function startingValues(seconds: number): TimeForm {
  return {
    description: '',
    duration: seconds > 0 ? minutesOf(seconds) : null,
    hourlyRate: '',
    isBillable: true,
    dateCompleted: new Date(),
  };
}

export function useTimeTrackSaveViewController(componentId: string) {
  const tracker = TimeTrackerController.instance;
  const project = tracker.trackedWorkspace;
  // Fixed when the form opens, as the value that later readings of the clock are compared with.
  const [seconds] = useState(() => tracker.getRecordingTime());
  const [initialValues] = useState(() => startingValues(seconds));
  const form = useFormState({initialValues, validate, draft: 'timeEntry'});
  const [isLoading, setLoading] = useState(false);
  // React calls skipWhileRunning once and keeps the function it returns, so the lock survives each
  // new render.
  const [once] = useState(skipWhileRunning);
  // A ref, so that close sees the current value at once. isLoading can't replace it, as it is also
  // true while a project loads, when closing is allowed.
  const isSaving = useRef(false);

  /** Whether the time tracker still shows the same time as when the form opened. */
  const isClockSame = () => !tracker.isRecording() && tracker.getRecordingTime() === seconds;

  /** Runs one task at a time, and disables the form until the task has ended. */
  const during = (work: () => Promise<unknown>) =>
    once(async () => {
      setLoading(true);
      // The work has to handle its own failures. A rejection would skip the next line and leave
      // the form disabled.
      await work();
      setLoading(false);
    });

  const connect = (workspaceId: string) => {
    // Returns from the project screens to the form, which then shows the loading.
    void Navigation.popTo(componentId);
    const load = async () => tracker.setTrackedWorkspace(await WorkspaceController.getWorkspaceWrapper(workspaceId));
    void during(async () => {
      const isLoaded = await tryAndLog('The project of a time entry', load);
      if (!isLoaded) notices.error('An error occurred, please try again later.');
    });
  };

  useOnMount(() => {
    const description = pendingEntry.get();
    if (description) showAlert(`“${description}”`, MAYBE_SAVED);
  });

  // Clearing pendingEntry keeps the next form from warning about this entry.
  const leave = () => {
    form.forgetDraft();
    pendingEntry.set();
    NavigationAdapter.dismissModal(componentId, 'time entry');
  };

  const save = ({duration, ...values}: TimeForm) =>
    during(async () => {
      isSaving.current = true;
      try {
        const {eventId, eventName} = project ?? {};
        await saveTrackTime({...values, duration: duration ?? 0, eventId, eventName});
        // The tracker is reset only if it still holds the time this form opened with. If it has
        // run on, its time is kept.
        if (isClockSame()) tracker.discardRecording();
        leave();
      } catch (error) {
        Log.error('A time entry was not saved', error);
        showAlert('Time tracker got error', reasonOf(error));
      }
      // Reached after a failure too, so the form can be closed again.
      isSaving.current = false;
    });

  const close = () => {
    if (isSaving.current) return;
    askToDiscard(form.isChanged, () => {
      leave();
      void TimeTrackerViewController.showTrackTimeSheet();
    });
  };

  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'time_tracking_form', pageName: page},
    close,
    buttonId => {
      if (buttonId === Screens.TRACK_TIME._CLOSE) close();
      // The question about the clock is left out if the form opened at 0 seconds, since the
      // duration then didn't come from the tracker.
      if (buttonId === Screens.TRACK_TIME._SAVE)
        form.submit(values =>
          askWhetherItIsSaved(seconds > 0 && !isClockSame(), () => askWhereItBelongs(() => save(values))),
        );
    },
  );

  const {duration, dateCompleted} = form.values;
  return {
    form,
    project,
    isLoading,
    costLine: costLineOf(form.values),

    async onDurationPress() {
      // A duration of 1500 minutes opens the dialog at 1439, but stays in the form unless the
      // member picks a new one.
      const minutes = await pickDuration(Math.min(duration ?? 0, MAX_MINUTES_IN_DIALOG), 'Duration');
      // Compared with undefined, so that a chosen 0 is accepted.
      if (minutes !== undefined) form.setFieldValue('duration', minutes);
    },
    async onDatePress() {
      const date = await pickDate(dateCompleted, 'Date completed');
      if (date) form.setFieldValue('dateCompleted', date);
    },
    onProjectPress: () =>
      pushAttachToWorkspace(
        {
          type: 'time',
          onWorkspaceChosenCallback(_workspace, workspaceId, pickerId) {
            // An existing project has an id and is connected directly. Otherwise the member
            // creates one first, and its id goes the same way.
            if (workspaceId) connect(workspaceId);
            else void pushCreateEvent(pickerId, page, ({id}) => connect(id));
          },
        },
        'What project is this for?',
        componentId,
        page,
      ),
    onProjectRemove: () => tracker.setTrackedWorkspace(null),
  };
}
