/*
 * Starts the server from the command line, prints where to sign in, and closes it on a signal.
 * With `PORT` set, just that port is tried; otherwise the first free one from 8080 to 8180 is
 * used.
 */
import {parseArgs} from 'node:util';
import {DEMO_PASSWORD, demoEmail} from './seed/demoSignIn';
import {type RunningServer, type StartOptions, startServer} from './start';

const FIRST_PORT = 8080;
const LAST_PORT = 8180;

const {values: flags} = parseArgs({options: {test: {type: 'boolean'}, projects: {type: 'string'}}});

async function startOnFreePort(options: StartOptions, port = FIRST_PORT): Promise<RunningServer> {
  try {
    return await startServer({...options, port});
  } catch (error) {
    // With 8080 and 8081 taken, the third call tries 8082. Other errors end the search at once.
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' || port === LAST_PORT) throw error;
    return startOnFreePort(options, port + 1);
  }
}

const {PORT, QUILLNEST_DATA} = process.env;
const options = {
  dataFolder: QUILLNEST_DATA || undefined,
  isTest: flags.test,
  projects: Number(flags.projects ?? 0),
};

async function main() {
  const server = PORT ? await startServer({...options, port: Number(PORT)}) : await startOnFreePort(options);
  console.log(`Quillnest is running at ${server.url}`);
  console.log(`Sign in as ${demoEmail('owner')} with the password ${DEMO_PASSWORD}`);
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    // With `once`, repeating the same signal ends the process even if closing hangs.
    process.once(signal, () => void server.close().then(() => process.exit()));
  }
}

main().catch(error => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${PORT} is taken. Choose another one with PORT.` : error.message);
  process.exitCode = 1;
});
