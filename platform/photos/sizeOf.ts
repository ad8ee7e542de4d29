import type {Size} from './cropGeometry';
import {manipulator} from './manipulator';

/** `Image.getSize` is wrong for large photos on Android, which makes them smaller before it displays them. */
export async function sizeOf(path: string): Promise<Size> {
  const context = manipulator.manipulate(path);
  try {
    const picture = await context.renderAsync();
    const {width, height} = picture;
    picture.release();
    return {width, height};
  } finally {
    context.release(); // the context also keeps the whole image in memory
  }
}
