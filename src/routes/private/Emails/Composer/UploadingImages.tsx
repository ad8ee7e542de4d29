/*
 * Shows a strip for photos that are being attached: thumbnails, a text and a progress bar. The
 * first state is read from the photos controller, and later changes arrive through an app-wide
 * event that is filtered by the upload's ID. The strip can't be pressed while the upload runs.
 * Once the upload has failed, the whole strip becomes the retry button, and the bar and the
 * percentage disappear.
 */
import {Image} from 'expo-image';
import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import {AppEventBus} from '@/core/AppEventBus';
import type {Photo} from '@/platform/photos/types';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {PendingPhotos} from './useComposerFileChosen';

interface UploadingImagesProps extends PendingPhotos {
  onRetryPress(): void;
}

const DOTS_MS = 600;

export function UploadingImages({images, uploadTaskID, onRetryPress}: UploadingImagesProps) {
  const {progress, isFailed} = useUploadProgress(uploadTaskID);
  const dots = useDots();
  // The texts count all photos, although at most two are pictured: with 5 photos, the strip shows
  // two thumbnails and "Attaching 5 photos".
  const photos = images.length === 1 ? '1 photo' : `${images.length} photos`;
  const done = images.length === 1 ? 'One photo attached' : `${images.length} photos attached`;

  // At 0 percent the number is left out and the bar has no width. At 100 the text changes from
  // attaching to attached, and the dots go away with it.
  return (
    <Pressable accessibilityRole="button" disabled={!isFailed} onPress={onRetryPress} style={styles.strip}>
      <View style={styles.pictures}>
        {images.slice(0, 2).map((image, place) => (
          <Thumbnail key={image.path} image={image} isFailed={isFailed} style={images.length > 1 && PLACES[place]} />
        ))}
      </View>
      {isFailed ? (
        <View>
          <PaperText style={Typography.body14}>Oopsies, failed to attach.</PaperText>
          <PaperText style={Typography.title14}>TAP TO RETRY</PaperText>
        </View>
      ) : (
        <PaperText style={[Typography.body16, styles.text]}>
          {progress === 100 ? done : `Attaching ${photos}${dots}`}
        </PaperText>
      )}
      {!isFailed && progress ? <PaperText style={[Typography.body14, styles.percent]}>{progress}%</PaperText> : null}
      {isFailed ? null : (
        <View style={styles.track}>
          <View style={[styles.bar, {width: `${progress}%`}]} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * `style` is `false` for a single photo, which then keeps the full 42 by 42 size. React Native
 * ignores `false` in a style array.
 */
const Thumbnail = ({image, isFailed, style}: {image: Photo; isFailed: boolean; style?: object | false}) => (
  <View style={[styles.picture, style]}>
    <Image source={image.path} accessibilityLabel="" style={StyleSheet.absoluteFill} />
    {isFailed ? (
      <View style={[StyleSheet.absoluteFill, styles.failed]}>
        <Icon name="failed-16" size={25} color={Colors.WHITE._ONE} />
      </View>
    ) : null}
  </View>
);

function useUploadProgress(uploadTaskID: string) {
  // Read at the first render, because events sent before the strip was mounted don't come again. A
  // task without known progress starts at 0.
  const [state, setState] = useState(() => ({
    progress: PhotosController.getProgress(uploadTaskID) ?? 0,
    isFailed: PhotosController.isTaskFailed(uploadTaskID),
  }));
  useEffect(() => {
    const subscription = AppEventBus.instance.addListener(
      EVENT.COMPOSER._UPLOAD_DEVICE_PHOTOS_PROGRESS,
      ({taskID, progress, isFailed}) => {
        // The event is shared by all uploads, so progress of other tasks has to be ignored.
        if (taskID === uploadTaskID) setState({progress, isFailed});
      },
    );
    // Runs on unmount and also when the ID changes, so there is one listener at a time.
    return () => subscription.remove();
  }, [uploadTaskID]);
  return state;
}

function useDots() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    // The count runs 0, 1, 2, 3 and then 0 again, so one round takes 4 × 600 = 2400 ms. The
    // updater form is needed because the effect runs once and would otherwise keep seeing the
    // first count.
    const timer = setInterval(() => setCount(before => (before + 1) % 4), DOTS_MS);
    return () => clearInterval(timer);
  }, []);
  return '.'.repeat(count);
}

/**
 * In the 42-wide `pictures` box, `before` covers 0 to 36 and `behind`, aligned to the right,
 * covers 8 to 42. They overlap by 28, and the `zIndex` keeps the first photo on top.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 54,
    marginHorizontal: 14,
    marginBottom: 6,
    paddingHorizontal: 6,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE._THREE,
  },
  pictures: {width: 42, height: 42},
  picture: {width: 42, height: 42, borderRadius: 3, overflow: 'hidden'},
  behind: {position: 'absolute', right: 0, bottom: 0, width: 34, height: 34},
  before: {width: 36, height: 36, borderWidth: 1, borderColor: Colors.WHITE._THREE, zIndex: 1},
  failed: {alignItems: 'center', justifyContent: 'center', backgroundColor: '#ff6161cc'},
  text: {flex: 1},
  percent: {color: Colors.GREY._TWO, fontVariant: ['tabular-nums']},
  track: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, backgroundColor: Colors.GREY._FOUR},
  bar: {height: 2, backgroundColor: Colors.BLUE._THREE},
});

/** The styles of the first and the second photo. The first one covers part of the second. */
const PLACES = [styles.before, styles.behind];
