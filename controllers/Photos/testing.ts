import {mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll} from 'vitest';
import type {Photo} from '@/platform/photos/types';

/** A PNG file of 450 by 300 pixels, the size that the image host returns, as if it had made the photo smaller. */
const HEAD = '89504e470d0a1a0a0000000d49484452000001c20000012c0802000000';

/** Creates a file like one that the device's photo picker returns, and deletes it after the tests of the file. */
export function testPhoto(name = 'Our venue.png'): Photo {
  const folder = mkdtempSync(path.join(tmpdir(), 'photo-'));
  afterAll(() => rmSync(folder, {recursive: true}));
  const file = path.join(folder, name);
  writeFileSync(file, Buffer.from(HEAD.padEnd(82, '0'), 'hex'));
  return {path: file, width: 900, height: 600, size: 41};
}

export const IMAGE_HOST_KEYS = {CLOUDINARY_CLOUD_NAME: 'quillnest', CLOUDINARY_UPLOAD_PRESET: 'mobile'};
