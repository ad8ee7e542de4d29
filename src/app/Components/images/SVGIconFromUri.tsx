import {Image} from 'expo-image';

interface SVGIconFromUriProps {
  uri: string;
  color?: string;
  width: number;
  height: number;
  accessibilityLabel?: string;
  onError?(): void;
}

/** A vector drawing from afar. Only its shape is used, filled with the colour: it never becomes markup of the page. */
export const SVGIconFromUri = ({uri, color, width, height, ...props}: SVGIconFromUriProps) => (
  <Image {...props} source={uri} tintColor={color} contentFit="contain" style={{width, height}} />
);
