import {CloudinaryConstants} from '@/constants/CloudinaryConstants';

type Pictured = {cloudinaryIconImage?: string | null; socialImageUrl?: string | null};

/** The URL of the profile picture. If the member hasn't chosen one, this is the picture from a social login. */
export function userIconUrl({cloudinaryIconImage, socialImageUrl}: Pictured, width: number) {
  if (cloudinaryIconImage && !cloudinaryIconImage.includes('emptyDefaultImage')) {
    return `${CloudinaryConstants.BASE_URL}c_scale,w_${width},f_auto/${cloudinaryIconImage}`;
  }
  return socialImageUrl || undefined;
}
