/*
 * Reduces everything that goes into the browser build to one SHA-256 value, so that equal sources
 * and settings give equal text. The listed names are expanded to files, then variables, paths and
 * contents are hashed in a fixed order.
 */
import {createHash} from 'node:crypto';
import {readdirSync, readFileSync, statSync} from 'node:fs';
import path from 'node:path';
import {root} from './run.mjs';

const APP = [
  'app.config.js',
  'babel.config.js',
  'bridge',
  'constants',
  'controllers',
  'core',
  'index.ts',
  'metro.config.js',
  'model',
  'navigation',
  'package-lock.json',
  'platform',
  'public',
  'scripts/lib/buildWeb.mjs',
  'scripts/lib/chunkBundles.mjs',
  'scripts/lib/compressBundles.mjs',
  'scripts/lib/readModules.mjs',
  'src',
  'stores',
  'tsconfig.json',
];

/**
 * A name that doesn't exist gives no files. Folders are read with their subfolders, without
 * `.test.ts` and `.test.tsx` files, so editing a test leaves the hash as it is.
 */
const filesOf = name => {
  const file = path.join(root, name);
  if (!statSync(file, {throwIfNoEntry: false})) return [];
  if (statSync(file).isFile()) return [name];
  return readdirSync(file, {recursive: true, withFileTypes: true})
    .filter(entry => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
    .map(entry => path.relative(root, path.join(entry.parentPath, entry.name)))
    .sort();
};

/** A hash of all files and settings that the browser build depends on. */
export function appFingerprint() {
  const hash = createHash('sha256');
  for (const [key, value] of Object.entries(process.env).sort()) {
    // The zero byte marks where an entry ends, so neighbouring texts can't run together.
    if (key.startsWith('EXPO_PUBLIC_')) hash.update(`${key}=${value}\0`);
  }
  for (const file of APP.flatMap(filesOf)) hash.update(`${file}\0`).update(readFileSync(path.join(root, file)));
  return hash.digest('hex');
}
