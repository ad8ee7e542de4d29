/*
 * Opens the list of the company's library for an email, with the library files it already has
 * preselected. The mark `isFromCompanyLibrary` links one opening to the next: it is set on the
 * chosen files here and read again to find the selection.
 */
import {type ChooserData, openListPicker} from '@/controllers/Library/openListPicker';
import {CompanyController} from '@/model/controllers/CompanyController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {LibraryAttachment} from './AttachmentsObject';
import {addLibraryFilesToOpenEmail} from './filesForEmails';

type Enclosed = {files?: LibraryAttachment[]; images?: LibraryAttachment[]};

/**
 * Returns a function, so the filter runs when the chooser asks for the selection. A missing list
 * counts as empty.
 */
const markedIn = (entries?: LibraryAttachment[]) => () =>
  (entries ?? []).filter(({isFromCompanyLibrary}) => isFromCompanyLibrary);

/** Attaches the chosen files to the open email or calls `onFilesChosen`. */
export function openAttachLibraryFileScreen(
  componentId: string,
  {files, images}: Enclosed,
  onFilesChosen?: ChooserData['onFilesChosen'],
  isModal = false,
) {
  const company = CompanyController.getConnectedCompany;
  const data: ChooserData = {
    // The company is looked up at each call, and without one the list is empty.
    fileDataSource: () => company()?.getCompanyAssets() ?? [],
    imageDataSource: () => company()?.getCoverImages() ?? [],
    selectedFiles: markedIn(files),
    selectedImages: markedIn(images),
    onFilesChosen:
      onFilesChosen ??
      (({item}, chooserId) => {
        // Must match the way the chooser was opened: as a modal it has no parent `componentId`,
        // otherwise it was pushed. A caller's own `onFilesChosen` replaces this whole handler, so
        // it also has to close the screen.
        if (isModal) NavigationAdapter.dismissModal(chooserId, 'library files');
        else NavigationAdapter.pop(chooserId);
        const chosen = [...item.files, ...item.images];
        // The mark is put on copies, which leaves the chooser's entries unchanged.
        addLibraryFilesToOpenEmail(chosen.map(entry => ({...entry, isFromCompanyLibrary: true})));
      }),
  };
  return openListPicker('Library Files', data, isModal ? undefined : componentId);
}
