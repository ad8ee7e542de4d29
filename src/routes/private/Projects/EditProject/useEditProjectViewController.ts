/*
 * Runs the screen on which a member edits a project: it holds the form, the cover image and the
 * buttons of the top bar. The stored event is turned into entries once, and this baseline serves
 * both to check the form and to work out what has changed. Saving goes from `trySave` through the
 * form's own check to `save`, which closes the screen if the controller reports success. Closing
 * asks about unsaved changes first, unless a save is running.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Crashes} from '@/constants/Crashes';
import {Screens} from '@/constants/Screens';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {EventController} from '@/controllers/Projects/EventController';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {LocationViewController} from '@/controllers/Projects/LocationViewController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {askToDiscard} from '@/navigation/askToDiscard';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {dismissKeyboard} from '@/platform/keyboard';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {changesOf, entriesOf, firstFault, timezoneName, validate} from './projectEdits';
import {useProjectCover} from './useProjectCover';

export interface EditProjectProps {
  componentId: string;
  eventId: string;
  workspaceId: string;
}

const PAGE = 'edit_project';
const ANALYTICS = {pageName: 'Edit Project'};
const {_SAVE, _CANCEL} = Screens.PIPELINE.EDIT_PROJECT;

const trackTap = (action: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {page: PAGE});

export function useEditProjectViewController({componentId, eventId, workspaceId}: EditProjectProps) {
  // The event is looked up once and the same object is used on later renders. If none is found, an
  // event with just the id stands in, so the form starts out empty.
  const [event] = useState(() => EventController.getEventById(eventId) ?? new NonRealmEvent({_id: eventId}));
  // This snapshot must stay fixed while the screen is open. If it followed the form or a reloaded
  // event, real edits could compare as unchanged and be left out of the request.
  const [before] = useState(() => entriesOf(event));
  const form = useFormState({
    initialValues: before,
    validate: entries => validate(entries, before),
    draft: `${PAGE}.${eventId}`,
  });
  const {setFieldValue} = form;
  const {controller, cover, choose} = useProjectCover(PAGE);
  // A ref changes at once, so a second tap on “Save” is ignored even before the next render.
  const isSaving = useRef(false);
  // `save` outlives the render that started it. Reading the values through this ref gives the
  // changes as they are when the controller asks for them, including text typed in the meantime.
  const latest = useRef(form.values);
  latest.current = form.values;

  useOnMount(
    () => void tryAndLog('The details of a project', () => EventController.getEventDetails(eventId, workspaceId)),
  );

  // One error is enough to switch the button in the top bar, and the effect runs again only when
  // this flag flips or the component id changes.
  const isRight = !Object.keys(form.errors).length;
  useEffect(() => {
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: [EventViewController.getEditRightButton(isRight)]}});
  }, [componentId, isRight]);

  const leave = () => {
    form.forgetDraft();
    NavigationAdapter.dismissModal(componentId, 'AC15');
  };

  const save = async () => {
    isSaving.current = true;
    dismissKeyboard();
    const readChanges = () => changesOf(latest.current, before, event, CompanyController.getLeadSources());
    // Without a truthy result the screen stays open with its draft, and the member can try again.
    if (await controller.save(event, readChanges, workspaceId)) leave();
    isSaving.current = false;
  };

  /** Checks the form again, because the member may tap “Save” before an invalid field has disabled the button. */
  const trySave = () => {
    if (isSaving.current) return;
    trackTap(`submit_changes_${PAGE}`);
    if (form.submit(save)) {
      Log.log(Crashes.JIRA_ISSUES._MOBILE_4427, 'no errProp');
      return;
    }
    notices.error('Some fields are not properly filled');
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, `form_fill_error_${PAGE}`, {
      field_name: firstFault(form.errors),
    });
  };

  /**
   * If the cover image is still being uploaded, this cancels the upload. A request that the server already has can't be
   * cancelled.
   */
  const close = () => {
    trackTap(`cancel${PAGE}`);
    if (isSaving.current) {
      if (controller.isUploading) controller.forgetCover();
      return;
    }
    // The new cover isn't part of the form values, so it has to be counted as a change separately.
    askToDiscard(form.isChanged || !!cover.newImageUri, () => {
      controller.forgetCover();
      leave();
    });
  };
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, props: {unique: PAGE}},
    close,
    buttonId => {
      if (buttonId === _SAVE) trySave();
      if (buttonId === _CANCEL) close();
    },
  );

  return {
    event,
    form,
    cover,
    // The cover can't be replaced during a save, since the controller may already be uploading the
    // current one.
    onPhotoPress: () => void (isSaving.current || choose()),
    onTypePress: () =>
      EventViewController.newShowChooseProjectType(
        ({label}) => setFieldValue('type', label ?? ''),
        ANALYTICS,
        form.values.type,
      ),
    onLeadSourcePress: () =>
      EventViewController.newShowChooseLeadSource(
        ({label}) => setFieldValue('leadSource', label ?? ''),
        ANALYTICS,
        form.values.leadSource,
      ),
    // The form holds the code of the time zone, but the chooser is given a display name, hence the
    // conversion on the way in.
    onTimezonePress: () =>
      CalendarViewController.newShowChooseTimezone(({value}) => setFieldValue('timezone', value), {
        displayName: timezoneName(form.values.timezone),
      }),
    onLocationPress: () =>
      LocationViewController.openLocationChooserScreen(
        componentId,
        {
          placeholderText: 'Address',
          fontSize: 20,
          lineHeight: 24,
          resultFontSize: 16,
          resultLineHeight: 20,
          emptyStateText: 'Can’t find a matching address.\nTry again',
          onAddressChosen: address => setFieldValue('location', address),
        },
        'Select project location',
      ),
  };
}
