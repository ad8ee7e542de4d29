/*
 * Finds the rule and title of a block in a constant table, and derives a square crop for circular
 * images.
 */
import {ImageCropRations} from '@/constants/ImageCropRations';
import {_BLOCK_TYPE} from '@/constants/webviewApi/_BLOCK_TYPE';

interface Crop {
  width?: number;
  height?: number;
  position_x?: number;
  position_y?: number;
  resize_ratio?: number;
}

export function blockRuleOf(blockType: string, compositionType?: string | null) {
  const rules = _BLOCK_TYPE.filter(({type}) => type === blockType);
  // Without a matching composition, the first rule of the type applies. An unknown type leaves an
  // empty list, so the result is undefined.
  return rules.find(rule => compositionType && rule.compositionType === compositionType) ?? rules[0];
}

export const mapBlockTitle = (blockType: string, compositionType?: string | null) =>
  blockRuleOf(blockType, compositionType)?.title as string | undefined;

/** An image that is shown as a circle needs a square crop. */
export function getFormattedCircleImage(crop: Crop, block: {image?: {crop_ratio?: string} | null}) {
  if (block.image?.crop_ratio !== ImageCropRations._CIRCLE) return {};
  // A crop of 300 by 200 gives a side of 200. A missing width or height counts as 0.
  const side = Math.min(crop.width ?? 0, crop.height ?? 0);
  const {position_x = 0, position_y = 0, resize_ratio = 0.7} = crop;
  return {position_h: side, position_w: side, position_x, position_y, resize_ratio};
}
