/*
 * Lets the member pick a profile photo, uploads it in the background and hands the result to the
 * form when it saves. The local path is state, so the form can show the picture at once, while the
 * upload task sits in a ref that the returned functions share. A later choice replaces both.
 */
import {useRef, useState} from 'react';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import type {PhotoUploadTask} from '@/controllers/Photos/PhotoUploadTask';
import {openImagePickerMenu} from '@/controllers/Photos/photoMenus';
import {trackSelectedImage} from '@/controllers/Photos/pickPhotos';
import {showUploadNotice} from '@/controllers/Photos/showUploadNotice';
import {startUpload} from '@/controllers/Photos/startUpload';
import {UserController} from '@/model/controllers/UserController';
import {PROFILE_PAGE, trackProfile} from './trackProfile';

const PICTURE = {cropping: true, cropperCircleOverlay: true, width: 1800, height: 1800};

/** The new profile photo. Its upload to the image host starts as soon as the member has chosen it. */
export function useProfilePhoto() {
  const [photo, setPhoto] = useState<string>();
  // A ref, so that functions from an earlier render, such as a save in progress, still reach the
  // latest task.
  const upload = useRef<PhotoUploadTask>(undefined);

  const choosePhoto = async () => {
    const user = UserController.getConnectedUserEnt();
    trackProfile('tap', 'select_profile_image', {has_image: user?.hasNonDefaultProfileImage()});
    const analytics = {page: PROFILE_PAGE, type: 'profile_image_url'};
    const [picked] = await openImagePickerMenu({
      title: 'Change profile picture',
      cameraOptions: {...PICTURE, useFrontCamera: true},
      pickerOptions: PICTURE,
      analytics,
    });
    trackSelectedImage(analytics);
    // Runs only after the picker has returned, so a picker that fails leaves the earlier photo and
    // its upload untouched.
    upload.current?.cancel();
    setPhoto(picked.path);
    upload.current = startUpload({
      images: [picked],
      modelType: 'profile_image',
      modelId: user?.companyId ?? '',
      analyticsParams: {page: PROFILE_PAGE},
    });
  };

  return {
    photo,
    // Failures in picking end in notifyPhotoFailure, so callers have nothing to await or catch.
    choosePhoto: () => void choosePhoto().catch(notifyPhotoFailure),
    keepUpload: () => upload.current?.keepAtHost(),
    cancelUpload: () => upload.current?.cancel(),
    /** Waits for the upload, and returns the profile's field for the photo. Retries an upload that has failed. */
    async uploadedPhoto() {
      const task = upload.current;
      // Without a new photo the result has no field at all, so the save leaves the stored picture
      // alone.
      if (!task) return {};
      // Has to come before the state and completion are read, so that both reflect the retried
      // upload.
      task.retry();
      if (task.state === 'running') showUploadNotice(task);
      // The task was started with one image, so the first result is the photo's.
      const [profile_image] = await task.completion;
      trackProfile('success', 'upload_photos_edit_profile');
      return {profile_image};
    },
  };
}
