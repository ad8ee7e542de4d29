import {mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll} from 'vitest';
import type {Photo} from '@/platform/photos/types';

/** The head of a picture of 450 by 300: the host has made the photo smaller. */
const HEAD = '89504e470d0a1a0a0000000d49484452000001c20000012c0802000000';

/** A file as the device's picker gives it, for one test file. */
export function testPhoto(name = 'Our venue.png'): Photo {
  const folder = mkdtempSync(path.join(tmpdir(), 'photo-'));
  afterAll(() => rmSync(folder, {recursive: true}));
  const file = path.join(folder, name);
  writeFileSync(file, Buffer.from(HEAD.padEnd(82, '0'), 'hex'));
  return {path: file, width: 900, height: 600, size: 41};
}

export const IMAGE_HOST_KEYS = {CLOUDINARY_CLOUD_NAME: 'quillnest', CLOUDINARY_UPLOAD_PRESET: 'mobile'};
