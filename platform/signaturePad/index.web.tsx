import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import type * as Types from './types';

const LINE_WIDTH = 2.5;

export const SignaturePad: Types.SignaturePad = ({ref, color, onDraw, style}) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const tell = useRef(onDraw);
  tell.current = onDraw;

  useImperativeHandle(
    ref,
    () => ({
      clear() {
        const {current: surface} = canvas;
        surface?.getContext('2d')?.clearRect(0, 0, surface.width, surface.height);
      },
      toPng: async () => canvas.current?.toDataURL('image/png').split(',')[1] ?? '',
    }),
    [],
  );

  useEffect(() => (canvas.current ? followPen(canvas.current, color, () => tell.current()) : undefined), [color]);

  return unstable_createElement('canvas', {ref: canvas, style: [styles.surface, style]});
};

/** Draws what a finger or a mouse writes. Returns the function that ends it. */
function followPen(canvas: HTMLCanvasElement, color: string, onDraw: () => void) {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const sharpness = devicePixelRatio;
  canvas.width = canvas.clientWidth * sharpness;
  canvas.height = canvas.clientHeight * sharpness;
  pen.scale(sharpness, sharpness);
  Object.assign(pen, {strokeStyle: color, lineWidth: LINE_WIDTH, lineCap: 'round', lineJoin: 'round'});
  let last: {x: number; y: number} | undefined;

  const lineTo = ({offsetX: x, offsetY: y}: PointerEvent) => {
    pen.beginPath();
    pen.moveTo(last?.x ?? x, last?.y ?? y);
    pen.lineTo(x, y);
    pen.stroke();
    last = {x, y};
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
    if (last) for (const point of event.getCoalescedEvents?.() ?? [event]) lineTo(point);
  });
  const lift = () => {
    last = undefined;
  };
  on('pointerup', lift);
  on('pointercancel', lift);
  return () => controller.abort();
}

const styles = StyleSheet.create({surface: {width: '100%', height: '100%', touchAction: 'none'} as object});
