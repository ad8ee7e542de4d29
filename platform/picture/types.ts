import type {ReactElement} from 'react';

export interface PictureProps {
  source: string;
  /** A small version of the image, shown until the image itself has loaded. */
  placeholder?: string;
  width: number | '100%';
  height: number;
  borderRadius?: number;
}

export type PictureComponent = (props: PictureProps) => ReactElement;
