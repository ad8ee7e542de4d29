/*
 * Draws an icon by its name. Names that iconByName knows are drawn at once; for others a second
 * set is imported, and an empty box keeps their room until then. A name that is in neither set
 * ends up drawing nothing.
 */
import {View} from 'react-native';
import {iconByName} from '@/src/assets/iconByName';
import {IconDrawing, type IconProps, sizeOf} from './IconDrawing';
import {loadedLater} from './loadedLater';

const Room = ({name, size = sizeOf(name), style}: IconProps) => <View style={[{width: size, height: size}, style]} />;

const LaterIcon = loadedLater(async () => {
  const {moreIconByName} = await import('@/src/assets/moreIconByName');
  return (props: IconProps) => {
    const source = moreIconByName(props.name);
    return source ? <IconDrawing source={source} {...props} /> : null;
  };
}, Room);

export function Icon(props: IconProps) {
  const source = iconByName(props.name);
  return source ? <IconDrawing source={source} {...props} /> : <LaterIcon {...props} />;
}
