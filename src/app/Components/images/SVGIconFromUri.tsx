import {Image} from 'expo-image';

interface SVGIconFromUriProps {
  uri: string;
  color?: string;
  width: number;
  height: number;
  accessibilityLabel?: string;
  onError?(): void;
}

/** Shown as an image, so the file's code never becomes part of the page. */
export const SVGIconFromUri = ({uri, color, width, height, ...props}: SVGIconFromUriProps) => (
  <Image {...props} source={uri} tintColor={color} contentFit="contain" style={{width, height}} />
);
