import type {Page} from '@playwright/test';
import {button, field} from '@/tests/support/app';
import {medians, slow, untilQuiet, type Values} from './measured';
import {openPages} from './pages';

const ROUNDS = 7;
const PROJECT = 'Hollis & June';
const LINE = `<div>${'words and more of them '.repeat(5)}</div>`;
const LONG_EMAIL = LINE.repeat(20_000 / LINE.length);

/** The time from the tap on a button to the first frame in which a text field has the focus. */
async function openedInMs(page: Page, name: string) {
  const timed = page.evaluate(
    () =>
      new Promise<number>((resolve, reject) => {
        let tappedAt = 0;
        const onTap = ({timeStamp}: Event) => {
          tappedAt = timeStamp;
          setTimeout(() => reject(new Error('No text field got the focus')), 5000);
        };
        const onFocus = ({target}: Event) => {
          if (!(target as Element).matches('input, [contenteditable=true]')) return;
          removeEventListener('focusin', onFocus);
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - tappedAt)));
        };
        addEventListener('click', onTap, {once: true, capture: true});
        addEventListener('focusin', onFocus);
      }),
  );
  await button(page, name).tap();
  return timed;
}

/** Runs in the page: the median time from typing a letter until the browser has painted it. */
async function typedInMs() {
  const times: number[] = [];
  for (let key = 0; key < 25; key++) {
    await new Promise(requestAnimationFrame);
    const startedAt = performance.now();
    document.execCommand('insertText', false, 'a');
    await new Promise(resolve => setTimeout(resolve));
    times.push(performance.now() - startedAt);
  }
  return times.sort((one, other) => one - other)[12];
}

async function close(page: Page) {
  await untilStill(page);
  await page.goBack();
  await untilStill(page);
}

const untilStill = (page: Page) =>
  page.evaluate(() => Promise.allSettled(document.getAnimations().map(({finished}) => finished)));

async function email(page: Page): Promise<Values> {
  const openedIn = await openedInMs(page, 'Send email');
  await field(page, 'Message').tap();
  const emptyInMs = await page.evaluate(typedInMs);
  await page.evaluate(html => document.execCommand('insertHTML', false, html), LONG_EMAIL);
  const longInMs = await page.evaluate(typedInMs);
  await field(page, 'Message').clear();
  await close(page);
  return {openedInMs: openedIn, emptyInMs, longInMs};
}

/** Compares the composer with a bare editor in a modal, and typing in a long email with typing in an empty one. */
export async function benchEmails(webFolder: string) {
  const {bare, ours, close: closeAll} = await openPages(webFolder, {floor: 'bareEditor'});
  await bare.page.goto('/');
  await ours.page.getByText(PROJECT).tap();
  await button(ours.page, 'Send email').waitFor();
  await untilQuiet(ours.page);
  await Promise.all([slow(bare.devTools), slow(ours.devTools)]);
  const rounds: {bare: Values; ours: Values}[] = [];
  for (let round = 0; round <= ROUNDS; round++) {
    await bare.page.bringToFront();
    const floor = {openedInMs: await openedInMs(bare.page, 'Write')};
    await close(bare.page);
    await ours.page.bringToFront();
    rounds.push({bare: floor, ours: await email(ours.page)});
  }
  await closeAll();
  rounds.shift(); // the first round also loaded the scripts
  return {bare: medians(rounds.map(({bare}) => bare)), ours: medians(rounds.map(({ours}) => ours))};
}
