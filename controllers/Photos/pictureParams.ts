import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {CropRect} from '@/platform/photos/types';

/** Without `crop`, the picture shows the same part as in the library. */
export const pictureParams = (
  _type: 'CoverImage' | 'WorkspaceFileImage',
  image: NonRealmCoverImage,
  crop?: CropRect,
) => ({
  ...image.toImageServerParams(),
  _type,
  ...(crop && {position_x: crop.x, position_y: crop.y, position_w: crop.width, position_h: crop.height}),
});
