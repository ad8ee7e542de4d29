/*
 * Holds the pieces of Cloudinary image addresses. `BASE_URL` ends in a slash, so transformations
 * follow directly; `COLOR` still needs a colour value after it.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';

export const CloudinaryConstants = {
  BASE_URL: `${buildConfiguration.imageHostUrl}/${buildConfiguration.imageCloudName}/image/upload/`,
  CROP: 'c_crop',
  DPR_HIGH: 'dpr_2.0',
  SCALE: 'c_scale',
  FILL: 'c_fill',
  COLOR: 'co_rgb',
  COLORIZE: 'e_colorize',
};
