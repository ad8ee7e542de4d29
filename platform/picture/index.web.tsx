import type {PictureComponent} from './types';

/** The browser swaps the coarse picture for the fine one by itself, so that no script runs while a list is flung. */
export const Picture: PictureComponent = ({source, placeholder, ...size}) => (
  <img
    key={source} // a recycled row would go on showing the picture of another one
    alt=""
    decoding="async"
    src={source}
    style={{...size, objectFit: 'cover', background: placeholder && `url("${encodeURI(placeholder)}") center / cover`}}
  />
);
