/**
 * Tells apart two origins of an attached image: photos on the device and images from the library.
 */
export const ATTACHMENT_TYPES = {
  _DEVICE_PHOTOS: 'device_photos',
  _LIBRARY_IMAGES: 'library_images',
} as const;
