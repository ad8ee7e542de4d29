/*
 * Renders an image block as a figure. A frame cuts out the chosen part of the picture, and the
 * block's styles then set its corners, opacity, alignment and width. Without a picture, members
 * who edit see a prompt, and others get an empty element.
 */
import {WIDTH} from '../../../pictures/shapes';
import {element} from './element';
import {icon} from './icons';
import type {BlockRenderer} from './RenderContext';
import {roundness, shownPart} from './shownPart';

export type Picture = {
  url: string;
  cloudinary_public_id?: string;
  width?: number;
  height?: number;
  position_x: number;
  position_y: number;
  position_w: number;
  position_h: number;
  crop_ratio: string;
  /** The width of the image, as a fraction of the available width. */
  resize_ratio: number;
};

const ALIGNED: Record<string, string> = {left: '0 auto 0 0', center: '0 auto', right: '0 0 0 auto'};

/**
 * Cloned for each use, because a node can be in only one place in the document.
 */
const nothing = element('div');

/** The frame has the proportions of the chosen part, and hides the rest. */
function part(picture: Picture) {
  const {url, width = WIDTH} = picture;
  // The percentages refer to the frame. If the part starts at x 100 and is 200 wide in an image of
  // 400, the image gets a width of 200% and moves left by 50%.
  const {x, y, wide, high} = shownPart(picture);
  const img = element('img', {
    src: url,
    alt: '',
    style: {
      width: `${(width / wide) * 100}%`,
      left: `${(-x / wide) * 100}%`,
      top: `${(-y / high) * 100}%`,
    },
  });
  return element('div', {className: 'frame', style: {'--ratio': String(wide / high)}}, img);
}

export const image: BlockRenderer = ({block_id}, {view, mode}) => {
  const report = view.reports[block_id] as {image: Picture | null; styles: Record<string, number | string>};
  const {image: picture, styles} = report;
  if (!picture) {
    if (mode !== 'edit') return nothing.cloneNode() as HTMLElement;
    return element('div', {className: 'empty-picture'}, icon('image-add'), 'Add image');
  }
  const frame = part(picture);
  frame.style.setProperty('border-radius', roundness(picture, Number(styles.border_radius)));
  frame.style.setProperty('opacity', `${styles.opacity}%`);
  // An unknown alignment is centered.
  frame.style.setProperty('margin', ALIGNED[styles.alignment] ?? ALIGNED.center);
  // The layout sets the width until the member chooses a size.
  const isAsLaidOut = picture.resize_ratio === 1 && Number(styles.width) > 0;
  // A ratio of 0.5 gives 50%. A ratio of 1 gives the width from the layout, or 100% if there is
  // none.
  frame.style.setProperty('width', isAsLaidOut ? `${styles.width}px` : `${picture.resize_ratio * 100}%`);
  return element('figure', {}, frame);
};
