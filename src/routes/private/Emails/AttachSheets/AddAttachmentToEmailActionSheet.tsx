/*
 * Shows the three file and photo sources in a single-page action sheet. The hook supplies the
 * sheet's ref, its close handling and the row handlers, which are spread into the list.
 */
import type {AttachData} from '@/controllers/Emails/ComposerViewController';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {AttachFilesOrPhotos} from './AttachFilesOrPhotos';
import {useAttachActionSheetViewController} from './useAttachActionSheetViewController';

const analyticsParams = {page: 'page', type: 'type'};

/** Starts a new email with the chosen files or photos. */
export function AddAttachmentToEmailActionSheet({componentId, data}: {componentId: string; data: AttachData}) {
  const sheet = useAttachActionSheetViewController({componentId, data, analyticsParams});
  // The back button takes the same close path as the sheet itself. Returning true follows React
  // Native's convention for a back press that has been handled.
  useAndroidBackButton(() => {
    sheet.close();
    return true;
  });

  return (
    <PagesActionSheet actionSheetRef={sheet.actionSheetRef} onClose={sheet.onClose} title="Add attachment to email">
      <AttachFilesOrPhotos {...sheet} />
    </PagesActionSheet>
  );
}
