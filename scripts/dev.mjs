/*
 * Runs the server and Expo's development server side by side until one of them ends, and then
 * exits with its code. The server gets the port after the app's: 8081 if `PORT` isn't set.
 */
import {install} from './lib/install.mjs';
import {run, tool} from './lib/run.mjs';
import {say} from './lib/say.mjs';

const port = Number(process.env.PORT ?? 8080);
const serverPort = port + 1;

await install();
say(`The app, with hot reload, will be at http://localhost:${port}`);
const server = run(process.execPath, ['--import', 'tsx', '--watch', 'server/main.ts'], {
  env: {PORT: String(serverPort)},
  isShown: true,
});
const app = run(tool('expo'), ['start', '--web', '--port', String(port)], {
  env: {
    QUILLNEST_SERVER: `http://127.0.0.1:${serverPort}`,
    BROWSER: 'none',
    EXPO_UNSTABLE_HEADLESS: '1', // without it, Expo downloads a debugger, which Ctrl+C doesn't stop
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
  },
  isShown: true,
});
/**
 * Neither process is awaited alone, so the end of either is noticed at once.
 */
const {code} = await Promise.race([server, app]);
process.exit(code);
