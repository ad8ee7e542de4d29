/*
 * Builds the app and the project in `bench/floor`, then measures in a separate Node process, which
 * gets this command's arguments. Its exit code becomes that of this script, and an error before
 * that prints its message and gives 1.
 */
import path from 'node:path';
import {buildWeb, exportApp} from './lib/buildWeb.mjs';
import {findChromium} from './lib/chromium.mjs';
import {install} from './lib/install.mjs';
import {root, run} from './lib/run.mjs';
import {say} from './lib/say.mjs';

try {
  await install();
  await buildWeb();
  await exportApp('web', path.join(root, '.cache/floor'), {project: path.join(root, 'bench/floor')});
  say('Measuring with a slowed-down processor, which takes some minutes');
  const env = {CHROMIUM: await findChromium()};
  const {code} = await run(process.execPath, ['--import', 'tsx', 'bench/run.ts', ...process.argv.slice(2)], {
    env,
    isShown: true,
  });
  process.exitCode = code;
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
