import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {root, run} from './run.mjs';
import {say} from './say.mjs';

const packagesOf = file => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;

/** Whether every package lies there in the version that the lock names; npm keeps its own list of what it installed. */
function isInstalled() {
  if (!existsSync(path.join(root, 'node_modules/.package-lock.json'))) return false;
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([place, {version, optional}]) =>
      !place || installed[place]?.version === version || (optional && !installed[place]),
  );
}

/** Installs the packages when some are missing or of another version. */
export async function install() {
  if (isInstalled()) return;
  say('Installing packages (about a minute, once)');
  const {code, output} = await run('npm', ['ci', '--no-audit', '--no-fund']);
  if (code !== 0) throw new Error(`The packages could not be installed.\n${output}`);
}
