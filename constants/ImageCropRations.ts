/**
 * Names the crop shapes: a circle or a square.
 */
export const ImageCropRations = {
  _CIRCLE: 'Circle',
  _ONE_ON_ONE: '1:1',
} as const;
