/*
 * Runs the profile form: it merges saved texts with unsaved edits, validates them, and saves or
 * discards them along with the photo. Edits are stored as a draft while the member types, and the
 * draft is removed only after a successful save or a confirmed discard. Saving first waits for the
 * photo upload and then sends the edits with the photo's field. The phase tells saving and closing
 * about each other, since both can be under way at once.
 */
import {useEffect, useRef, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Screens} from '@/constants/Screens';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {AppEventBus} from '@/core/AppEventBus';
import {isValidUrl, toFullUrl} from '@/core/common/webAddress';
import {isSessionChanged} from '@/core/isSessionChanged';
import {Log} from '@/core/Log';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {dismissKeyboard} from '@/platform/keyboard';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {type ProfileEdits, type ProfileTexts, profileDraft} from './profileDraft';
import {PROFILE_PAGE, trackProfile as track} from './trackProfile';
import {useProfilePhoto} from './useProfilePhoto';

const {_BACK, _SAVE} = Screens.EDIT_PROFILE;

/**
 * The fallback applies to null and undefined only. A website the member has emptied stays '' even
 * if the company has one, and without a connected user all three texts are empty.
 */
function currentTexts(): ProfileTexts {
  const {name, websiteUrl, about, company} = UserController.getConnectedUserEnt() ?? {};
  return {
    full_name: name ?? '',
    website_url: websiteUrl ?? company?.websiteUrl ?? '',
    about: about ?? company?.about ?? '',
  };
}

/** Only checks the fields that the member has edited, because only they are sent. */
function profileErrors({full_name, website_url = ''}: ProfileEdits): ProfileEdits {
  // A website of only spaces counts as empty and passes, as the field is optional. A name of only
  // spaces fails, but a name that was not edited is not checked.
  const website = website_url.trim();
  return {
    ...(full_name !== undefined && !full_name.trim() && {full_name: 'Required'}),
    ...(website && !isValidUrl(website) && {website_url: 'Please enter a valid URL'}),
  };
}

export function useEditProfile(componentId: string) {
  const [known, setKnown] = useState(currentTexts);
  const [edits, setEdits] = useState(() => profileDraft.read(known));
  // Holds only what was typed since the form opened, apart from restored draft entries. The
  // refresh on mount needs this difference, and a ref gives it the current entries after its wait.
  const typed = useRef<ProfileEdits>({});
  const [isSaving, setSaving] = useState(false);
  // Is 'open' during editing and the photo upload, 'sending' during the profile request, and
  // 'closed' after a discard. It is a ref because save must notice a change made while it awaits.
  const phase = useRef<'open' | 'sending' | 'closed'>('open');
  const {photo, choosePhoto, keepUpload, cancelUpload, uploadedPhoto} = useProfilePhoto();
  const errors = profileErrors(edits);

  useOnMount(async () => {
    if (!(await tryAndLog('The latest profile', () => UserController.refreshConnectedUser()))) return;
    const latest = currentTexts();
    setKnown(latest);
    // Draft entries are checked again against the fresh texts, so one whose field was changed
    // elsewhere is dropped. Text typed during the refresh is laid on top and survives.
    setEdits({...profileDraft.read(latest), ...typed.current});
  });

  useEffect(() => {
    // Stores the known texts along with the edits, because profileDraft.read compares them later.
    // Without edits nothing is written, so opening the form creates no draft.
    if (Object.keys(edits).length) profileDraft.keep(edits, known);
  }, [edits, known]);

  const change = (name: keyof ProfileTexts) => (text: string) => {
    typed.current = {...typed.current, [name]: text};
    setEdits(held => ({...held, [name]: text}));
  };

  const send = async (photoField: object) => {
    const {website_url} = edits;
    const notice = notices.ongoing('Saving profile...');
    // The completed website must come after the edits to replace the typed one. An emptied website
    // adds nothing here, so the '' among the edits is sent and clears the field.
    await UserController.updateUserProfile({
      ...edits,
      ...(website_url && {website_url: toFullUrl(website_url.trim())}),
      ...photoField,
    });
    // Comes after the awaited update, so a failed save leaves the draft in place.
    profileDraft.forget();
    track('success', 'save_profile');
    SetupGuideController.setItemChecked(SETUP_GUIDE.TASK._PERSONALIZE_ACCOUNT);
    notice.hide();
    void AppEventBus.asyncEmit(EVENT.PROFILE._CONNECTED_USER_UPDATED);
    NavigationAdapter.dismissModal(componentId, PROFILE_PAGE);
  };

  const save = async () => {
    if (isSaving) return;
    track('tap', `save_${PROFILE_PAGE}`);
    dismissKeyboard();
    const error_fields = Object.keys(errors);
    if (error_fields.length) {
      track('error_', 'form_validation', {error_fields});
      return void notices.error('Some fields are not filled properly');
    }
    setSaving(true);
    // Names the step in progress, so the catch block can report an upload failure and a save
    // failure differently.
    let failure = {event: 'upload_photos_failed', text: 'Oops... failed to upload'};
    try {
      const photoField = await uploadedPhoto();
      // The member may have discarded the form during the upload, in which case nothing may be
      // sent.
      if (phase.current === 'closed') return;
      phase.current = 'sending';
      failure = {event: 'save_profile_failed', text: 'Oops... failed to save'};
      await send(photoField);
    } catch (error) {
      Log.log('The profile was not saved', error);
      if (phase.current === 'sending') {
        // If the server may have stored the profile despite the error, the photo stays at the
        // host, because the profile may already refer to it.
        if (mayHaveSucceeded(error)) keepUpload();
        phase.current = 'open';
      }
      if (isSessionChanged(error)) hideInAppNotification();
      else if (phase.current !== 'closed') {
        track('error_', failure.event);
        notices.error(failure.text);
      }
    }
    setSaving(false);
  };

  // Compares texts instead of counting edits: typing a letter and deleting it again leaves an
  // entry equal to the saved text, which needs no question.
  const isChanged = !!photo || Object.entries(edits).some(([name, text]) => text !== known[name as keyof ProfileTexts]);
  const close = () => {
    if (phase.current === 'sending') return; // the server may already have saved the changes
    askToDiscard(isChanged, () => {
      track('tap', 'cancel', {swipe: false});
      // Must be set before the upload is cancelled, so that a save still waiting for the photo
      // sees 'closed' and shows no error.
      phase.current = 'closed';
      profileDraft.forget();
      cancelUpload();
      if (isSaving) hideInAppNotification();
      NavigationAdapter.dismissModal(componentId, PROFILE_PAGE);
    });
  };
  useNavigationScreen(
    componentId,
    {mainEvent: 'load', eventName: PROFILE_PAGE, pageName: 'Edit Profile View', props: {page: PROFILE_PAGE}},
    close,
    buttonId => {
      if (buttonId === _BACK) close();
      if (buttonId === _SAVE) void save();
    },
  );

  return {
    values: {...known, ...edits},
    errors,
    photo,
    isSaving,
    change,
    // Does nothing for an unedited or emptied website. Otherwise the completed address goes
    // through change, so it also reaches the draft and the error check.
    completeWebsite: () => edits.website_url && change('website_url')(toFullUrl(edits.website_url.trim())),
    choosePhoto,
  };
}
