import type {CropRect} from './types';

export interface Size {
  width: number;
  height: number;
}

/** Where a picture lies behind the frame: `zoom` 1 just covers it, the shift is that of the two centres. */
export interface Place {
  zoom: number;
  x: number;
  y: number;
}

const MAX_ZOOM = 6;

/** The largest frame of a shape that fits into the room for it, up to so many times the shape's own size. */
export function frameIn(room: Size, shape: Size, most = Infinity): Size {
  const scale = Math.min(most, room.width / shape.width, room.height / shape.height);
  return {width: shape.width * scale, height: shape.height * scale};
}

/** Screen points for a pixel of the picture. */
export function scaleOf(picture: Size, frame: Size, zoom: number) {
  return zoom * Math.max(frame.width / picture.width, frame.height / picture.height);
}

/** Keeps the picture behind every part of the frame. */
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

/** Zooms around what lies in the middle of the frame. Where a smaller frame has left more than the most, that stays. */
export function zoomed({zoom, x, y}: Place, factor: number, picture: Size, frame: Size, most = MAX_ZOOM): Place {
  const next = Math.min(Math.max(most, zoom), Math.max(1, zoom * factor));
  const change = next / zoom;
  return held({zoom: next, x: x * change, y: y * change}, picture, frame);
}

/** Behind a frame of other sides the picture stays as large as it was, if it still covers that. */
export function resized({zoom, x, y}: Place, picture: Size, from: Size, to: Size): Place {
  const same = scaleOf(picture, from, zoom) / scaleOf(picture, to, 1);
  const next = Math.max(1, same);
  return held({zoom: next, x: (x * next) / same, y: (y * next) / same}, picture, to);
}

/** The part of the picture that shows in the frame, in whole pixels and never beyond its edge. */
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
