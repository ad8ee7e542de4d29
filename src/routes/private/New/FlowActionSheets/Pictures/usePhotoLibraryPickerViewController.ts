/*
 * Keeps the state behind a picker of the connected company's cover images: the list, the selected
 * id and the way to add a new image. A tap and a finished upload both end in `onSelectItem`, which
 * marks the image and hands its record to the caller. A new image goes from the picker menu to the
 * upload, and from there to `onFinishUploadImage`.
 */
import {useState} from 'react';
import type {ReportedPicture} from '@/bridge/PageReports';
import {uploadImageToLibrary} from '@/controllers/Library/LibraryUploadHelpers';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {openComposerImagePickerMenu} from '@/controllers/Photos/photoMenus';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {useReported} from '../useReported';

const libraryImages = () => CompanyController.getConnectedCompany()?.getCoverImages() ?? [];

/** The format in which blocks and pages store an image. */
const recordOf = (image: NonRealmCoverImage): ReportedPicture => ({
  ...image.toImageServerParams(),
  url: image.url || image.fullImageUrl(),
});

interface PhotoLibrary {
  selectedItemId?: string;
  onPress(image: ReportedPicture): void;
}

/** A tap on an image sets it at once. */
export function usePhotoLibraryPickerViewController({selectedItemId, onPress}: PhotoLibrary) {
  // `libraryImages` is passed uncalled, so it runs for the first render only. Later changes to the
  // library show up only through `setImages`.
  const [images, setImages] = useState(libraryImages);
  const [selectedItem, setSelectedItem] = useReported(selectedItemId);

  const onSelectItem = (image: NonRealmCoverImage) => {
    setSelectedItem(image.id);
    onPress(recordOf(image));
  };

  const onFinishUploadImage = ([image]: NonRealmCoverImage[]) => {
    LoadingViewController.dismissLoading();
    // The list is read again before the selection, so that the selected id belongs to an image in
    // the list.
    setImages(libraryImages());
    onSelectItem(image);
  };

  const addNewImage = async () => {
    try {
      const photo = await openComposerImagePickerMenu({analytics: {page: 'Photo library', type: 'Image selected '}});
      // Shown only once the member has picked a photo, because the menu has to stay usable until
      // then.
      LoadingViewController.showLoading();
      await uploadImageToLibrary(photo, {page: 'Photo library'}, onFinishUploadImage);
    } catch (error) {
      notifyPhotoFailure(error);
    }
  };

  return {images, selectedItem, onSelectItem, addNewImage};
}
