import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {CropRect} from '@/platform/photos/types';

/**
 * A picture of the library in the format in which the server accepts it, for example as a cover. Without `crop`, it
 * shows the same part as in the library.
 */
export const pictureParams = (
  _type: 'CoverImage' | 'WorkspaceFileImage',
  image: NonRealmCoverImage,
  crop?: CropRect,
) => ({
  ...image.toImageServerParams(),
  _type,
  ...(crop && {position_x: crop.x, position_y: crop.y, position_w: crop.width, position_h: crop.height}),
});
