import type {MobileAppService} from './MobileAppService';

export const appWindow = window as unknown as {
  /** The app gets `MobileAppService` through this function, and tries again until the page has loaded it. */
  $: (selector: string) => {injector(): {get(name: string): typeof MobileAppService} | undefined};
  ReactNativeWebView?: {postMessage(data: string): void};
  openInjector(service: typeof MobileAppService): void;
  quillnestLog: object[];
};
