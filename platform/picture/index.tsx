import {Image} from 'expo-image';
import type {PictureComponent} from './types';

/** An image for lists, which uses the fastest way of each platform. */
export const Picture: PictureComponent = ({source, placeholder, ...style}) => (
  <Image recyclingKey={source} source={source} placeholder={placeholder} placeholderContentFit="cover" style={style} />
);
