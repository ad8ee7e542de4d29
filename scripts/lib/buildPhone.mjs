import {createHash} from 'node:crypto';
import {cpSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {exportApp} from './buildWeb.mjs';
import {appFingerprint} from './fingerprint.mjs';
import {root, run} from './run.mjs';
import {say, seconds} from './say.mjs';

export const phoneFolder = path.join(root, '.cache', 'phone');
const config = path.join(root, 'tests/phone/metro.config.js');
const scriptFolder = path.join(phoneFolder, '_expo/static/js/android');

/** Builds the app's Android script and web pages into `.cache/phone`, unless the sources haven't changed since then. */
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
  cpSync(path.join(root, 'public'), path.join(phoneFolder, 'www.bundle'), {recursive: true}); // like the Android build
  writeFileSync(marker, fingerprint);
  say(`Built in ${seconds(startedAt)}`);
}

const COMPILERS = {linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe'};

/** Checks that Hermes, the phone's JavaScript engine, can compile the script. It supports less syntax than browsers. */
export async function compileForPhone() {
  const compiler = path.join(root, 'node_modules/hermes-compiler/hermesc', COMPILERS[process.platform]);
  const [script] = readdirSync(scriptFolder);
  const compiled = path.join(phoneFolder, 'compiled');
  const flags = ['-O0', '-w', '-emit-binary', '-out', compiled]; // no optimization, as the result is never run
  const {code, output} = await run(compiler, [...flags, path.join(scriptFolder, script)]);
  if (code !== 0) throw new Error(`The phone's JavaScript engine can't compile the app's script.\n${output}`);
  rmSync(compiled);
}
