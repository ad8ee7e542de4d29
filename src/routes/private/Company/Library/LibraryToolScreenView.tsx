/*
 * Draws the library as a screen of its own, where a tapped image is displayed and an item of
 * another type is opened as a file. The upload button opens an action sheet that hands the chosen
 * photos to uploadImages. The screen gets no direct answer from that call and instead follows the
 * upload through events on the app's bus. Those events set a single piece of state, the message,
 * which decides whether a snackbar lies over the library.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Colors} from '@/constants/Colors';
import {displayImage, openFile} from '@/controllers/Library/CompanyLibraryOpeners';
import {uploadImages} from '@/controllers/Library/LibraryUploadHelpers';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Snackbar} from '@/src/app/Components/notices/Snackbar';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {CompanyLibraryView} from './CompanyLibraryView';

const page = 'library';

/**
 * Built once at module level because nothing in it depends on props or state, so the view gets the
 * same object on every render.
 */
const actionButtonData = {
  actionText: 'UPLOAD TO MY LIBRARY',
  icon: 'upload',
  onPressAction: () =>
    void ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.ChooseOrTakePhotoActionSheet},
      {
        title: 'Upload to my library',
        subtitle: 'Upload up to 15MB',
        multiple: true,
        analyticsParams: {page, type: 'image'},
        onPhotoSelectionDone: uploadImages,
      },
    ),
};

const emptyNotes = {
  noImages: 'Upload your first image to your library so you can easily re-use from anywhere.',
  noAttachments: 'Upload your first attachment to your library so you can easily re-use from anywhere.',
};

export function LibraryToolScreenView({componentId}: {componentId: string}) {
  // Undefined means there is no upload to report, and then the snackbar isn't drawn.
  const [uploadMessage, setUploadMessage] = useState<string>();

  useOnMount(() => {
    // Read once on mount, so an upload made later doesn't change the reported status.
    const status = CompanyStoreController.getImagesList().length ? 'has_content' : 'empty';
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'library_tool', {page, status});
    const subscription = AppEventBus.instance.addListener(EVENT.COMPANY_LIBRARY._UPLOAD, news => {
      if (news.type === 'start') setUploadMessage('Uploading');
      if (news.type === 'done') setUploadMessage(undefined);
      // Events of other types stop here and leave the message as the lines above set it. With
      // progress 40 and several images the text becomes "Uploading images | 40%".
      if (news.type !== 'progress') return;
      setUploadMessage(`Uploading ${news.isMultiImages ? 'images' : 'image'} | ${news.progress}%`);
    });
    // Without this the listener would outlive the screen, and each new visit would add one more.
    return () => subscription.remove();
  });

  return (
    <>
      <CompanyLibraryView
        componentId={componentId}
        onTapItem={({type, item}) =>
          void (type === WORKSPACE_FILES._IMAGE ? displayImage(item, componentId) : openFile(item))
        }
        actionButtonData={actionButtonData}
        emptyNotes={emptyNotes}
      />
      {uploadMessage ? (
        <View style={[StyleSheet.absoluteFill, styles.over]}>
          <Snackbar record={{text: uploadMessage, background: Colors.BLUE._NAVY}} />
        </View>
      ) : null}
    </>
  );
}

/**
 * The layer fills the whole area, so box-none is needed to let touches beside the snackbar reach
 * the library beneath.
 */
const styles = StyleSheet.create({over: {pointerEvents: 'box-none'}});
