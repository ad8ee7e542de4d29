/*
 * Draws a block's html through typedHtml, with missing content as empty text.
 */
import type {Draw} from './Drawing';
import {typedHtml} from './typed';

export const text: Draw = ({block_id, content = {}}, drawing) =>
  typedHtml({blockId: block_id, field: 'html', value: String(content.html ?? '')}, drawing);
