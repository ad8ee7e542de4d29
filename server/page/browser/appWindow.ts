import type {MobileAppService} from './MobileAppService';

/** What app and page find on the page's window. */
export const appWindow = window as unknown as {
  /** The app looks the page's service up through it, and calls again until it is there. */
  $: (selector: string) => {injector(): {get(name: string): typeof MobileAppService} | undefined};
  /** The only way to the app. */
  ReactNativeWebView?: {postMessage(data: string): void};
  openInjector(service: typeof MobileAppService): void;
  /** The latest calls and messages, for whoever looks into a fault. */
  quillnestLog: object[];
};
