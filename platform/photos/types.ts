/** In pixels of the original image. */
export interface CropRect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Photo {
  path: string;
  width: number;
  height: number;
  size: number;
  filename?: string;
  type?: string;
  /** Only after a crop. */
  cropRect?: CropRect;
}

export interface CropOptions {
  path: string;
  /** The MIME type, such as "image/png". Only a PNG, GIF or SVG keeps its transparent background in the result. */
  type?: string;
  /** Without it, the image keeps its proportions. */
  width?: number;
  height?: number;
  /** The longest side of a result without `width` and `height`. */
  longestSide?: number;
  cropperCircleOverlay?: boolean;
  /** Lets the member change the frame's proportions. `width` and `height` are then those at the beginning. */
  freeStyleCropEnabled?: boolean;
  /** From 0 to 1. */
  compressImageQuality?: number;
}

export interface PhotoOptions extends Omit<CropOptions, 'path'> {
  multiple?: boolean;
  maxFiles?: number;
  /** Has no effect with `multiple`. */
  cropping?: boolean;
  useFrontCamera?: boolean;
}

/** All functions reject with {isCancelled: true} when the member cancels. */
export interface Photos {
  pick(options?: PhotoOptions): Promise<Photo[]>;
  take(options?: PhotoOptions): Promise<Photo>;
  /** The file at `path` stays as it is. */
  crop(options: CropOptions): Promise<Photo>;
}
