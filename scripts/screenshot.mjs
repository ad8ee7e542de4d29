/*
 * Hands its arguments to the drawing script in a child process and takes over its exit code. The
 * phone build is skipped without arguments or with `--help`, as nothing is drawn then.
 */
import {buildPhone} from './lib/buildPhone.mjs';
import {findChromium} from './lib/chromium.mjs';
import {install} from './lib/install.mjs';
import {run} from './lib/run.mjs';

const steps = process.argv.slice(2);

try {
  await install();
  if (steps.length && !steps.includes('--help')) await buildPhone();
  const {code} = await run(process.execPath, ['--import', 'tsx', 'tests/phone/draw.ts', ...steps], {
    isShown: true,
    env: {CHROMIUM: await findChromium(), TZ: 'America/New_York'}, // the same time zone as in the tests
  });
  process.exitCode = code;
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
