import {useRef, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Screens} from '@/constants/Screens';
import type {PhotoUploadTask} from '@/controllers/Photos/PhotoUploadTask';
import {openImagePickerMenu} from '@/controllers/Photos/photoMenus';
import {showUploadNotice} from '@/controllers/Photos/showUploadNotice';
import {startUpload} from '@/controllers/Photos/startUpload';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {AppEventBus} from '@/core/AppEventBus';
import {attempt} from '@/core/attempt';
import {isValidUrl, toFullUrl} from '@/core/common/webAddress';
import {isOutdated} from '@/core/isOutdated';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {dismissKeyboard} from '@/platform/keyboard';
import {askToDiscard} from '@/src/app/Components/askToDiscard';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';

const page = 'edit_profile';
const {_BACK, _SAVE} = Screens.EDIT_PROFILE;
const PICTURE = {cropping: true, cropperCircleOverlay: true, width: 1800, height: 1800};

interface ProfileTexts {
  full_name: string;
  website_url: string;
  about: string;
}

const track = (event: string, action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(event, action, {page, ...properties});

function currentTexts(): ProfileTexts {
  const {name, websiteUrl, about, company} = UserController.getConnectedUserEnt() ?? {};
  return {
    full_name: name ?? '',
    website_url: websiteUrl ?? company?.websiteUrl ?? '',
    about: about ?? company?.about ?? '',
  };
}

/** Only what the member has touched can be wrong, and only that is sent. */
function profileErrors({full_name, website_url}: Partial<ProfileTexts>): Partial<ProfileTexts> {
  return {
    ...(full_name !== undefined && !full_name.trim() && {full_name: 'Required'}),
    ...(website_url && !isValidUrl(website_url) && {website_url: 'Please enter a valid URL'}),
  };
}

export function useEditProfile(componentId: string) {
  const [known, setKnown] = useState(currentTexts);
  const [edits, setEdits] = useState<Partial<ProfileTexts>>({});
  const [photo, setPhoto] = useState<string>();
  const [isSaving, setSaving] = useState(false);
  const upload = useRef<PhotoUploadTask>(undefined);
  const isClosed = useRef(false);
  const errors = profileErrors(edits);

  useOnMount(async () => {
    if (await attempt('The latest profile', () => UserController.refreshConnectedUser())) setKnown(currentTexts());
  });

  const change = (name: keyof ProfileTexts) => (text: string) => setEdits(held => ({...held, [name]: text}));

  const choosePhoto = async () => {
    track('tap', 'select_profile_image', {
      has_image: UserController.getConnectedUserEnt()?.hasNonDefaultProfileImage(),
    });
    const [picked] = await openImagePickerMenu({
      title: 'Change profile picture',
      cameraOptions: {...PICTURE, useFrontCamera: true},
      pickerOptions: PICTURE,
      analytics: {page, type: 'profile_image_url'},
    });
    upload.current?.cancel();
    setPhoto(picked.path);
    upload.current = startUpload({
      images: [picked],
      modelType: 'profile_image',
      modelId: UserController.getConnectedUserEnt()?.companyId ?? '',
      analyticsParams: {page},
    });
  };

  const uploaded = async () => {
    const task = upload.current;
    if (!task) return {};
    task.retry();
    if (task.state === 'running') showUploadNotice(task);
    const [profile_image] = await task.completion;
    return {profile_image};
  };

  const send = async (fields: object) => {
    notices.ongoing('Saving profile...');
    await UserController.updateUserProfile({...edits, ...fields});
    track('success', 'save_profile');
    SetupGuideController.instance.setItemChecked(SETUP_GUIDE.TASK._PERSONALIZE_ACCOUNT);
    hideInAppNotification();
    void AppEventBus.asyncEmit(EVENT.PROFILE._CONNECTED_USER_UPDATED);
    NavigationAdapter.dismissModal(componentId, page);
  };

  const save = async () => {
    if (isSaving) return;
    track('tap', `save_${page}`);
    dismissKeyboard();
    const error_fields = Object.keys(errors);
    if (error_fields.length) {
      track('error_', 'form_validation', {error_fields});
      return void notices.error('Some fields are not filled properly');
    }
    setSaving(true);
    let failure = 'Oops... failed to upload';
    try {
      const fields = await uploaded();
      if (isClosed.current) return;
      failure = 'Oops... failed to save';
      await send({...fields, ...(edits.website_url && {website_url: toFullUrl(edits.website_url)})});
    } catch (error) {
      Log.log('The profile was not saved', error);
      if (isOutdated(error)) hideInAppNotification();
      else if (!isClosed.current) {
        track('error_', 'save_profile_failed');
        notices.error(failure);
      }
    }
    setSaving(false);
  };

  const isChanged = !!photo || Object.entries(edits).some(([name, text]) => text !== known[name as keyof ProfileTexts]);
  const close = () =>
    askToDiscard(isChanged, () => {
      track('tap', 'cancel', {swipe: false});
      isClosed.current = true;
      upload.current?.cancel();
      if (isSaving) hideInAppNotification();
      NavigationAdapter.dismissModal(componentId, page);
    });
  useNavigationScreen(
    componentId,
    {mainEvent: 'load', eventName: page, pageName: 'Edit Profile View'},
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
    completeWebsite: () => edits.website_url && change('website_url')(toFullUrl(edits.website_url)),
    choosePhoto: () => void attempt('Choosing a profile photo', choosePhoto),
  };
}
