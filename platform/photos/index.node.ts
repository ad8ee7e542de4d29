import type {Photo, Photos} from './types';

/** For tests: what the member will pick, take or cut out; with nothing left they cancel. */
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
