/*
 * Captures views with `html-to-image`, which is imported only when a capture is requested.
 */
import type {RefObject} from 'react';
import type {View} from 'react-native';

const elementOf = (view: RefObject<View | null>) => view.current as unknown as HTMLElement;

export async function captureView(view: RefObject<View | null>) {
  const {toPng} = await import('html-to-image');
  return toPng(elementOf(view));
}

export async function captureAsJpeg(view: RefObject<View | null>) {
  const {toJpeg} = await import('html-to-image');
  const address = await toJpeg(elementOf(view), {quality: 0.9, pixelRatio: 2, backgroundColor: 'white'});
  // Keeps what follows the comma of the data URL, so `data:image/jpeg;base64,AAAA` becomes `AAAA`.
  return address.slice(address.indexOf(',') + 1);
}
