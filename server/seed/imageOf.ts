import {HEIGHT, WIDTH} from '../pictures/shapes';
import type {Image} from '../records/images';
import {idOf} from '../storage/ids';

/** A painted picture; its public id says what it shows. */
export const imageOf = (public_id: string, name = public_id): Image => ({
  _id: idOf(`image ${public_id}`),
  cloudinary_public_id: public_id,
  name,
  width: WIDTH,
  height: HEIGHT,
});
