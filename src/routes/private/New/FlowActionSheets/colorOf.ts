import type {ReportedBlock, ReportedPage} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';

/** The color of a block or page, in the format of the palette: "#F7A868" or "transparent". */
export function colorOf({styles}: ReportedBlock | ReportedPage, style = 'background_color') {
  const color = String(styles?.[style] || Colors.WHITE._ONE);
  return color.startsWith('#') ? color.toUpperCase() : color;
}

/** The changes for a new background color. If the background was fully transparent, it becomes visible again. */
export const backgroundChange = ({styles}: ReportedBlock | ReportedPage, color: string) => ({
  'styles.background_color': color,
  'styles.background_color_opacity': styles?.background_color_opacity || 100,
});
