/*
 * Turns the styles in a block's report into CSS for its background and its vertical padding.
 */
import type {Block} from '../../../records/smartFiles';
import type {RenderContext} from './RenderContext';

const PADDING: Record<string, number> = {s: 16, m: 24, l: 48};

export function frameOf({block_id}: Block, {view}: RenderContext) {
  const styles = view.reports[block_id].styles as Record<string, string | number>;
  const color = `color-mix(in srgb, ${styles.background_color} ${styles.background_color_opacity}%, transparent)`;
  // The custom padding counts only if `padding_y` isn't a key of the table: "m" gives 24px
  // whatever the custom value is.
  const padding = PADDING[styles.padding_y] ?? styles.custom_padding_y;
  return {'background-color': color, 'padding-block': `${padding}px`};
}
