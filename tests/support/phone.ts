import type {Page} from '@playwright/test';

type Phone = {quillnestPhone: {openLink(url: string): void; deliverPush(message: object, state: string): void}};

/** Lets the test send links and push messages to the app, as a phone does. Takes effect when the page loads next. */
export const playPhone = (page: Page) =>
  page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {isPhonePlayed: true}}));

export const openLink = (page: Page, url: string) =>
  page.evaluate(link => (globalThis as unknown as Phone).quillnestPhone.openLink(link), url);

export const deliverPush = (page: Page, state: 'foreground' | 'opened' | 'launch', data: object) =>
  page.evaluate(
    ([message, given]) =>
      (globalThis as unknown as Phone).quillnestPhone.deliverPush(message as object, given as string),
    [{id: JSON.stringify([state, data]), data}, state],
  );
