import type {CropRect} from './types';

export interface Size {
  width: number;
  height: number;
}

/**
 * The position of an image behind the frame. With `zoom` 1, the image just covers the frame. `x` and `y` are the
 * distance between the two centers.
 */
export interface Place {
  zoom: number;
  x: number;
  y: number;
}

const MAX_ZOOM = 6;

/** The largest frame with the proportions of `shape` that fits, at most `most` times as large as `shape`. */
export function frameIn(room: Size, shape: Size, most = Infinity): Size {
  const scale = Math.min(most, room.width / shape.width, room.height / shape.height);
  return {width: shape.width * scale, height: shape.height * scale};
}

/** Screen points per pixel of the image. */
export function scaleOf(picture: Size, frame: Size, zoom: number) {
  return zoom * Math.max(frame.width / picture.width, frame.height / picture.height);
}

/** Limits the position so that the image covers the whole frame. */
export function held({zoom, x, y}: Place, picture: Size, frame: Size): Place {
  const scale = scaleOf(picture, frame, zoom);
  const mostX = Math.max(0, (picture.width * scale - frame.width) / 2);
  const mostY = Math.max(0, (picture.height * scale - frame.height) / 2);
  return {
    zoom,
    x: Math.min(mostX, Math.max(-mostX, x)),
    y: Math.min(mostY, Math.max(-mostY, y)),
  };
}

/** Zooms around the center of the frame, up to `most`. A larger zoom, which a smaller frame may have caused, stays. */
export function zoomed({zoom, x, y}: Place, factor: number, picture: Size, frame: Size, most = MAX_ZOOM): Place {
  const next = Math.min(Math.max(most, zoom), Math.max(1, zoom * factor));
  const change = next / zoom;
  return held({zoom: next, x: x * change, y: y * change}, picture, frame);
}

/** The image keeps its size, if it still covers the frame. */
export function resized({zoom, x, y}: Place, picture: Size, from: Size, to: Size): Place {
  const same = scaleOf(picture, from, zoom) / scaleOf(picture, to, 1);
  const next = Math.max(1, same);
  return held({zoom: next, x: (x * next) / same, y: (y * next) / same}, picture, to);
}

/** The part of the image that is visible in the frame, in whole pixels and never beyond the image's edge. */
export function rectIn({zoom, x, y}: Place, picture: Size, frame: Size): CropRect {
  const scale = scaleOf(picture, frame, zoom);
  const width = Math.min(picture.width, Math.round(frame.width / scale));
  const height = Math.min(picture.height, Math.round(frame.height / scale));
  const left = Math.round((picture.width - frame.width / scale) / 2 - x / scale);
  const top = Math.round((picture.height - frame.height / scale) / 2 - y / scale);
  return {
    x: Math.min(picture.width - width, Math.max(0, left)),
    y: Math.min(picture.height - height, Math.max(0, top)),
    width,
    height,
  };
}
