/*
 * Exports the app with Expo and turns the browser's export into the finished `dist-web`: its
 * modules are divided among scripts, the page gets its first frame and list of scripts, and the
 * scripts are compressed. A fingerprint stored with the result lets later runs skip all this.
 */
import {existsSync, readFileSync, renameSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {chunkBundles} from './chunkBundles.mjs';
import {compressBundles} from './compressBundles.mjs';
import {appFingerprint} from './fingerprint.mjs';
import {root, run, tool} from './run.mjs';
import {say, seconds} from './say.mjs';

export const webFolder = path.join(root, 'dist-web');
const exportEnv = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1'};

export const scriptFolder = '_expo/static/js/web';
/** Lists the modules of each script. */
export const contentsFile = '.scripts.json';

/** Divides the modules among the scripts, and adds the first scripts to the page. */
async function finishPage(folder) {
  const file = path.join(folder, 'index.html');
  const {start, contents} = chunkBundles(path.join(folder, scriptFolder));
  writeFileSync(path.join(folder, contentsFile), JSON.stringify(contents));
  // The exported script tags go, as the page gets the names of its first scripts through a
  // placeholder below.
  const html = readFileSync(file, 'utf8').replace(/<script src="[^"]+"[^>]*><\/script>/g, '');
  const places = {
    '<!--first frame-->': readFileSync(path.join(root, 'src/assets/illustrations/loader.svg'), 'utf8'),
    '/*scripts*/[]': JSON.stringify(start.map(name => `/${scriptFolder}/${name}`)),
  };
  // The content is passed as a function because `replace` would interpret `$` signs in a plain
  // string.
  writeFileSync(
    file,
    Object.entries(places).reduce((page, [place, content]) => page.replace(place, () => content), html),
  );
  // Must come after `chunkBundles`, which determines the final scripts.
  await compressBundles(path.join(folder, scriptFolder));
}

export async function exportApp(platform, folder, {project = root, flags = [], env} = {}) {
  // The command runs within `project`, so the output folder is given relative to it.
  const {code, output} = await run(
    tool('expo'),
    ['export', '--platform', platform, '--output-dir', path.relative(project, folder), ...flags],
    {env: {...exportEnv, ...env}, cwd: project},
  );
  if (code !== 0) throw new Error(`The ${platform} build failed.\n${output}`);
}

/** Builds the browser app into `dist-web`, unless the sources haven't changed since the last build. */
export async function buildWeb() {
  const marker = path.join(webFolder, '.fingerprint');
  const fingerprint = appFingerprint();
  if (existsSync(marker) && readFileSync(marker, 'utf8') === fingerprint) return;

  const startedAt = Date.now();
  say('Building the browser app');
  // The build happens in a folder beside the old one, so a failed build leaves `dist-web` and its
  // fingerprint as they were.
  const fresh = `${webFolder}.next`;
  rmSync(fresh, {recursive: true, force: true});
  await exportApp('web', fresh);
  await finishPage(fresh);
  writeFileSync(path.join(fresh, '.fingerprint'), fingerprint);
  // The old folder must go first, as a rename can't replace a folder that has files.
  rmSync(webFolder, {recursive: true, force: true});
  renameSync(fresh, webFolder);
  say(`Built in ${seconds(startedAt)}`);
}
