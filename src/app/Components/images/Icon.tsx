/*
 * Draws an icon by its name. Those that `iconByName` finds are drawn at once; for the others, a
 * second set is imported on demand, and an empty view keeps their place until then.
 */
import {View} from 'react-native';
import {Log} from '@/core/Log';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import {iconByName} from '@/src/assets/iconByName';
import {type IconProps, IconSvg, sizeOf} from './IconSvg';

/**
 * Takes the same size as the icon will, so the layout doesn't jump: "clock-16" without a `size`
 * reserves 16 by 16.
 */
const Room = ({name, size = sizeOf(name), style}: IconProps) => <View style={[{width: size, height: size}, style]} />;

const LaterIcon = lazyComponent(async () => {
  const {moreIconByName} = await import('@/src/assets/moreIconByName');
  return (props: IconProps) => {
    const source = moreIconByName(props.name);
    if (source) return <IconSvg source={source} {...props} />;
    Log.log('There is no icon of this name:', props.name);
    return null;
  };
}, Room);

export function Icon(props: IconProps) {
  const source = iconByName(props.name);
  return source ? <IconSvg source={source} {...props} /> : <LaterIcon {...props} />;
}
