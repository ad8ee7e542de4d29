/*
 * Draws a picture as its report describes it; without one, only members who edit see a place to
 * add it. An opacity of 50 becomes 0.5, and a known width and height keep the room free while the
 * picture loads.
 */
import type {Draw} from './Drawing';
import {element} from './element';

type Picture = {url: string; width?: number; height?: number};

export const image: Draw = ({block_id}, {view, mode}) => {
  const {image: picture, styles} = view.reports[block_id] as {image: Picture | null; styles: Record<string, number>};
  if (!picture) return mode === 'edit' ? element('div', {className: 'empty-picture'}, 'Add image') : element('div');
  const {url, width, height} = picture;
  return element(
    'div',
    {},
    element('img', {
      src: url,
      alt: '',
      style: {
        'aspect-ratio': width && height ? `${width} / ${height}` : '',
        opacity: String(styles.opacity / 100),
        'border-radius': `${styles.border_radius}px`,
      },
    }),
  );
};
