import type {Block} from '../../records/smartFiles';

/** The padding and background color of a contract or an invoice. */
export const frameStyles = ({styles}: Block) => ({
  background_color: '#FFFFFF',
  background_color_opacity: 100,
  padding_y: 'm',
  custom_padding_y: 40,
  ...styles,
});
