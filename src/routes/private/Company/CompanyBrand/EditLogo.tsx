/*
 * Shows a bottom sheet with two choices for an existing logo, replacing it or cropping it again. A
 * tap stores the chosen step in a ref and closes the sheet, and the sheet's close handler later
 * removes the overlay and runs that step. The crop step reads the current logo from the branding
 * store and hands the result to the caller, while replacing is left to the caller altogether.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {LOGO, openImageCropperAsSecondStage} from '@/controllers/Photos/pickPhotos';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {Photo} from '@/platform/photos/types';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {rootStore} from '@/stores/rootStore';

interface EditLogoProps {
  componentId: string;
  data: {
    title?: string;
    onReplaceLogo(): unknown;
    onPhotoSelectionDone(photo: Photo): unknown;
  };
}

const ids = TestIds.COMPANY._BRAND._EDIT_LOGO_ACTION_SHEET;

/** The chosen action starts after the sheet has closed. */
export function EditLogo({componentId, data}: EditLogoProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Stays undefined when the sheet closes without a choice, so onClose then removes the overlay
  // and runs nothing.
  const next = useRef<() => unknown>(undefined);

  const choose = (step: () => unknown) => () => {
    next.current = step;
    close();
  };
  const crop = async () => {
    const {logoUri, selectedLogoImage} = rootStore.brandingStore;
    // The spread order matters: the zeros fill in for sizes the selected image lacks, and logoUri
    // comes last so it wins over the image's own path.
    const logo = {width: 0, height: 0, size: 0, ...selectedLogoImage, path: logoUri};
    const {croppedImage} = await openImageCropperAsSecondStage(logo, LOGO);
    data.onPhotoSelectionDone(croppedImage);
  };
  const onClose = async () => {
    NavigationAdapter.dismissOverlay(componentId);
    try {
      // Awaited inside the try so that a rejected crop reaches notifyPhotoFailure rather than
      // becoming an unhandled rejection.
      await next.current?.();
    } catch (error) {
      notifyPhotoFailure(error);
    }
  };

  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} onClose={() => void onClose()} title={data.title ?? 'Edit logo'}>
      <View style={styles.rows} testID={TestIds.ONBOARDING.BRANDING._EDIT_LOGO_ACTION_SHEET}>
        <SheetRow
          item={{title: 'Replace', icon: 'image', iconColor: Colors.GREY._TWO, testID: ids._REPLACE}}
          onPress={choose(data.onReplaceLogo)}
        />
        <SheetRow
          item={{title: 'Crop', icon: 'crop', iconColor: Colors.GREY._TWO, testID: ids._CROP}}
          onPress={choose(crop)}
        />
      </View>
    </PagesActionSheet>
  );
}

const styles = StyleSheet.create({rows: {paddingBottom: 40}});
