/*
 * Lets the member pick library files for an email and returns the new attachment list to the
 * caller. It starts from the library entries already attached, and taps in CompanyLibraryView add
 * or remove entries in the order they were chosen. Nothing reaches the caller until the action
 * button is pressed, so leaving the screen drops the changes.
 */
import {useState} from 'react';
import type {Attachment, LibraryAttachment} from '@/controllers/Emails/AttachmentsObject';
import {filterAttachmentsFromDevice} from '@/controllers/Library/LibraryUploadHelpers';
import {InAppNotification} from '@/navigation/InAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {CompanyLibraryView} from './CompanyLibraryView';

interface AttachFromLibraryProps {
  componentId: string;
  attachmentList?: Attachment[];
  onPressLibraryMainAction?(chosen: LibraryAttachment[]): void;
}

const emptyNotes = {
  noImages: 'You don’t have any images uploaded to your Quillnest Library. Upload images so you can reuse them easily.',
  noAttachments:
    'You don’t have any attachment files uploaded to your Quillnest Library. Upload files so you can reuse them easily.',
};

/** Attachments that come from the device stay in the email. */
export function AttachFromLibraryScreenView({
  componentId,
  attachmentList = [],
  onPressLibraryMainAction,
}: AttachFromLibraryProps) {
  // Keeps the entries that have an item and drops the others from the result. Both this list and
  // chosen are taken once, so a later change of attachmentList has no effect here.
  const [enclosed] = useState(() => attachmentList.filter((entry): entry is LibraryAttachment => 'item' in entry));
  const [chosen, setChosen] = useState(() => enclosed.filter(({isFromCompanyLibrary}) => isFromCompanyLibrary));

  // Returns the position in the order of choice, or -1 if the item isn't chosen. The list and the
  // grid show it as a number.
  const getIndexOfAttachedItem = ({id}: LibraryAttachment['item']) => chosen.findIndex(({item}) => item.id === id);

  // Builds the next array from chosen instead of using an updater function, so it has to see the
  // latest chosen. With A, B and C chosen, tapping B leaves A and C, and C moves from number 3 to
  // 2.
  const toggle = useLatestCallback((entry: LibraryAttachment) =>
    setChosen(
      getIndexOfAttachedItem(entry.item) < 0
        ? [...chosen, {...entry, isFromCompanyLibrary: true}]
        : chosen.filter(({item}) => item.id !== entry.item.id),
    ),
  );

  const attach = () => {
    if (!chosen.length) {
      new InAppNotification().text('Please select at least one image or attachment').error().duration(3).show();
      return;
    }
    NavigationAdapter.dismissModal(componentId, 'library');
    // Library choices come first in the order of tapping, followed by the device attachments,
    // which can't be deselected on this screen.
    onPressLibraryMainAction?.([...chosen, ...filterAttachmentsFromDevice(enclosed)]);
  };

  return (
    <CompanyLibraryView
      componentId={componentId}
      onTapItem={toggle}
      getIndexOfAttachedItem={getIndexOfAttachedItem}
      actionButtonData={{
        actionText: chosen.length ? `ATTACH ${chosen.length} FILES` : 'ATTACH',
        onPressAction: attach,
      }}
      emptyNotes={emptyNotes}
    />
  );
}
