import type {StyleProp, ViewStyle} from 'react-native';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {DesignColors} from '@/src/app/Components/colors/DesignColors';

export interface IconProps {
  /** A file of `src/assets/icons`, or of `moreIcons`, which load when the first of them is shown. */
  name: string;
  size?: number;
  /** Of a drawing that is not square. */
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** Names that end in a size, such as "clock-16", are drawn for it. */
export const sizeOf = (name: string) => Number(/-(\d+)$/.exec(name)?.[1] ?? 24);

export const IconSvg = ({source, name, size, color, ...props}: IconProps & {source: Shape}) => (
  <SvgImage source={source} width={size ?? sizeOf(name)} color={color ?? DesignColors._QUILLNEST} {...props} />
);
