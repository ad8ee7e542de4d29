import type {ReactElement} from 'react';

export interface PictureProps {
  source: string;
  /** A coarse one that shows until the fine one has come. */
  placeholder?: string;
  width: number | '100%';
  height: number;
  borderRadius?: number;
}

export type PictureComponent = (props: PictureProps) => ReactElement;
