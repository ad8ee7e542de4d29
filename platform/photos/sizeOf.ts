import type {Size} from './cropGeometry';
import {manipulator} from './manipulator';

/** As it will be cut. Android tells the size of what it displays, and large photos are shrunk for that. */
export async function sizeOf(path: string): Promise<Size> {
  const context = manipulator.manipulate(path);
  try {
    const picture = await context.renderAsync();
    const {width, height} = picture;
    picture.release();
    return {width, height};
  } finally {
    context.release(); // it holds the whole picture, too
  }
}
