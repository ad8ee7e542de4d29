/*
 * Shows a photo that can be zoomed, with a strip across its lower end and, on request, a spinner
 * on top. `useQNPhotoViewController` stands between the image and the parent: it gets the parent's
 * `onLoad` and returns the handler for the image as well as the loading state.
 */
import {Image, type ImageProps} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {Colors} from '@/constants/Colors';
import {useQNPhotoViewController} from '@/src/app/Components/images/useQNPhotoViewController';
import {ZoomView} from '@/src/app/Components/images/ZoomView';
import {PendingView} from '@/src/app/Components/motion/PendingView';

interface QNPhotoViewProps extends ImageProps {
  maximumZoomScale?: number;
  /** Shows a spinner until the first image has loaded. */
  showLoading?: boolean;
}

/**
 * `onLoad` is taken out of `props`, so that the image gets only the hook's handler.
 */
export function QNPhotoView({maximumZoomScale = 1, showLoading, onLoad, ...props}: QNPhotoViewProps) {
  const {isLoading, onLoadPhoto} = useQNPhotoViewController({onLoad});

  return (
    <View style={styles.page}>
      <ZoomView maximumScale={maximumZoomScale}>
        <Image {...props} onLoad={onLoadPhoto} />
      </ZoomView>
      {showLoading && isLoading ? (
        <View style={StyleSheet.absoluteFill}>
          <PendingView message="" progressType={PROGRESS_CIRCLE} style={styles.waiting} />
        </View>
      ) : null}
      <QNPhotoFooter />
    </View>
  );
}

/**
 * Positioned absolutely, so it takes no room from the photo but covers the lower 104 points of its
 * parent.
 */
export const QNPhotoFooter = () => <View style={styles.footer} />;

const styles = StyleSheet.create({
  page: {flex: 1, alignSelf: 'stretch'},
  waiting: {backgroundColor: Colors._TRANSPARENT},
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 104,
    zIndex: 1,
    backgroundColor: Colors.BLACK._ONE_OPACITY_6,
  },
});
