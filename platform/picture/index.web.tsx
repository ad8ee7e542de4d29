import {useLayoutEffect, useRef} from 'react';
import type {PictureComponent} from './types';
import {untilCalm} from './untilCalm';

/**
 * The fine picture over the coarse one, as the background of one plain element: the browser shows what has come without
 * a script, and needs no clipping for the round corners. Rows that fly past ask for no pictures.
 */
export const Picture: PictureComponent = ({source, placeholder, ...size}) => {
  const element = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const show = (background: string) => element.current?.style.setProperty('background', background);
    show(UNSEEN);
    return untilCalm(() => show([source, placeholder].flatMap(layerOf).join(', ')));
  }, [source, placeholder]);

  return <div ref={element} style={size} />;
};

const UNSEEN = '#eeeff1';

const layerOf = (url?: string) => (url ? `url("${encodeURI(url)}") center / cover no-repeat` : []);
