import type {StyleProp, ViewStyle} from 'react-native';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {DesignColors} from '@/src/app/Components/colors/DesignColors';

export interface IconProps {
  /**
   * The name of a file in `src/assets/icons`, or of one of the `moreIcons`, which load when the first of them is shown.
   */
  name: string;
  size?: number;
  /** Only needed if the icon isn't square. */
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** Returns the size for which an icon was made. Names can end with this size, such as "clock-16". */
export const sizeOf = (name: string) => Number(/-(\d+)$/.exec(name)?.[1] ?? 24);

export const IconSvg = ({source, name, size, color, ...props}: IconProps & {source: Shape}) => (
  <SvgImage source={source} width={size ?? sizeOf(name)} color={color ?? DesignColors._QUILLNEST} {...props} />
);
