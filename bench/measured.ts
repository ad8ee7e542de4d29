import {type CDPSession, chromium, type Page} from '@playwright/test';
import {limited} from './limited';

const SLOWER = 4;

export type Values = Record<string, number>;
export type Measure = (page: Page, devTools: CDPSession, url: string) => Promise<Values>;

interface Side {
  url: string;
  measure: Measure;
  settings?: object;
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export const medians = (rounds: Values[]): Values =>
  Object.fromEntries(Object.keys(rounds[0]).map(name => [name, median(rounds.map(values => values[name]))]));

export const slow = (devTools: CDPSession, rate = SLOWER) => devTools.send('Emulation.setCPUThrottlingRate', {rate});

/** Waits until the page has sent no request for two seconds, so that everything it preloads has been loaded. */
export const untilQuiet = (page: Page) =>
  page.evaluate(async () => {
    const responses = () => performance.getEntriesByType('resource').length;
    for (let seen = 0; seen < responses(); ) {
      seen = responses();
      await new Promise(resolve => setTimeout(resolve, 2000));
    }
  });

export async function heapInMB(devTools: CDPSession) {
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** Uses a new browser profile each time. The sides take turns, so that other load affects all of them. */
export async function inTurns<Name extends string>(sides: Record<Name, Side>, times = 7) {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
  const names = Object.keys(sides) as Name[];
  const rounds = Object.fromEntries(names.map(name => [name, [] as Values[]])) as Record<Name, Values[]>;
  for (let round = 0; round < times; round++) {
    for (const name of names) {
      const {url, measure, settings = {}} = sides[name];
      const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});
      const page = limited(await context.newPage());
      const devTools = await context.newCDPSession(page);
      await slow(devTools);
      // The compiler adds calls of this function to the functions that run in the page.
      await page.addInitScript('globalThis.__name = target => target');
      await page.addInitScript(given => Object.assign(globalThis, {quillnestSettings: given}), settings);
      rounds[name].push(await measure(page, devTools, url));
      await context.close();
    }
  }
  await browser.close();
  return Object.fromEntries(names.map(name => [name, medians(rounds[name])])) as Record<Name, Values>;
}

export const measured = async (url: string, measure: Measure, settings = {}) =>
  (await inTurns({it: {url, measure, settings}})).it;
