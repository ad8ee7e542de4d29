import {type CDPSession, chromium, type Page} from '@playwright/test';

const SLOWER = 4;

export type Values = Record<string, number>;
export type Measure = (page: Page, devTools: CDPSession, url: string) => Promise<Values>;

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Takes a measure several times, each in a fresh browser profile with a slow processor, and answers the medians. */
export async function measured(url: string, measure: Measure, {times = 7, settings = {}} = {}): Promise<Values> {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
  const rounds: Values[] = [];
  for (let round = 0; round < times; round++) {
    const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
    await page.addInitScript(given => Object.assign(globalThis, {quillnestSettings: given}), settings);
    rounds.push(await measure(page, devTools, url));
    await context.close();
  }
  await browser.close();
  return Object.fromEntries(Object.keys(rounds[0]).map(name => [name, median(rounds.map(values => values[name]))]));
}
