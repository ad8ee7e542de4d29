/*
 * Shows an attached image as a square tile, labelled with the image's name or, if that is empty,
 * "Image".
 */
import {Image} from 'expo-image';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {Chosen} from '@/src/app/Components/lists/Chosen';

interface ImageAttachmentViewProps {
  image: NonRealmCoverImage;
  /**
   * Used for both sides of the tile and for the size of the requested image. Without it, a screen
   * 390 wide gives (390 - 36) / 2 = 177.
   */
  width?: number;
  location?: number;
  onPress(): void;
}

/** Two images fit next to each other. */
const HALF_A_ROW = Math.floor((SCREEN._WIDTH - 36) / 2);

export const ImageAttachmentView = ({image, width = HALF_A_ROW, location, onPress}: ImageAttachmentViewProps) => (
  <Chosen location={location} accessibilityLabel={image.name || 'Image'} onPress={onPress}>
    <Image
      accessibilityLabel=""
      source={image.croppedImageUrlBySize(width)}
      transition={150}
      style={{width, height: width, backgroundColor: Colors.GREY._ONE}}
    />
  </Chosen>
);
