/*
 * Builds the layers behind a block's content: first a color, then a picture if the report has one.
 */
import type {Report} from '../../protocol';
import {croppedImageUrl} from './croppedImageUrl';
import {element} from './element';
import type {Picture} from './image';

type Look = {
  styles: {background_color: string; background_color_opacity: number; opacity: number};
  background_image: Picture | null;
};

/** The opacity is in percent. */
export const backdrop = (color: string, opacity: number) =>
  element('div', {className: 'backdrop', style: {'background-color': color, opacity: `${opacity}%`}});

export function pageBackdrop(report: Report) {
  // The two opacities are separate: `background_color_opacity` is for the color, and `opacity`
  // only for the picture.
  const {styles, background_image: picture} = report as Look;
  const style = {opacity: `${styles.opacity}%`};
  return [
    backdrop(styles.background_color, styles.background_color_opacity),
    picture && element('img', {className: 'backdrop', src: croppedImageUrl(picture), alt: '', style}),
  ];
}
