/*
 * Times the web page that the app shows in an iframe. It opens a file by sending a command to the
 * loaded page and compares that with loading the file's own address in a second tab, then compares
 * the `get_pages` command with the plain HTTP request. Both tabs get the same timing functions
 * before their scripts run, and the result is the median of each time over the rounds. Each round
 * shows another file first, so that the awaited text has to appear anew.
 */
import {chromium, type Page} from '@playwright/test';
import {smartFileId} from '@/server/seed/smartFiles';
import {startServer} from '@/server/start';
import {signIn, tab} from '@/tests/support/app';
import {limited} from './limited';
import {median, type Values} from './measured';

declare global {
  var $: (selector: string) => {injector(): {get(name: string): {nativeEvent(text: string): void}}};
  var ReactNativeWebView: {postMessage(data: string): void};
  var timeToResponse: (eventName: string, eventData: object) => Promise<number>;
}

const SLOWER = 4;
const ROUNDS = 9;
const OPENED = 'Wedding collection';
const CHANGED = 'Garden wedding';

const flow = (title: string) => ({flow: {_id: smartFileId(title)}, user: {}});

/** Runs in a page before its own scripts: adds functions that measure when a text is visible. */
const watch = () =>
  Object.assign(globalThis, {
    // Resolves with the page's own clock, which starts at navigation. The timeout set in the frame
    // callback runs once that frame has been painted.
    async firstFrameWith(text: string) {
      while (!document.querySelector('main')?.textContent?.includes(text)) await new Promise(requestAnimationFrame);
      return new Promise<number>(resolve => requestAnimationFrame(() => setTimeout(() => resolve(performance.now()))));
    },

    /** Sends the page a command as the app does, and waits until the app has processed the response. */
    timeToResponse(eventName: string, eventData: object) {
      const startedAt = performance.now();
      return new Promise<number>(resolve => {
        // Replaces the channel's `postMessage` until the next message goes out, whatever that
        // message says. The original is called before the clock is read, so the work it does
        // synchronously counts too.
        const channel = globalThis.ReactNativeWebView;
        const {postMessage} = channel;
        channel.postMessage = data => {
          postMessage(data);
          channel.postMessage = postMessage;
          resolve(performance.now() - startedAt);
        };
        globalThis.$('body').injector().get('MobileAppService').nativeEvent(JSON.stringify({eventName, eventData}));
      });
    },
  });

async function openFile(page: Page) {
  await signIn(page);
  await page.getByRole('button', {name: 'Hollis & June'}).click();
  await tab(page, 'FILES').click();
  await page.getByText(OPENED).locator('visible=true').first().click();
  await page.frameLocator('iframe').locator('main').waitFor();
  // The scripts run in the frame itself, and a frame locator is no frame, so it is looked up by
  // its address once `main` is visible.
  const frame = page.frames().find(found => found.url().endsWith('/app/native'));
  if (!frame) throw new Error('The web page did not load');
  return limited(frame);
}

/** Compares opening a file in the loaded web page with opening its own page, and a command with its request. */
export async function benchHostedPage(webFolder: string) {
  const server = await startServer({dataFolder: 'memory', webFolder});
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
  const device = {viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true, baseURL: server.url};
  const context = await browser.newContext(device);
  // The compiler adds calls of this function to the functions that run in the page.
  await context.addInitScript('globalThis.__name = target => target');
  await context.addInitScript(watch);
  const [page, alone] = [limited(await context.newPage()), limited(await context.newPage())];
  await page.bringToFront();
  const frame = await openFile(page);
  for (const slowed of [page, alone]) {
    const devTools = await context.newCDPSession(slowed);
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  }

  const rounds: Values[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.bringToFront();
    const show = (title: string) =>
      frame.evaluate(opening => globalThis.timeToResponse('go_to_flow', opening), flow(title));
    await show(CHANGED); // so that the text below isn't visible yet
    const openedInMs = await frame.evaluate(async opening => {
      const startedAt = performance.now();
      // Not awaited: the time wanted is that of the visible text, not that of the response.
      void globalThis.timeToResponse('go_to_flow', opening);
      return (await globalThis.firstFrameWith('Hello, you two')) - startedAt;
    }, flow(OPENED));

    await show(CHANGED);
    const times = await frame.evaluate(
      async path => {
        const timeRequest = async (opacity: number) => {
          const body = JSON.stringify({eventName: 'get_pages', eventData: {opacity}, selected: null, page_id: null});
          const startedAt = performance.now();
          const response = await fetch(path, {method: 'POST', headers: {'Content-Type': 'application/json'}, body});
          await response.json();
          return performance.now() - startedAt;
        };
        // The properties are evaluated in order, so the request has ended before the command
        // starts and the two don't compete.
        return {requestInMs: await timeRequest(1), respondedInMs: await globalThis.timeToResponse('get_pages', {})};
      },
      `/app/api/flow/${smartFileId(CHANGED)}/commands`,
    );

    // Browsers hold back animation frames in background tabs, and `firstFrameWith` depends on
    // them.
    await alone.bringToFront();
    await alone.goto(`/flow/${smartFileId(OPENED)}`);
    // Going to an address restarts the page's clock, so this time includes loading the page.
    rounds.push({openedInMs, ...times, aloneInMs: await alone.evaluate(() => globalThis.firstFrameWith('Hello'))});
  }
  await browser.close();
  await server.close();
  return Object.fromEntries(Object.keys(rounds[0]).map(name => [name, median(rounds.map(values => values[name]))]));
}
