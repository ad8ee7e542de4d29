/*
 * Records pointer strokes on a canvas and returns them as a PNG. An effect hands the canvas to
 * `followPen`, whose closure holds the strokes, and the ref's `clear` is passed on to that pen.
 * Points are stored in units that don't depend on the current scale, so `resize` can repaint them
 * at another size.
 */
import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import type * as Types from './types';

const LINE_WIDTH = 2.5;
/** Space between the edge and a signature that was made smaller to fit. */
const ROOM = 12;

export const SignaturePad: Types.SignaturePad = ({ref, color, onDraw, style}) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const tell = useRef(onDraw);
  // Updated at each render, so that a new callback needn't restart the effect and lose the
  // strokes.
  tell.current = onDraw;

  const pen = useRef<Pen>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      clear: () => pen.current?.clear(),
      toPng: async () => canvas.current?.toDataURL('image/png').split(',')[1] ?? '',
    }),
    [],
  );

  useEffect(() => {
    pen.current = canvas.current ? followPen(canvas.current, color, () => tell.current()) : undefined;
    return pen.current?.end;
  }, [color]);

  return unstable_createElement('canvas', {ref: canvas, style: [styles.surface, style]});
};

interface Point {
  x: number;
  y: number;
}

interface Pen {
  clear(): void;
  end(): void;
}

function followPen(canvas: HTMLCanvasElement, color: string, onDraw: () => void): Pen | undefined {
  const pen = canvas.getContext('2d');
  if (!pen) return undefined;
  let lines: Point[][] = [];
  /** The width and height of the canvas that the lines need. */
  let reach: Point = {x: 0, y: 0};
  let scale = 1;
  let last: Point | undefined;

  const draw = (from: Point, to: Point) => {
    pen.beginPath();
    pen.moveTo(from.x, from.y);
    pen.lineTo(to.x, to.y);
    pen.stroke();
  };
  /** If the lines don't fit any more, they get smaller. */
  const resize = () => {
    const {clientWidth, clientHeight} = canvas;
    // A hidden canvas has no width. Continuing would erase the picture and make the scale
    // unusable.
    if (!clientWidth) return;
    // Setting the width empties a canvas and resets its context, so scale, styles and lines must
    // follow.
    canvas.width = clientWidth * devicePixelRatio;
    canvas.height = clientHeight * devicePixelRatio;
    // If the lines need a width of 400 and 300 are there, the scale is 0.75. Without lines,
    // dividing by 0 gives Infinity, so 1 wins.
    scale = Math.min(1, clientWidth / reach.x, clientHeight / reach.y);
    pen.scale(devicePixelRatio * scale, devicePixelRatio * scale);
    Object.assign(pen, {strokeStyle: color, lineWidth: LINE_WIDTH / scale, lineCap: 'round', lineJoin: 'round'});
    // The first point has no predecessor and is joined to itself, which the round cap shows as a
    // dot.
    for (const line of lines) for (const [index, point] of line.entries()) draw(line[index - 1] ?? point, point);
  };
  resize();
  const observer = new ResizeObserver(resize);
  observer.observe(canvas);

  const lineTo = ({offsetX, offsetY}: PointerEvent) => {
    // At a scale of 0.75, an offset of 150 is stored as 200.
    const point = {x: offsetX / scale, y: offsetY / scale};
    if (!last) lines.push([]);
    lines.at(-1)?.push(point);
    // Capped at the canvas edge, so drawing near or past it doesn't shrink the picture at the next
    // resize.
    reach = {
      x: Math.max(reach.x, Math.min(point.x + ROOM, canvas.clientWidth / scale)),
      y: Math.max(reach.y, Math.min(point.y + ROOM, canvas.clientHeight / scale)),
    };
    draw(last ?? point, point);
    last = point;
  };
  const controller = new AbortController();
  const {signal} = controller;
  const on = (
    name: 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel',
    listen: (event: PointerEvent) => void,
  ) => canvas.addEventListener(name, listen, {signal});
  on('pointerdown', event => {
    canvas.setPointerCapture(event.pointerId);
    lineTo(event);
    onDraw();
  });
  on('pointermove', event => {
    // Browsers merge quick moves into one event. The merged points keep curves smooth. Without
    // `last`, the pointer only hovers.
    if (last) for (const point of event.getCoalescedEvents?.() ?? [event]) lineTo(point);
  });
  const lift = () => {
    last = undefined;
  };
  on('pointerup', lift);
  on('pointercancel', lift);
  return {
    clear() {
      lines = [];
      reach = {x: 0, y: 0};
      resize();
    },
    end() {
      observer.disconnect();
      controller.abort();
    },
  };
}

const styles = StyleSheet.create({surface: {width: '100%', height: '100%', touchAction: 'none'} as object});
