/*
 * Stored styles are spread last, so they win over these defaults.
 */
import type {Block} from '../../records/smartFiles';

export const frameStyles = ({styles}: Block) => ({
  background_color: '#FFFFFF',
  background_color_opacity: 100,
  padding_y: 'm',
  custom_padding_y: 40,
  ...styles,
});
