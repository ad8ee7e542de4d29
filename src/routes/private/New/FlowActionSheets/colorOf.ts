import type {ReportedBlock, ReportedPage} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';

/** A colour of a block or page, as the palette writes it: "#F7A868" or "transparent". */
export function colorOf({styles}: ReportedBlock | ReportedPage, style = 'background_color') {
  const color = String(styles?.[style] || Colors.WHITE._ONE);
  return color.startsWith('#') ? color.toUpperCase() : color;
}

/** What follows from a picked background colour: one that was invisible shows again. */
export const backgroundChange = ({styles}: ReportedBlock | ReportedPage, color: string) => ({
  'styles.background_color': color,
  'styles.background_color_opacity': styles?.background_color_opacity || 100,
});
