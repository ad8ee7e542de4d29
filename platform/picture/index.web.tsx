import {useLayoutEffect, useRef} from 'react';
import type {PictureComponent} from './types';
import {untilCalm} from './untilCalm';

/**
 * Shows the image over its placeholder, as backgrounds of one element. So the browser shows each of them when it has
 * loaded, without a script, and needn't clip them for round corners. Rows that scroll past fast don't load their
 * images.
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
