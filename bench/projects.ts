import {type CDPSession, chromium, type Page} from '@playwright/test';
import {startService} from '@/service/start';
import {signIn} from '@/tests/support/app';
import {median, type Values} from './measured';

declare global {
  var showRows: (() => void) | undefined;
  var arrivedAt: number;
  var firstFrameWith: (pattern: string) => Promise<number>;
}

const SLOWER = 4;
const ROUNDS = 5;
const BARE_ROW = '^Row 1$';
const PROJECT_DATE = '^\\w{3}, \\w{3} \\d+, \\d{4}$';
const ROWS = 1000;
const ROW_HEIGHT = 82;

/** In the page, from its start: notes when the newest page of projects has arrived, and when a text can be seen. */
function watch() {
  const read = Response.prototype.text;
  Response.prototype.text = async function (this: Response) {
    const text = await read.call(this);
    if (this.url.includes('perPage=')) globalThis.arrivedAt = performance.now();
    return text;
  };

  const isInSight = (pattern: RegExp) => {
    const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const {data, parentElement} = texts.currentNode as Text;
      if (pattern.test(data) && parentElement?.checkVisibility({opacityProperty: true})) return true;
    }
    return false;
  };
  globalThis.firstFrameWith = pattern =>
    new Promise(resolve => {
      const look = () => {
        // The frame is painted after this look, and before the next task.
        if (isInSight(new RegExp(pattern))) setTimeout(() => resolve(performance.now()));
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    });
}

/** In the page: throws the longest list for some seconds, and tells how the frames came. */
async function fling({seconds, speed}: {seconds: number; speed: number}) {
  const scrollers = [...document.querySelectorAll('div')].filter(
    ({scrollHeight, clientHeight}) => scrollHeight > clientHeight + 500,
  );
  const list = scrollers.find(element => getComputedStyle(element).overflowY === 'auto') as HTMLElement;
  const frame = () => new Promise<number>(resolve => requestAnimationFrame(resolve));
  const start = await frame();
  const from = list.scrollTop;
  const frames = [start];
  while (frames[frames.length - 1] - start < seconds * 1000) {
    const now = await frame();
    list.scrollTop = from + ((now - start) / 1000) * speed;
    frames.push(now);
  }
  const gaps = frames.slice(1).map((time, index) => time - frames[index]);
  return {framesPerSecond: gaps.length / seconds, longestFrameInMs: Math.max(...gaps), scrolledTo: list.scrollTop};
}

const FLING = {seconds: 3, speed: 3000};

async function heapInMB(devTools: CDPSession) {
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

const slow = (devTools: CDPSession, rate = SLOWER) => devTools.send('Emulation.setCPUThrottlingRate', {rate});

async function bareList(page: Page, devTools: CDPSession): Promise<Values> {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.showRows);
  await slow(devTools);
  const firstRowInMs = await page.evaluate(async row => {
    const startedAt = performance.now();
    setTimeout(() => globalThis.showRows?.());
    return (await globalThis.firstFrameWith(row)) - startedAt;
  }, BARE_ROW);
  return {firstRowInMs, ...(await page.evaluate(fling, FLING))};
}

/** Another order: the list begins anew, so that its first row can be timed from the arrival of its data. */
async function projectList(page: Page, devTools: CDPSession): Promise<Values> {
  await slow(devTools, 1);
  await page.reload();
  await slow(devTools);
  const afterSplashInMs = await page.evaluate(async date => {
    const row = globalThis.firstFrameWith(date);
    const tabsAt = await globalThis.firstFrameWith('^Calendar$');
    return (await row) - tabsAt;
  }, PROJECT_DATE);

  const newOrder = page.getByTestId('sort.bar.sort.order.button');
  const [firstRowInMs] = await Promise.all([
    page.evaluate(async date => {
      globalThis.arrivedAt = 0;
      while (!globalThis.arrivedAt) await new Promise(requestAnimationFrame);
      return (await globalThis.firstFrameWith(date)) - globalThis.arrivedAt;
    }, PROJECT_DATE),
    newOrder.tap(),
  ]);
  return {afterSplashInMs, firstRowInMs, ...(await page.evaluate(fling, FLING))};
}

/** The records of the session and the scripts of the next screens have come. */
const untilQuiet = (page: Page) =>
  page.evaluate(async () => {
    const answers = () => performance.getEntriesByType('resource').length;
    for (let seen = 0; seen < answers(); ) {
      seen = answers();
      await new Promise(resolve => setTimeout(resolve, 2000));
    }
  });

/** What the browser holds after a long way down the list, as a share of what it held before. */
async function heapGrowth(page: Page, devTools: CDPSession, firstRow: string) {
  await slow(devTools, 1);
  await page.reload();
  if (firstRow === BARE_ROW) await page.waitForFunction(() => globalThis.showRows);
  await page.evaluate(() => globalThis.showRows?.());
  await page.evaluate(row => globalThis.firstFrameWith(row), firstRow);
  await untilQuiet(page);
  const before = await heapInMB(devTools);
  for (let seen = -1, scrolledTo = 0; scrolledTo > seen && scrolledTo < ROWS * ROW_HEIGHT; ) {
    seen = scrolledTo;
    ({scrolledTo} = await page.evaluate(fling, FLING));
  }
  return (await heapInMB(devTools)) / before;
}

const medians = (rounds: Values[]) =>
  Object.fromEntries(Object.keys(rounds[0]).map(name => [name, median(rounds.map(values => values[name]))]));

/** The projects of a business with 10,000 against a bare list of 1,000 rows, one after the other in the same run. */
export async function benchProjects(webFolder: string) {
  const service = await startService({dataFolder: 'memory', webFolder, projects: 10_000});
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
  const open = async (settings: object) => {
    const device = {viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true, baseURL: service.url};
    const context = await browser.newContext(device);
    const page = await context.newPage();
    await page.addInitScript(given => Object.assign(globalThis, {quillnestSettings: given}), settings);
    await page.addInitScript('globalThis.__name = target => target'); // the compiler names functions with it
    await page.addInitScript(watch);
    return {page, devTools: await context.newCDPSession(page)};
  };
  const bare = await open({testPage: 'bareList'});
  const ours = await open({});
  await signIn(ours.page);

  const rounds: {bare: Values; ours: Values}[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await bare.page.bringToFront();
    const floor = await bareList(bare.page, bare.devTools);
    await ours.page.bringToFront();
    rounds.push({bare: floor, ours: await projectList(ours.page, ours.devTools)});
  }
  const growth = {
    bare: await heapGrowth(bare.page, bare.devTools, BARE_ROW),
    ours: await heapGrowth(ours.page, ours.devTools, PROJECT_DATE),
  };
  await browser.close();
  await service.close();
  return {bare: medians(rounds.map(({bare}) => bare)), ours: medians(rounds.map(({ours}) => ours)), growth};
}
