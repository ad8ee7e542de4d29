import type {ReactElement} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export type Shape = [tag: string, attributes: Record<string, string>, children?: Shape[]];

interface SvgImageProps {
  source: Shape;
  width: number | '100%';
  height?: number;
  /** Replaces `currentColor`. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Without a label, screen readers skip the image. */
  accessibilityLabel?: string;
  testID?: string;
}

export type SvgComponent = (props: SvgImageProps) => ReactElement;
