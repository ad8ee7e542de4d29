import {settings} from './settings';

/**
 * With the setting `isPhonePlayed`, tests in a browser can call these functions to trigger what only happens on a
 * phone, such as a push message.
 */
export function exposeTestHooks(functions: Record<string, (...given: never[]) => void>) {
  if (!settings.isPhonePlayed) return;
  const page = globalThis as {quillnestPhone?: object};
  page.quillnestPhone = {...page.quillnestPhone, ...functions};
}
