import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {CropRect} from '@/platform/photos/types';

/** A picture of the library as the server takes it for another place. Without a crop it shows what the library shows. */
export const pictureParams = (
  _type: 'CoverImage' | 'WorkspaceFileImage',
  image: NonRealmCoverImage,
  crop?: CropRect,
) => ({
  ...image.toImageServerParams(),
  _type,
  ...(crop && {position_x: crop.x, position_y: crop.y, position_w: crop.width, position_h: crop.height}),
});
