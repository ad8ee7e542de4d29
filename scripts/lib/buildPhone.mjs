import {createHash} from 'node:crypto';
import {cpSync, existsSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {exportApp} from './buildWeb.mjs';
import {appFingerprint} from './fingerprint.mjs';
import {root} from './run.mjs';
import {say, seconds} from './say.mjs';

export const phoneFolder = path.join(root, '.cache', 'phone');
const config = path.join(root, 'tests/phone/metro.config.js');
const scriptFolder = path.join(phoneFolder, '_expo/static/js/android');

/** Builds the app's Android script and pages into `.cache/phone`, unless what lies there was made of the same sources. */
export async function buildPhone() {
  const marker = path.join(phoneFolder, '.fingerprint');
  const fingerprint = createHash('sha256').update(appFingerprint()).update(readFileSync(config)).digest('hex');
  if (existsSync(marker) && readFileSync(marker, 'utf8') === fingerprint) return;

  const startedAt = Date.now();
  say('Building the Android app’s script');
  await exportApp('android', phoneFolder, {
    flags: ['--no-bytecode', '--no-minify'],
    env: {EXPO_OVERRIDE_METRO_CONFIG: config},
  });
  cpSync(path.join(root, 'public'), path.join(phoneFolder, 'www.bundle'), {recursive: true}); // as the build of an app does
  writeFileSync(marker, fingerprint);
  say(`Built in ${seconds(startedAt)}`);
}

/** Makes of the script what a phone runs: its engine takes less than a browser's. */
export async function compileForPhone() {
  const {buildHermesBundleAsync} = await import('@expo/metro-config/build/serializer/exportHermes.js');
  const [filename] = readdirSync(scriptFolder);
  const code = readFileSync(path.join(scriptFolder, filename), 'utf8');
  await buildHermesBundleAsync({projectRoot: root, filename, code});
}
