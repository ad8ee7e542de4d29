import path from 'node:path';
import {build} from 'esbuild';

/** Loads a module of the app in Node, with the variants of `platform/` that need neither a phone nor a browser. */
export async function loadForNode<Module>(file: string): Promise<Module> {
  const outfile = path.resolve('.cache/bench', `${path.basename(file, '.ts')}.cjs`);
  await build({
    entryPoints: [file],
    outfile,
    bundle: true,
    platform: 'node',
    resolveExtensions: ['.node.ts', '.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
    logLevel: 'error',
  });
  return import(outfile);
}
