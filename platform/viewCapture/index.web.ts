import type {RefObject} from 'react';
import type {View} from 'react-native';

export async function captureView(view: RefObject<View | null>) {
  const {toPng} = await import('html-to-image');
  return toPng(view.current as unknown as HTMLElement);
}
