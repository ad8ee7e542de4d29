/*
 * Bundles the browser's scripts and styles in memory and adds the font files, so that each asset
 * can be looked up by its file name, such as `main.js`. Fonts are external to the bundle and are
 * therefore read from `node_modules`. The result is shared by all callers.
 */
import {createHash} from 'node:crypto';
import {readFile} from 'node:fs/promises';
import path from 'node:path';
import {build} from 'esbuild';
import {root} from '../root';

const fonts = [
  'figtree/400Regular/Figtree_400Regular',
  'figtree/600SemiBold/Figtree_600SemiBold',
  'figtree/700Bold/Figtree_700Bold',
  'allura/400Regular/Allura_400Regular',
].map(name => path.join(root, 'node_modules/@expo-google-fonts', `${name}.ttf`));

const TYPES: Record<string, string> = {
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.ttf': 'font/ttf',
};

async function buildAssets() {
  const client = path.join(root, 'server/page/browser');
  const {outputFiles} = await build({
    entryPoints: ['early.ts', 'main.ts', 'clientPage.ts', 'visitorPage.ts', 'style.css'].map(name =>
      path.join(client, name),
    ),
    outdir: root,
    bundle: true,
    minify: true,
    write: false,
    target: 'es2022',
    external: ['*.ttf'],
    loader: {'.svg': 'text'},
    tsconfigRaw: {},
  });
  const files = [
    ...outputFiles.map(({path: file, contents}) => ({file, data: contents})),
    ...(await Promise.all(fonts.map(async file => ({file, data: new Uint8Array(await readFile(file))})))),
  ];
  // The version depends on the bytes of all files, fonts included, so a change in one of them
  // gives a new version.
  const digest = createHash('sha256');
  for (const {data} of files) digest.update(data);
  return {
    version: digest.digest('hex').slice(0, 16),
    assets: new Map(files.map(({file, data}) => [path.basename(file), {data, type: TYPES[path.extname(file)]}])),
  };
}

let built: ReturnType<typeof buildAssets> | undefined;

/** Built once, for the first request. */
export const pageAssets = () => {
  // The promise is stored, not its result, so requests that arrive during the build wait for the
  // same one.
  built ??= buildAssets();
  return built;
};
