import {createHash} from 'node:crypto';
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {root, run} from './run.mjs';
import {say} from './say.mjs';

const marker = path.join(root, 'node_modules', '.quillnest-lock');

/** Installs the packages when they are missing or belong to another lock file. */
export async function install() {
  const lock = createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(marker) && readFileSync(marker, 'utf8') === lock) return;

  say('Installing packages (about a minute, once)');
  const {code, output} = await run('npm', ['ci', '--no-audit', '--no-fund']);
  if (code !== 0) throw new Error(`The packages could not be installed.\n${output}`);
  writeFileSync(marker, lock);
}
