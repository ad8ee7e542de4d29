/*
 * Lays out the images it is given in one row, with widths that fit two to a row. A tap is tracked
 * first and then opens the photo screen with the full image, plus a blurred one as the small
 * version.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {COMPONENTS} from '@/constants/AppConstants/COMPONENTS';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {ImageAttachmentView} from '@/src/app/Components/images/ImageAttachmentView';

const GAP = 19;
const MARGINS = 2 * COMPONENTS.PROJECT.FILES.FILES_LIST.SIDE_MARGINS;

export function ImagePairView({images, componentId}: {images: NonRealmCoverImage[]; componentId: string}) {
  const {width} = useWindowDimensions();
  // Rounding down keeps two images and the gap within the row. With margins of 32 in total, a
  // width of 390 gives floor((390 - 32 - 19) / 2) = 169.
  const imageWidth = Math.floor((width - MARGINS - GAP) / 2);
  const open = (image: NonRealmCoverImage) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'file_image_attachment', {
      page: ANALYTICS_PAGES.WORKSPACE_FILES,
      type: 'photo',
    });
    const url = image.fullImageUrl();
    // Without a full URL, the tap is tracked but no screen opens.
    if (url) void showPhotoScreen(componentId, {url, smallUrl: image.blurredImageUrl()});
  };

  return (
    <View style={styles.row}>
      {images.map(image => (
        <ImageAttachmentView key={image.id} image={image} width={imageWidth} onPress={() => open(image)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'space-between'}});
