/** In pixels of the picture that was cropped. */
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
  /** Such as "image/png". Where its kind may have a transparent ground, the result keeps it. */
  type?: string;
  /** Size and shape of the result. Without them the picture keeps its shape. */
  width?: number;
  height?: number;
  /** The longest side of a result without a size. */
  longestSide?: number;
  cropperCircleOverlay?: boolean;
  /** The member may change the frame's sides: `width` and `height` are those with which it begins. */
  freeStyleCropEnabled?: boolean;
  /** From 0 to 1. */
  compressImageQuality?: number;
}

export interface PhotoOptions extends Omit<CropOptions, 'path'> {
  multiple?: boolean;
  maxFiles?: number;
  /** Lets the member crop what was picked; only when one photo is asked for. */
  cropping?: boolean;
  useFrontCamera?: boolean;
}

/** Each rejects with {isCancelled: true} when the member changes their mind. */
export interface Photos {
  pick(options?: PhotoOptions): Promise<Photo[]>;
  take(options?: PhotoOptions): Promise<Photo>;
  /** The file at `path` stays as it is. */
  crop(options: CropOptions): Promise<Photo>;
}
