/*
 * Shows a sheet of two pages for attaching something to a letter. The first offers a smart file,
 * which the view controller handles, or moves the pager to the second, where files and photos are
 * picked. The pager's ref is shared by the rows, the header's back arrow and the Android back
 * button.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {EntityUINames} from '@/constants/EntityUINames';
import type {AttachData} from '@/controllers/Composer/ComposerViewController';
import type {PagerHandle} from '@/src/app/Components/Pager';
import {PagerActionSheet} from '@/src/app/Components/PagerActionSheet';
import {PagesHeader} from '@/src/app/Components/PagesHeader';
import {SheetRow} from '@/src/app/Components/SheetRow';
import {useAndroidBackButton} from '@/src/app/Components/useAndroidBackButton';
import {FlowActionSheetHeader} from '@/src/routes/private/New/FlowActionSheets/FlowActionSheetHeader';
import {AttachFilesOrPhotos} from './AttachFilesOrPhotos';
import {useAttachActionSheetViewController} from './useAttachActionSheetViewController';

const analyticsParams = {page: 'Attach action sheet', type: ''};

/** What goes with the letter: a smart file, or on the second page files and photos. */
export function AttachActionSheet({componentId, data}: {componentId: string; data: AttachData}) {
  const sheet = useAttachActionSheetViewController({componentId, data, analyticsParams});
  const pager = useRef<PagerHandle>(null);

  // Index 1 is truthy, so back returns to the first page. Index 0, or a pager that is not mounted
  // yet, closes the sheet.
  useAndroidBackButton(() => {
    if (pager.current?.getCurrentPageIndex()) pager.current.goBack();
    else sheet.close();
    // Marks the press as handled in both cases, so that it does not also leave the screen below.
    return true;
  });

  // The page functions are made once and keep the sheet object of the first render. The pager is
  // reached through its ref and so is current at the time of a press.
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
