import type {StyleProp, ViewStyle} from 'react-native';
import {Drawing} from '@/platform/drawing';
import {DesignColors} from '@/src/app/Components/DesignColors';
import {iconByName} from '@/src/assets/iconByName';

interface IconProps {
  /** A file of `src/assets/icons`. */
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** Names that end in a size, such as "clock-16", are drawn for it. */
const sizeOf = (name: string) => Number(/-(\d+)$/.exec(name)?.[1] ?? 24);

export function Icon({name, size = sizeOf(name), color = DesignColors._QUILLNEST, ...props}: IconProps) {
  const source = iconByName(name);
  if (!source) return null;
  return (
    <Drawing
      source={source}
      width={size}
      color={color}
      style={props.style}
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
    />
  );
}
