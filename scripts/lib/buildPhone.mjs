import {createHash} from 'node:crypto';
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {exportApp} from './buildWeb.mjs';
import {appFingerprint} from './fingerprint.mjs';
import {root} from './run.mjs';
import {say, seconds} from './say.mjs';

export const phoneFolder = path.join(root, '.cache', 'phone');
const config = path.join(root, 'tests/phone/metro.config.js');

/** Builds the app's Android script for Node into `.cache/phone`, unless what lies there was made of the same sources. */
export async function buildPhone() {
  const marker = path.join(phoneFolder, '.fingerprint');
  const fingerprint = createHash('sha256').update(appFingerprint()).update(readFileSync(config)).digest('hex');
  if (existsSync(marker) && readFileSync(marker, 'utf8') === fingerprint) return;

  const startedAt = Date.now();
  say('Building the phone’s half');
  await exportApp('android', phoneFolder, {
    flags: ['--no-bytecode', '--no-minify'],
    env: {EXPO_OVERRIDE_METRO_CONFIG: config},
  });
  writeFileSync(marker, fingerprint);
  say(`Built in ${seconds(startedAt)}`);
}
