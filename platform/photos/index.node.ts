import type {Photo, Photos} from './types';

/** For tests: the photos that the next calls return. When none is left, the member cancels. */
export const nextPhotos: Photo[] = [];

async function next() {
  const photo = nextPhotos.shift();
  if (!photo) throw {isCancelled: true};
  return photo;
}

export const photos: Photos = {
  pick: async ({multiple} = {}) => (multiple && nextPhotos.length ? nextPhotos.splice(0) : [await next()]),
  take: next,
  crop: next,
};
