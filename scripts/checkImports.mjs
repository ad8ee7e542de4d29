/*
 * Reads the imports of the app's TypeScript files and fails if one breaks the order of the folders
 * or uses a package that its folder may not use. All faults are collected first, so that one run
 * lists them together.
 */
import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {root} from './lib/run.mjs';

/** The app's folders. Each may only import from the folders before it. */
const HOUSE = ['platform', 'constants', 'core', 'stores', 'navigation', 'model', 'bridge', 'controllers', 'src'];
/** Packages that only `platform/` may import. `src/` may also import those in `VIEWS`. */
const DEVICE = /^(expo($|-)|@react-native-community\/|react-native-webview|lottie-)/;
const VIEWS = /^expo-(image|linear-gradient|blur|video)$/;
/** Folders whose code must also run in Node, so they can't import React Native. */
const PLAIN = ['constants', 'core', 'stores', 'model', 'bridge', 'controllers'];

/**
 * Matches imports and re-exports at the start of a line, also those without names, such as `import
 * './x'`. Statements with `import type` are skipped, as they leave no code behind.
 */
const IMPORT = /^(?:import|export)\s+(?!type\b)(?:[\w*\s{},$]+?\s+from\s+)?['"]([^'"]+)['"]/gm;

/**
 * For a file in `stores/`, both `@/core/a` and `../core/a` give `core`.
 */
const folderOf = (file, name) => {
  const target = name.startsWith('@/') ? name.slice(2) : path.join(path.dirname(file), name);
  return target.split('/')[0];
};

function faultOf(file, name) {
  const from = file.split('/')[0];
  if (name.startsWith('.') || name.startsWith('@/')) {
    const to = folderOf(file, name);
    // `core` has index 2 and `stores` 3, so `stores/` may import `core/`, but not the reverse.
    // Equal indexes allow imports within a folder.
    const isAllowed = HOUSE.indexOf(to) <= HOUSE.indexOf(from);
    return isAllowed ? null : `can't be imported: ${to}/ depends on ${from}/`;
  }
  if (from === 'platform') return null;
  if (DEVICE.test(name) && !(from === 'src' && VIEWS.test(name))) return 'can only be imported in platform/';
  if (PLAIN.includes(from) && /^react-native/.test(name)) return `can't be imported: ${from}/ must also run in Node`;
  return null;
}

const faults = [];
for (const folder of HOUSE) {
  for (const entry of readdirSync(path.join(root, folder), {recursive: true, withFileTypes: true})) {
    if (!entry.isFile() || !/\.tsx?$/.test(entry.name) || /\.(test|test-d|bench)\.tsx?$/.test(entry.name)) continue;
    const file = path.relative(root, path.join(entry.parentPath, entry.name));
    for (const [, name] of readFileSync(path.join(root, file), 'utf8').matchAll(IMPORT)) {
      const fault = faultOf(file, name);
      if (fault) faults.push(`${file}: '${name}' ${fault}`);
    }
  }
}

if (faults.length) {
  console.error(faults.join('\n'));
  process.exit(1);
}
