import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {root, run} from './run.mjs';
import {say} from './say.mjs';

const packagesOf = file => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;

/** Compares npm's own list of installed packages with `package-lock.json`. */
function isInstalled() {
  if (!existsSync(path.join(root, 'node_modules/.package-lock.json'))) return false;
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([place, {version, optional}]) =>
      !place || installed[place]?.version === version || (optional && !installed[place]),
  );
}

/** Installs the packages if some are missing or have another version. */
export async function install() {
  if (isInstalled()) return;
  say('Installing packages (about a minute, once)');
  const {code, output} = await run('npm', ['ci', '--no-audit', '--no-fund']);
  if (code !== 0) throw new Error(`The packages could not be installed.\n${output}`);
}
