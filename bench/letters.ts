/*
 * Times the email composer in the running app: how long it takes to open, against a test page with
 * a bare editor, and how long a key takes in an empty and in a long letter. Each page has its own
 * browser context and is slowed once it has loaded. The typing part needs the composer to stay
 * open and keeps a fixed order, as the empty letter must be measured before the long text goes in.
 */
import {chromium, type Page} from '@playwright/test';
import {startService} from '@/service/start';
import {signIn} from '@/tests/support/app';
import {median} from './measured';

const SLOWER = 4;
const ROUNDS = 7;
const KEYS = 40;
const device = {viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true};
const LINE = `<div>${'words and more of them '.repeat(5)}</div>`;
/**
 * A line has 126 characters, so 159 lines make 20,034.
 */
const LONG_LETTER = LINE.repeat(Math.ceil(20_000 / LINE.length));

/** From the press of a button to the first frame in which somebody can write. */
const untilCaret = (page: Page, name: string) =>
  page.evaluate(
    text =>
      new Promise<number>(resolve => {
        const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
        // Read after the buttons have been collected, so that collecting them isn't part of the
        // time.
        const startedAt = performance.now();
        buttons.findLast(({textContent}) => textContent === text)?.click();
        // Polls for the focus in tasks, then waits for the next frame and the task after it, by
        // when that frame has been painted.
        const look = () => {
          const {activeElement: active} = document;
          if (active?.matches('input, [contenteditable=true]')) {
            requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - startedAt)));
          } else setTimeout(look);
        };
        look();
      }),
    name,
  );

/** The median of many keys, each with the layout that it causes. */
const keyTime = async (page: Page) =>
  median(
    await page.evaluate(
      count =>
        Array.from({length: count}, () => {
          const startedAt = performance.now();
          document.execCommand('insertText', false, 'a');
          // Reading the box makes the browser do the layout now, inside the measured time, and not
          // later with the next frame.
          document.querySelector('.letter')?.getBoundingClientRect();
          return performance.now() - startedAt;
        }),
      KEYS,
    ),
  );

async function openings(page: Page, name: string) {
  const times: number[] = [];
  // Eight openings, of which the first is dropped; the median is then the fourth of seven sorted
  // times.
  for (let round = 0; round <= ROUNDS; round++) {
    times.push(await untilCaret(page, name));
    await page.waitForTimeout(600); // a transition still runs
    // The composer has to close before the next round: a field that still had the focus would end
    // `untilCaret` at once.
    await page.goBack();
    await page.waitForTimeout(600);
  }
  return median(times.slice(1)); // the first loads the scripts
}

/** The composer against a modal with a bare editor, and a key in a long letter against one in an empty letter. */
export async function benchLetters(webFolder: string) {
  const service = await startService({dataFolder: 'memory', webFolder});
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
  const open = async (settings: object) => {
    const context = await browser.newContext({...device, baseURL: service.url});
    const page = await context.newPage();
    await page.addInitScript(given => Object.assign(globalThis, {quillnestSettings: given}), settings);
    return {page, devTools: await context.newCDPSession(page)};
  };

  const bare = await open({testPage: 'bareEditor'});
  await bare.page.goto('/');
  await bare.page.getByText('Write').waitFor();
  await bare.devTools.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  const bareInMs = await openings(bare.page, 'Write');

  const {page, devTools} = await open({});
  await signIn(page);
  await page.getByText('Hollis & June').click();
  await page.getByText('Rain plan for the ceremony').waitFor();
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  const openedInMs = await openings(page, 'Send email');

  await untilCaret(page, 'Send email');
  await page.getByRole('textbox', {name: 'Message'}).click();
  const emptyInMs = await keyTime(page);
  await page.evaluate(html => document.execCommand('insertHTML', false, html), LONG_LETTER);
  const longInMs = await keyTime(page);

  await browser.close();
  await service.close();
  return {openedInMs, bareInMs, longInMs, emptyInMs};
}
