/*
 * Starts the app against a test server and prints the log with the milliseconds passed, each
 * message cut to 200 characters. It asserts nothing and fails only on an error or after 20
 * seconds.
 */
import {test} from 'vitest';
import {Log} from '@/core/Log';
import {StoreAccess} from '@/core/StoreAccess';
import {rootStore} from '@/stores/rootStore';
import {startForTests} from '@/service/testing';
import {AppController} from './AppController';
test('x', async () => {
  const t = Date.now();
  Log.addOutput({line: m => console.log(Date.now() - t, m.slice(0, 200))});
  // The stores are set before `startApp`, so that code using `StoreAccess` finds them during the
  // start.
  const s = await startForTests(); await s.connectApp(); StoreAccess.set(rootStore);
  await AppController.instance.startApp();
  console.log('done', Date.now() - t);
}, 20000);
