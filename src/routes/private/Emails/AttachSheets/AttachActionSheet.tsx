/*
 * Shows an action sheet with two pages: the first offers a smart file or "Files or photos", the
 * second lists the photo and library sources. Moving between pages goes through the pager ref,
 * while the handlers that start something come from the hook and close the sheet first.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {EntityUINames} from '@/constants/EntityUINames';
import type {AttachData} from '@/controllers/Emails/ComposerViewController';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {FlowActionSheetHeader} from '@/src/routes/private/New/FlowActionSheets/FlowActionSheetHeader';
import {AttachFilesOrPhotos} from './AttachFilesOrPhotos';
import {useAttachActionSheetViewController} from './useAttachActionSheetViewController';

const analyticsParams = {page: 'Attach action sheet', type: ''};

export function AttachActionSheet({componentId, data}: {componentId: string; data: AttachData}) {
  const sheet = useAttachActionSheetViewController({componentId, data, analyticsParams});
  // Null until the sheet has mounted, hence the optional calls in the pages.
  const pager = useRef<PagerHandle>(null);

  // The initializer runs once, so both page functions keep their identity across renders and hold
  // the handlers of the first render. Those still work with a later onClose, because the hook
  // keeps the chosen action in a ref that all renders share.
  const [pages] = useState(() => [
    () => (
      <View style={{paddingBottom: 14}}>
        <PagesHeader>Attach</PagesHeader>
        <SheetRow
          item={{title: EntityUINames.SMART_FILE_SINGLE_FIRST_CAPITAL, icon: 'templates'}}
          onPress={sheet.onPressFlow}
        />
        <SheetRow item={{title: 'Files or photos', icon: 'image'}} onPress={() => pager.current?.goToPageIndex(1)} />
      </View>
    ),
    () => (
      <>
        <FlowActionSheetHeader title="Add new image" onBack={() => pager.current?.goBack()} />
        <AttachFilesOrPhotos {...sheet} />
      </>
    ),
  ]);

  return <PagerActionSheet ref={pager} actionSheetRef={sheet.actionSheetRef} onClose={sheet.onClose} tabs={pages} />;
}
