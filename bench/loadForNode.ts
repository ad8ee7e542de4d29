import path from 'node:path';
import {build} from 'esbuild';

/** The app's own modules, with the halves of `platform/` that need neither phone nor page. */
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
