/*
 * Measures what the app renders and writes to storage while it should be idle, or while one thing
 * changes. The hook installs two recorders in the page before the app loads, and the tests empty
 * them with `takeWrites` and `takeRenders`. What a test reads therefore depends on when the lists
 * were last emptied: it empties them, acts, and then reads what was added.
 */
import type {Page} from '@playwright/test';
import {button, expect, field, signIn, tab, test} from './support/app';
import {takeRenders, watchRenders} from './support/renders';

/**
 * Exists in the page, not in the test process: the init script below creates it, and `takeWrites`
 * reads it there.
 */
declare const written: string[];

/** The keys that the app has written to `localStorage` since the last call. */
const takeWrites = (page: Page): Promise<string[]> => page.evaluate(() => written.splice(0));

test.beforeEach(async ({page}) => {
  await watchRenders(page);
  // Runs again in each new document, before the app's own scripts, so the list starts empty after
  // a reload and also gets the first writes.
  await page.addInitScript(() => {
    const names: string[] = [];
    const {setItem} = Storage.prototype;
    Storage.prototype.setItem = function (name, text) {
      names.push(name);
      setItem.call(this, name, text);
    };
    // Shares the array itself, because `splice` in `takeWrites` must empty the same list that
    // `setItem` fills.
    Object.assign(globalThis, {written: names});
  });
});

test('a running timer, scrolling and typing store nothing, and render only the components that show them', async ({
  page,
}) => {
  await signIn(page);
  await page.evaluate(
    now => localStorage.setItem('TimeTrackStore', `{"_recordStartDateTime": "${now}"}`),
    new Date().toISOString(),
  );
  // Returns before the page has loaded, so that the waits on the next line start before the
  // responses they look for.
  await page.reload({waitUntil: 'commit'});
  const lastOfStart = [/email\/signatures/, /campaign_details/].map(path => page.waitForResponse(path));
  await tab(page, 'Tools').click();
  await tab(page, 'Projects').click();
  const clock = button(page, 'Time tracker');
  await expect(clock).toBeVisible();
  await Promise.all(lastOfStart);

  // Empties both lists, waits until the text of the clock changes, and returns what came in
  // between. Texts without three letters in a row are dropped, so "0:01" would pass as part of the
  // clock, but "Projects" would be reported.
  const doneByOneTick = async () => {
    await takeWrites(page);
    await takeRenders(page);
    await expect(clock).not.toHaveText((await clock.textContent()) ?? '');
    return [...(await takeRenders(page)).filter(text => /[a-z]{3}/i.test(text)), ...(await takeWrites(page))];
  };
  // Late work of the start can still fall into the first ticks, so this repeats until one tick is
  // quiet.
  await expect.poll(doneByOneTick).toEqual([]);

  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 200);
  await button(page, 'Search').click();
  await field(page, 'Type to search').pressSequentially('Hollis');
  expect(await takeRenders(page)).not.toContain('PRODUCTIVITY'); // a text of another tab
  expect((await takeWrites(page)).filter(name => name !== '@AttentionData:key')).toEqual([]); // records opened screens
});

test('a project that changes renders only its own row of the list', async ({page}) => {
  await signIn(page);
  await page.getByText('Hollis & June', {exact: true}).click();
  await button(page, 'Project menu').click();
  await button(page, 'Edit project details').click();
  await field(page, 'Project name*').fill('Hollis, June & all');
  // Drops what opening and typing in the form rendered, so that the check at the end covers the
  // time from saving on.
  await takeRenders(page);
  await button(page, 'SAVE').click();
  await expect(page.getByRole('heading', {name: 'Hollis, June & all'})).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('button', {name: /^Hollis, June & all.*RETAINER PAID$/})).toBeVisible();

  const names = ['Hollis, June & all', 'Nadia & Owen', 'Whitaker & Cole Wedding', 'Rosewood Gala'];
  const rendered = await takeRenders(page);
  expect(names.filter(name => rendered.includes(name))).toEqual(['Hollis, June & all']);
});
