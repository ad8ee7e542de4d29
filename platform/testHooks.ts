import {settings} from './settings';

/** Nothing reaches a page from outside as it reaches a phone: with `isPhonePlayed` a test hands it in here. */
export function exposeTestHooks(functions: Record<string, (...given: never[]) => void>) {
  if (!settings.isPhonePlayed) return;
  const page = globalThis as {quillnestPhone?: object};
  page.quillnestPhone = {...page.quillnestPhone, ...functions};
}
