/*
 * Supplies the ref, close handling and row actions for the attachment sheets. A tap stores its
 * action and closes the sheet; onClose then removes the overlay and runs what was stored.
 */
import {useRef} from 'react';
import {selectFromDevicePhotos, takePhotoWithDefaultParams} from '@/controllers/Emails/attachDevicePhotos';
import type {AttachData} from '@/controllers/Emails/ComposerViewController';
import {openCompanyLibrary} from '@/controllers/Library/CompanyLibraryOpeners';
import type {PickAnalytics} from '@/controllers/Photos/pickPhotos';
import {showCreateFlowScreen} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

interface AttachSheet {
  componentId: string;
  data: AttachData;
  analyticsParams: PickAnalytics;
}

/** The chosen action starts after the sheet has closed. */
export function useAttachActionSheetViewController({componentId, data, analyticsParams}: AttachSheet) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const chosen = useRef<() => unknown>(undefined);
  const {workspaceId, isOpeningStandaloneFile, attachmentList = [], companyLibrary} = data;
  // Photos use the componentId from the data, not the sheet's own, because the sheet's overlay is
  // already dismissed when the action runs.
  const photos = {componentId: data.componentId, workspaceId, isOpeningStandaloneFile, analyticsParams};

  // Returns a tap handler. With ??= the first choice wins: a second tap while the sheet is closing
  // doesn't replace it.
  const choose = (action: () => unknown) => () => {
    chosen.current ??= action;
    close();
  };

  return {
    actionSheetRef,
    close,
    // The overlay is dismissed before the action starts. If the sheet is closed without a choice,
    // the ref is still undefined and nothing else happens.
    onClose() {
      NavigationAdapter.dismissOverlay(componentId);
      chosen.current?.();
    },
    onPressFlow: choose(() => showCreateFlowScreen({workspaceId, isOpeningStandaloneFile, attachmentList})),
    onSelectFromQuillnestLibrary: choose(() =>
      openCompanyLibrary({
        screen: PrivateRoutes.AttachFromLibraryScreenView,
        passProps: {attachmentList, onPressLibraryMainAction: companyLibrary.onPressLibraryMainAction},
      }),
    ),
    onSelectFromDevicePhotos: choose(() => selectFromDevicePhotos(photos)),
    onTakePhoto: choose(() => takePhotoWithDefaultParams(photos)),
  };
}

export type AttachSheetActions = ReturnType<typeof useAttachActionSheetViewController>;
