import {Image} from 'expo-image';
import type {PictureComponent} from './types';

/** A picture in a list: as light as the platform allows. */
export const Picture: PictureComponent = ({source, placeholder, ...style}) => (
  <Image recyclingKey={source} source={source} placeholder={placeholder} placeholderContentFit="cover" style={style} />
);
