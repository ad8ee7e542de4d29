import type {ReactElement} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** What importing an `.svg` file gives. */
export type Shape = [tag: string, attributes: Record<string, string>, children?: Shape[]];

interface SvgImageProps {
  source: Shape;
  width: number | '100%';
  height?: number;
  /** Takes the place of `currentColor`. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Without one the drawing is decoration, and screen readers pass over it. */
  accessibilityLabel?: string;
  testID?: string;
}

export type SvgComponent = (props: SvgImageProps) => ReactElement;
