import type {PictureComponent} from './types';

/**
 * The fine picture over the coarse one, as the background of one plain element: the browser shows what has come without
 * a script, and needs no clipping for the round corners, which counts while a list is flung.
 */
export const Picture: PictureComponent = ({source, placeholder, ...size}) => (
  <div style={{...size, background: [source, placeholder].flatMap(layerOf).join(', ')}} />
);

const layerOf = (url?: string) => (url ? `url("${encodeURI(url)}") center / cover no-repeat` : []);
