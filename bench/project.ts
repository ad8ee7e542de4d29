import type {Page} from '@playwright/test';
import {button} from '@/tests/support/app';
import {medians, slow, untilQuiet, type Values} from './measured';
import {fling, openPages} from './pages';

const ROUNDS = 5;
const PROJECT = 'Hollis & June';
const NEWEST_EMAIL = '^Rain plan for the ceremony$';
/** How a member scrolls to look for something: for three seconds, at 1,500 pixels per second. */
const THUMB = {seconds: 3, speed: 1500};

/** The time that the app waits after a choice in a menu. The menu must close before another screen opens. */
export const MENU_PAUSE_IN_MS = 500;

/** Runs in the page: the median time from typing a letter until the browser has calculated the layout. */
async function typedInMs(label: string) {
  const field = document.querySelector<HTMLInputElement>(`input[aria-label="${label}"]`);
  field?.focus();
  const times: number[] = [];
  for (let key = 0; key < 15; key++) {
    await new Promise(requestAnimationFrame);
    const startedAt = performance.now();
    document.execCommand('insertText', false, 'a');
    document.body.getBoundingClientRect(); // makes the browser calculate the layout
    times.push(performance.now() - startedAt);
  }
  return times.sort((one, other) => one - other)[7];
}

async function bareScreen(page: Page): Promise<Values> {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.showRows);
  await page.evaluate(() => globalThis.showRows?.());
  await page.evaluate(() => globalThis.firstFrameWith('^Row 1$'));
  const frames = await page.evaluate(fling, THUMB);
  const openedInMs = await page.evaluate(async () => {
    const startedAt = performance.now();
    globalThis.openBareScreen();
    return (await globalThis.firstFrameWith('^A bare screen$')) - startedAt;
  });
  return {...frames, openedInMs, typedInMs: await page.evaluate(typedInMs, 'A bare field')};
}

async function project(page: Page): Promise<Values> {
  await page.reload();
  await page.getByRole('button', {name: PROJECT}).waitFor();
  await untilQuiet(page);
  const opened = await page.evaluate(
    async ({name, email}) => {
      const rows = [...document.querySelectorAll<HTMLElement>('[role=button]')];
      const startedAt = performance.now();
      rows.find(({textContent}) => textContent?.startsWith(name))?.click();
      const [seenAt, completeAt] = await Promise.all(['^ACTIVITY$', email].map(globalThis.firstFrameWith));
      return {openedInMs: seenAt - startedAt, completeInMs: completeAt - startedAt};
    },
    {name: PROJECT, email: NEWEST_EMAIL},
  );
  const frames = await page.evaluate(fling, THUMB);

  await button(page, 'Project menu').click();
  await button(page, 'Edit project details').waitFor();
  const formInMs = await page.evaluate(async () => {
    const choice = [...document.querySelectorAll<HTMLElement>('[role=button]')];
    const startedAt = performance.now();
    choice.find(({textContent}) => textContent === 'Edit project details')?.click();
    return (await globalThis.firstFrameWith('^Project name\\*$')) - startedAt;
  });
  return {
    ...opened,
    ...frames,
    formInMs: formInMs - MENU_PAUSE_IN_MS,
    typedInMs: await page.evaluate(typedInMs, 'Project name*'),
  };
}

/** Compares opening a project, scrolling its activity and typing into its form with a bare list and a bare screen. */
export async function benchProject(webFolder: string) {
  const {bare, ours, close} = await openPages(webFolder);
  await Promise.all([slow(bare.devTools), slow(ours.devTools)]);
  const rounds: {bare: Values; ours: Values}[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await bare.page.bringToFront();
    const floor = await bareScreen(bare.page);
    await ours.page.bringToFront();
    rounds.push({bare: floor, ours: await project(ours.page)});
  }
  await close();
  return {bare: medians(rounds.map(({bare}) => bare)), ours: medians(rounds.map(({ours}) => ours))};
}
