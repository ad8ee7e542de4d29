import {existsSync} from 'node:fs';
import path from 'node:path';
import {setTimeout as pause} from 'node:timers/promises';
import {run, tool} from './run.mjs';
import {say} from './say.mjs';

/** A new machine may be installing its own updates. Until they are done, `apt-get` can't get its lock. */
const TIMEOUT_MS = 10 * 60 * 1000;
const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap(folder => NAMES.map(name => path.join(folder, name)))
    .find(file => existsSync(file));

async function fromDebian() {
  if (!existsSync('/usr/bin/apt-get')) return;
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const apt = async (...args) => {
    const [command, ...rest] = [...asRoot, 'apt-get', ...args];
    const giveUpAt = Date.now() + TIMEOUT_MS;
    let outcome;
    do {
      if (outcome) await pause(3000);
      outcome = await run(command, rest, {env: {DEBIAN_FRONTEND: 'noninteractive'}}).catch(() => {});
    } while (/could not get lock|unable to (lock|acquire)/i.test(outcome?.output) && Date.now() < giveUpAt);
  };
  await apt('update');
  await apt('install', '-y', '--no-install-recommends', 'chromium');
  return onPath();
}

async function fromPlaywright() {
  const {code, output} = await run(tool('playwright'), ['install', 'chromium']);
  if (code !== 0) throw new Error(`No browser for the tests. Add Chromium to the PATH.\n${output}`);
}

/** Returns the path of Chromium. Installs it if needed, and returns nothing if Playwright has its own. */
export async function findChromium() {
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  say('Installing Chromium for the browser tests');
  return (await fromDebian()) ?? (await fromPlaywright());
}
