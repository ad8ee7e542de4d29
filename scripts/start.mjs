/*
 * Installs packages, builds the browser app, then runs the server with the given arguments and
 * passes on its exit code.
 */
import {buildWeb} from './lib/buildWeb.mjs';
import {install} from './lib/install.mjs';
import {run} from './lib/run.mjs';

try {
  await install();
  await buildWeb();
  const {code} = await run(process.execPath, ['--import', 'tsx', 'server/main.ts', ...process.argv.slice(2)], {
    isShown: true,
  });
  process.exitCode = code;
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
