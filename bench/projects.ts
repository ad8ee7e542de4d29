/*
 * Times how a list of projects restarts, loads again and scrolls, next to a bare list that gives
 * the floor. The code here and the page share globals: `showRows` renders the bare rows,
 * `firstFrameWith` waits for a text, and `arrivedAt` marks the start of the time to the first row.
 * After the timed rounds, both pages are loaded again to see how much scrolling adds to the heap.
 */
import type {CDPSession, Page} from '@playwright/test';
import {heapInMB, medians, slow, untilQuiet, type Values} from './measured';
import {fling, openPages} from './pages';

const ROUNDS = 5;
const BARE_ROW = '^Row 1$';
/**
 * Matches a complete text such as "Fri, Mar 5, 2027", so the wait doesn't depend on which project
 * comes first.
 */
const PROJECT_DATE = '^\\w{3}, \\w{3} \\d+, \\d{4}$';
const ROWS = 1000;
const ROW_HEIGHT = 82;
const FLING = {seconds: 3, speed: 3000};

/** The time that the app waits after its start before it checks the session. */
export const HANDSHAKE_PAUSE_IN_MS = 2000;

export async function bareList(page: Page, devTools: CDPSession): Promise<Values> {
  await slow(devTools);
  await page.goto('/', {waitUntil: 'commit'});
  await page.waitForFunction(() => globalThis.showRows);
  const times = await page.evaluate(async row => {
    const startedAt = performance.now();
    // The timer lets `firstFrameWith` start to watch before the rows are rendered. Its result
    // counts from the navigation, so it is the restart time as it stands, and only `firstRowInMs`
    // needs a subtraction.
    setTimeout(() => globalThis.showRows?.());
    const restartInMs = await globalThis.firstFrameWith(row);
    return {restartInMs, firstRowInMs: restartInMs - startedAt};
  }, BARE_ROW);
  return {...times, ...(await page.evaluate(fling, FLING))};
}

/** For the first row it changes the order of the list, which loads the projects again. */
async function projectList(page: Page, devTools: CDPSession): Promise<Values> {
  await slow(devTools);
  await page.reload({waitUntil: 'commit'});
  const restartInMs = await page.evaluate(date => globalThis.firstFrameWith(date), PROJECT_DATE);

  const newOrder = page.getByTestId('sort.bar.sort.order.button');
  // The script in the page starts before the tap. If the tap came first, the reset to 0 could wipe
  // out an arrival that was already recorded, and the loop would wait for another one.
  const [firstRowInMs] = await Promise.all([
    page.evaluate(async date => {
      globalThis.arrivedAt = 0;
      while (!globalThis.arrivedAt) await new Promise(requestAnimationFrame);
      return (await globalThis.firstFrameWith(date)) - globalThis.arrivedAt;
    }, PROJECT_DATE),
    newOrder.tap(),
  ]);
  // The app's fixed pause is taken off: a first date after 3,100 ms counts as 1,100 ms.
  return {
    restartInMs: restartInMs - HANDSHAKE_PAUSE_IN_MS,
    firstRowInMs,
    ...(await page.evaluate(fling, FLING)),
  };
}

/** The size of the heap after scrolling 1,000 rows, divided by its size before. */
async function heapGrowth(page: Page, devTools: CDPSession, firstRow: string) {
  await slow(devTools, 1);
  await page.reload();
  if (firstRow === BARE_ROW) await page.waitForFunction(() => globalThis.showRows);
  await page.evaluate(() => globalThis.showRows?.());
  await page.evaluate(row => globalThis.firstFrameWith(row), firstRow);
  await untilQuiet(page);
  const before = await heapInMB(devTools);
  // Ends after 1,000 * 82 = 82,000 pixels, or earlier if a fling gets no further than the one
  // before. `seen` starts at -1 so that the first check, 0 > -1, lets the loop begin.
  for (let seen = -1, scrolledTo = 0; scrolledTo > seen && scrolledTo < ROWS * ROW_HEIGHT; ) {
    seen = scrolledTo;
    ({scrolledTo} = await page.evaluate(fling, FLING));
  }
  // A heap that grows from 50 MB to 60 MB gives 1.2.
  return (await heapInMB(devTools)) / before;
}

/** Compares the list of a business with 10,000 projects with a bare list of 1,000 rows. The two take turns. */
export async function benchProjects(webFolder: string) {
  const {bare, ours, close} = await openPages(webFolder, {projects: 10_000});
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
  await close();
  return {bare: medians(rounds.map(({bare}) => bare)), ours: medians(rounds.map(({ours}) => ours)), growth};
}
