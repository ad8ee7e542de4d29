/*
 * Offers a choice between existing photos and the camera, then hands the photos to the caller. A
 * tap on a row only remembers the choice and closes the sheet; the picker starts in the close
 * handler. Errors from picking and from the caller's callback end in the same notice.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {openImagePicker, type PickAnalytics, takePhoto} from '@/controllers/Photos/pickPhotos';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {IS_IPHONE} from '@/platform/device';
import type {Photo} from '@/platform/photos/types';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ChooseOrTakePhotoProps {
  componentId: string;
  data: {
    title?: string;
    subtitle?: string;
    multiple?: boolean;
    analyticsParams?: PickAnalytics;
    /**
     * May return a promise. It is awaited, so a rejection is reported like a failed pick.
     */
    onPhotoSelectionDone(photos: Photo[]): unknown;
  };
}

const MAX_FILES = 20;

export function ChooseOrTakePhoto({componentId, data}: ChooseOrTakePhotoProps) {
  const {title = 'Attach from', subtitle, multiple, analyticsParams, onPhotoSelectionDone} = data;
  const {actionSheetRef, close} = useUltraActionSheet();
  // Holds the chosen action between the tap and the end of closing. It stays undefined if the
  // sheet is closed without a choice.
  const source = useRef<() => Promise<Photo[]>>(undefined);

  // Returns a press handler, so `pick` doesn't run during rendering or at the tap itself.
  const choose = (pick: () => Promise<Photo[]>) => () => {
    source.current = pick;
    close();
  };

  const onClose = async () => {
    // The overlay goes away first, so that it isn't still there when the picker or the camera
    // opens.
    NavigationAdapter.dismissOverlay(componentId);
    try {
      const photos = await source.current?.();
      // Without a choice there is no result and the callback isn't called. An empty array does
      // pass this check, so the callback must be able to handle one.
      if (photos) await onPhotoSelectionDone(photos);
    } catch (error) {
      notifyPhotoFailure(error);
    }
  };

  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} onClose={() => void onClose()} title={title}>
      <View style={styles.rows} testID={TestIds._CHOOSE_OR_TAKE_PHOTO_ACTION_SHEET}>
        {subtitle ? <PaperText style={[Typography.body16, styles.subtitle]}>{subtitle}</PaperText> : null}
        <SheetRow
          item={{title: 'Existing photo from device', icon: 'image', iconColor: Colors.GREY._TWO}}
          onPress={choose(() => openImagePicker({multiple, maxFiles: MAX_FILES}, analyticsParams))}
        />
        <SheetRow
          item={{title: 'Take new photo', icon: 'camera', iconColor: Colors.GREY._TWO}}
          onPress={choose(() => takePhoto({compressImageQuality: IS_IPHONE ? 0.8 : 0.3}, analyticsParams))}
        />
      </View>
    </PagesActionSheet>
  );
}

const styles = StyleSheet.create({
  rows: {paddingBottom: 24},
  subtitle: {marginBottom: 8, marginHorizontal: 14, color: Colors.GREY._TWO},
});
