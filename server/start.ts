import {mkdirSync} from 'node:fs';
import type {AddressInfo} from 'node:net';
import path from 'node:path';
import {createAdaptorServer} from '@hono/node-server';
import {createApp} from './http/createApp';
import {root} from './root';
import {ServerState} from './ServerState';
import {prepareDemo} from './seed/prepareDemo';
import {seed} from './seed/seed';
import {sendScheduledEmails} from './sendScheduledEmails';
import {Records} from './storage/Records';

/** With the default of five seconds, a busy machine may close a connection on which a request just arrives. */
const KEEP_ALIVE_MS = 10 * 60 * 1000;

export type StartOptions = {
  /** 0 takes any free port. */
  port?: number;
  /**
   * The folder of the database, or "memory". In a folder that is given here, the demo company is created once and never
   * replaced. The default is the project's `.data`, whose demo company is created again when it is out of date.
   */
  dataFolder?: string;
  /** Adds the endpoints below `/test/`, with which tests inspect and control the server. */
  isTest?: boolean;
  /** The browser build of the app. */
  webFolder?: string;
  projects?: number;
};

export type RunningServer = {url: string; close(): Promise<void>};

function openRecords(dataFolder: string) {
  if (dataFolder === 'memory') return new Records(':memory:');
  mkdirSync(dataFolder, {recursive: true});
  return new Records(path.join(dataFolder, 'quillnest.db'));
}

export async function startServer({
  port = 0,
  dataFolder,
  isTest = false,
  webFolder = path.join(root, 'dist-web'),
  projects = 0,
}: StartOptions = {}): Promise<RunningServer> {
  const records = openRecords(dataFolder ?? path.join(root, '.data'));
  prepareDemo(records, {projects, isRemadeWhenStale: dataFolder === undefined});

  const state = new ServerState(records);
  const app = createApp(state, {webFolder, isTest, reset: () => seed(records, {projects})});
  const server = createAdaptorServer({fetch: app.fetch, serverOptions: {keepAliveTimeout: KEEP_ALIVE_MS}});
  try {
    await new Promise<void>((resolve, reject) => {
      server.once('error', reject);
      server.listen(port, '127.0.0.1', resolve);
    });
  } catch (error) {
    records.close();
    throw error;
  }
  const endEmails = sendScheduledEmails(records);

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise(resolve => {
        endEmails();
        server.close(() => {
          records.close();
          resolve();
        });
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
