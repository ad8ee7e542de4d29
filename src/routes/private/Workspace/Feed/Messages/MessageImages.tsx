/*
 * Draws the images of a message as wide tiles, each with its name on a dark gradient at the
 * bottom. The tile loads a version cropped to its own size, and a press reports the tap and opens
 * the photo screen with a blurred and a full version. Both the tile and the photo screen depend on
 * the cropped URL: without it the image is left out.
 */
import {Image} from 'expo-image';
import {LinearGradient} from 'expo-linear-gradient';
import {Pressable, StyleSheet} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {trackAttachmentTap} from '../trackAttachmentTap';

/**
 * Sets the height of the tile and of the requested image together, so that the crop fits the tile.
 */
const HEIGHT = 112;
/** The width between the sender's picture and the edge of the card. */
const WIDTH = SCREEN._WIDTH - 96;
/** Darkens the image, so that the white text on it is always readable. */
const SHADE = [Colors.BLACK._ONE_OPACITY_4, Colors.BLACK._ONE_OPACITY_6] as const;

/**
 * `fill` crops the image to the given box. On a screen 390 points wide the box is 294 by 112.
 */
const shownUrl = (image: NonRealmCoverImage) =>
  image.toCloudinaryImage().fill().width(WIDTH).height(HEIGHT).autoFormat().highDpr().toUrl();

export const MessageImages = ({images, componentId}: {images?: NonRealmCoverImage[]; componentId: string}) =>
  images?.map(image => {
    const url = shownUrl(image);
    // Skips an image without a URL, since its tile would be an empty grey box.
    if (!url) return null;
    // The fallback is meant for screen readers. The visible caption uses `image.name` and stays
    // blank if there is none.
    const name = image.name || 'Image';
    return (
      <Pressable
        key={image.id}
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={() => {
          // If there is no full image URL, the photo screen gets the cropped one that the tile
          // already shows.
          trackAttachmentTap('image');
          void showPhotoScreen(componentId, {smallUrl: image.blurredImageUrl(), url: image.fullImageUrl() ?? url});
        }}
        style={({pressed}) => [styles.tile, pressed && styles.pressed]}
      >
        <Image source={url} accessibilityLabel={name} transition={150} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={SHADE} style={styles.foot}>
          <Icon name="image" size={20} color={Colors.WHITE._ONE} />
          <PaperText numberOfLines={2} style={styles.name}>
            {image.name}
          </PaperText>
        </LinearGradient>
      </Pressable>
    );
  });

/**
 * The image fills the tile absolutely, so `overflow` has to clip it to the rounded corners, and
 * `justifyContent` moves the caption to the bottom. The larger top padding of `foot` lets the
 * gradient start well above the text.
 */
const styles = StyleSheet.create({
  tile: {
    height: HEIGHT,
    marginTop: 10,
    borderRadius: 3,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: Colors.GREY._TWO,
  },
  pressed: {opacity: 0.6},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10, paddingTop: 30},
  name: {flex: 1, fontSize: 15, lineHeight: 18, fontWeight: '500', color: Colors.WHITE._ONE},
});
