/*
 * Times how long the app takes to show a long list of templates in another order, from the tap
 * until the new first row is visible. The app's request is answered within the browser with copies
 * of one template, so the server needs no such data. The bare list is measured first, with the
 * helper of the project benchmark, and only its time to the first row is used.
 */
import type {CDPSession, Page} from '@playwright/test';
import {median, slow} from './measured';
import {openPages} from './pages';
import {bareList} from './projects';

const TEMPLATES = 1000;
const ROUNDS = 5;
/**
 * Three digits are enough for 0 to 999 and make the alphabetical order equal the numeric one: 7
 * becomes "Template 007", before "Template 010".
 */
const nameOf = (index: number) => `Template ${String(index).padStart(3, '0')}`;

const returnMany = (page: Page) =>
  page.route('**/flows?*flow_type=template*', async route => {
    // Only the first template of the real response is used, as the pattern for the copies. If the
    // response were an empty list, the copies would have just an id and a title.
    const [template] = await (await route.fetch()).json();
    const json = Array.from({length: TEMPLATES}, (_, index) => ({
      ...template,
      _id: `template-${index}`,
      title: nameOf(index),
    }));
    await route.fulfill({json});
  });

/** Opens the list of templates and changes its order several times. Each order has another first row to wait for. */
async function orderTemplates(page: Page, devTools: CDPSession, rounds = ROUNDS) {
  // Must come before the reload, so that the list is requested with the route in place.
  await returnMany(page);
  await page.reload();
  await page.getByRole('button', {name: 'Create', exact: true}).tap();
  await page.getByRole('button', {name: 'Smart file'}).tap();
  await page.getByText('All Smart templates').tap();
  await page.getByText(`${TEMPLATES} templates`).waitFor();
  await slow(devTools);

  const times: number[] = [];
  let current = 'Newest to oldest';
  for (let round = 0; round < rounds; round++) {
    // Round 0 sorts from Z to A and waits for "Template 999", round 1 from A to Z and waits for
    // "Template 000", and so on.
    const [order, first] = round % 2 ? (['A - Z', 0] as const) : (['Z - A', TEMPLATES - 1] as const);
    await page.getByRole('button', {name: current}).tap();
    const option = page.getByRole('dialog').getByText(order, {exact: true});
    await option.waitFor();
    // Not awaited yet: the script waits for the click that follows below, so an `await` here would
    // never end.
    const timed = page.evaluate(
      async row => {
        const tappedAt = await new Promise<number>(resolve => {
          addEventListener('click', ({timeStamp}) => resolve(timeStamp), {once: true, capture: true});
        });
        return (await globalThis.firstFrameWith(row)) - tappedAt;
      },
      `^${nameOf(first)}$`,
    );
    await option.tap();
    times.push(await timed);
    // The button carries the name of the current order, so the next round must look for the new
    // one.
    current = order;
    await page.getByRole('dialog').waitFor({state: 'detached'});
  }
  return median(times);
}

/** Compares sorting a list of 1,000 templates with showing a bare list of 1,000 rows. */
export async function benchTemplates(webFolder: string) {
  const {bare, ours, close} = await openPages(webFolder);
  const {firstRowInMs} = await bareList(bare.page, bare.devTools);
  await ours.page.bringToFront();
  const orderedInMs = await orderTemplates(ours.page, ours.devTools);
  await close();
  return {orderedInMs, bareInMs: firstRowInMs};
}
