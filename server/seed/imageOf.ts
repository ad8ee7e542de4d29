import {HEIGHT, WIDTH} from '../pictures/shapes';
import type {Image} from '../records/images';
import {idOf} from '../storage/ids';

/** A generated image. What it shows depends on its public id. */
export const imageOf = (public_id: string, name = public_id): Image => ({
  _id: idOf(`image ${public_id}`),
  cloudinary_public_id: public_id,
  name,
  width: WIDTH,
  height: HEIGHT,
});
