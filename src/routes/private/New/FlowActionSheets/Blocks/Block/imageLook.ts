import type {ReportedBlock, ReportedPicture} from '@/bridge/PageReports';
import {ImageCropRations} from '@/constants/ImageCropRations';

/**
 * A circle crop reads as 100, whatever `border_radius` holds.
 */
export const radiusOf = ({image, styles}: ReportedBlock): number | undefined =>
  image?.crop_ratio === ImageCropRations._CIRCLE ? 100 : styles?.border_radius;

/**
 * Turns the ratio into a whole percentage: 0.333 gives 33, and a missing image or ratio counts as
 * 1, so 100.
 */
export const sizeOf = (image?: ReportedPicture | null) => Math.round((image?.resize_ratio ?? 1) * 100);

/** A radius of 100 makes the image a circle. */
export const radiusChange = (radius: number) => ({
  'styles.border_radius': radius,
  'image.crop_ratio': radius === 100 ? ImageCropRations._CIRCLE : ImageCropRations._ONE_ON_ONE,
});
