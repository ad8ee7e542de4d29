/*
 * Draws an icon by its name. The set at hand is asked first, and only a name it doesn't know goes
 * on to a second set behind a dynamic import.
 */
import {View} from 'react-native';
import {Log} from '@/core/Log';
import {loadedLater} from '@/src/app/Components/screens/loadedLater';
import {iconByName} from '@/src/assets/iconByName';
import {IconDrawing, type IconProps, sizeOf} from './IconDrawing';

/**
 * An empty box of the icon's size, so that the layout needn't shift when the drawing takes its
 * place.
 */
const Room = ({name, size = sizeOf(name), style}: IconProps) => <View style={[{width: size, height: size}, style]} />;

const LaterIcon = loadedLater(async () => {
  const {moreIconByName} = await import('@/src/assets/moreIconByName');
  return (props: IconProps) => {
    const source = moreIconByName(props.name);
    if (source) return <IconDrawing source={source} {...props} />;
    Log.log('There is no icon of this name:', props.name);
    return null;
  };
}, Room);

export function Icon(props: IconProps) {
  const source = iconByName(props.name);
  return source ? <IconDrawing source={source} {...props} /> : <LaterIcon {...props} />;
}
