import type {MobileAppService} from './MobileAppService';

/** Properties of `window` that the app and this page share. */
export const appWindow = window as unknown as {
  /** The app gets `MobileAppService` through this function, and tries again until the page has loaded it. */
  $: (selector: string) => {injector(): {get(name: string): typeof MobileAppService} | undefined};
  /** The only way to send messages to the app. */
  ReactNativeWebView?: {postMessage(data: string): void};
  openInjector(service: typeof MobileAppService): void;
  /** The latest commands and messages, for debugging. */
  quillnestLog: object[];
};
