/*
 * Stands in for the web page in tests. Injected scripts wait in `pageCalls` until `hear` runs
 * them, and messages from `post` go straight to `handlePageMessage`.
 */
import {runInNewContext} from 'node:vm';
import {NetworkController} from '@/core/NetworkController';
import {pageCalls} from '@/platform/persistentWebView/index.node';
import {handlePageMessage} from './handlePageMessage';

/** Runs the injected scripts, and records the calls of its `MobileAppService`. */
export function fakePage() {
  const heard: [method: string, ...args: unknown[]][] = [];
  const posted: string[] = [];
  let isReady = false;

  // Every property is a recording function, so a script may call any method name.
  const service = new Proxy(
    {},
    {
      get:
        (_, method: string) =>
        (...args: unknown[]) =>
          void heard.push([method, ...args]),
    },
  );
  const window = {ReactNativeWebView: {postMessage: (data: string) => void posted.push(data)}};
  const page = {
    ...window,
    window,
    // Before `start` there is no injector, as on a page that is still loading.
    $: () => ({injector: () => (isReady ? {get: () => service} : undefined)}),
    // Delayed callbacks are dropped, so a script's retries never run.
    setTimeout() {},
  };

  pageCalls.scripts.length = 0;
  return {
    posted,
    /** Returns the calls that the page has received since the last `hear`. */
    hear() {
      for (const script of pageCalls.scripts.splice(0)) runInNewContext(script, page);
      return heard.splice(0);
    },
    // Uses `this`, so call it as a method of the page.
    start() {
      isReady = true;
      this.post('qn_app_native_controller_loaded', {type: 'native'});
    },
    post: (eventName: string, eventData: object = {}, address = `${NetworkController.getQNUrl()}/app/native`) =>
      handlePageMessage(JSON.stringify({eventName, eventData}), address),
  };
}
