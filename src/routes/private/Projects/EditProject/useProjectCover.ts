/*
 * Lets the member pick a new cover image for a project and keeps what the screen needs to show it.
 * A picked image goes two ways: to the controller, which the caller later uses to save it, and
 * into state as the URI for the preview.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {choosePicture} from '@/controllers/Photos/choosePicture';
import {EventEditController} from '@/controllers/Projects/EventEditController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/**
 * Both crops have the same shape, three times as wide as high.
 */
const DEVICE_CROP = {width: 1500, height: 500};
const LIBRARY_CROP = {width: 600, height: 200};

export function useProjectCover(page: string) {
  const [newImageUri, setNewImageUri] = useState<string>();
  const [uploaded, setUploaded] = useState<number>();
  // The controller holds the picked image between renders, so it is created once. Its progress
  // callback sets state, which renders the screen again.
  const [controller] = useState(() => {
    const created = new EventEditController();
    created.onUploadProgress = setUploaded;
    return created;
  });

  const track = (type: string) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'selected_project_cover_image', {
      page,
      type,
    });

  const choose = () =>
    choosePicture({
      title: 'Attach from:',
      deviceCrop: DEVICE_CROP,
      libraryCrop: LIBRARY_CROP,
      analytics: {page, type: 'project_cover_image'},
      onLibraryImage(choice) {
        track('library');
        controller.libraryPhotoSelected(choice);
        // A library image may come without a crop of its own, in which case its cropped URL is
        // shown.
        setNewImageUri(choice.crop?.path ?? choice.image.croppedImageUrl());
      },
      onDevicePhoto(choice, source) {
        track(source);
        controller.devicePhotoSelected(choice);
        setNewImageUri(choice.crop.path);
      },
    });

  return {controller, cover: {newImageUri, uploaded}, choose};
}
