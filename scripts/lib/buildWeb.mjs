import {existsSync, readFileSync, renameSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {appFingerprint} from './fingerprint.mjs';
import {root, run, tool} from './run.mjs';
import {say, seconds} from './say.mjs';

export const webFolder = path.join(root, 'dist-web');
const exportEnv = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1'};

/** Hands the app's scripts to the page's own loader, which leaves them out where the page only frames the app. */
export function giveScriptsToLoader(file) {
  const scripts = [];
  const html = readFileSync(file, 'utf8').replace(/<script src="([^"]+)"[^>]*><\/script>/g, (_, source) => {
    scripts.push(source);
    return '';
  });
  if (!scripts.length || !html.includes('/*scripts*/[]'))
    throw new Error('The page has lost its scripts or its loader.');

  // What lazy screens share waits for the first of them; see platform/lazyScripts.
  const isShared = source => source.includes('/__common-');
  const contents = {
    '<!--first frame-->': readFileSync(path.join(root, 'src/assets/illustrations/loader.svg'), 'utf8'),
    '/*shared*/[]': JSON.stringify(scripts.filter(isShared)),
    '/*scripts*/[]': JSON.stringify(scripts.filter(source => !isShared(source))),
  };
  writeFileSync(
    file,
    Object.entries(contents).reduce((page, [place, content]) => page.replace(place, () => content), html),
  );
}

export async function exportApp(platform, folder, project = root) {
  const {code, output} = await run(
    tool('expo'),
    ['export', '--platform', platform, '--output-dir', path.relative(project, folder)],
    {env: exportEnv, cwd: project},
  );
  if (code !== 0) throw new Error(`The ${platform} build failed.\n${output}`);
}

/** Builds the browser app into `dist-web`, unless what lies there was made of the same sources. */
export async function buildWeb() {
  const marker = path.join(webFolder, '.fingerprint');
  const fingerprint = appFingerprint();
  if (existsSync(marker) && readFileSync(marker, 'utf8') === fingerprint) return;

  const startedAt = Date.now();
  say('Building the browser app');
  const fresh = `${webFolder}.next`;
  rmSync(fresh, {recursive: true, force: true});
  await exportApp('web', fresh);
  giveScriptsToLoader(path.join(fresh, 'index.html'));
  writeFileSync(path.join(fresh, '.fingerprint'), fingerprint);
  rmSync(webFolder, {recursive: true, force: true});
  renameSync(fresh, webFolder);
  say(`Built in ${seconds(startedAt)}`);
}
