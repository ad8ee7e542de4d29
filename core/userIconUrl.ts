import {CloudinaryConstants} from '@/constants/CloudinaryConstants';

type Pictured = {cloudinaryIconImage?: string | null; socialImageUrl?: string | null};

/** The profile picture; one taken over from a social login when the member chose none here. */
export function userIconUrl({cloudinaryIconImage, socialImageUrl}: Pictured, width: number) {
  if (cloudinaryIconImage && !cloudinaryIconImage.includes('emptyDefaultImage')) {
    return `${CloudinaryConstants.BASE_URL}c_scale,w_${width},f_auto/${cloudinaryIconImage}`;
  }
  return socialImageUrl || undefined;
}
