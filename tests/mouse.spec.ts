/*
 * Checks gestures made for touch screens with a mouse: dragging a row of stages, pulling a list
 * down, swiping a task and double clicking. The drag helper presses in the middle of an element,
 * moves and releases, and the tests vary only the distance.
 */
import type {Locator, Page} from '@playwright/test';
import {button, expect, picture, signIn, tab, test} from './support/app';

test.use({isMobile: false, hasTouch: false});

async function drag(page: Page, from: Locator, [right, down]: [number, number]) {
  // An element that isn't visible has no box. The error then names the locator.
  const box = await from.boundingBox();
  if (!box) throw new Error(`${from} is not to be seen`);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Moves in 8 steps, as a real hand sends many events: 150 pixels become steps of 18.75.
  await page.mouse.move(x + right, y + down, {steps: 8});
  await page.mouse.up();
}

test('a member can drag and swipe with a mouse, and a double click counts as one click', async ({page, server}) => {
  await signIn(page);
  const stage = (name: RegExp) => page.getByRole('radio', {name});
  await expect(page.getByRole('button', {name: /^Whitaker & Cole Wedding/})).toBeVisible();
  await expect(async () => {
    await drag(page, stage(/^INQUIRY/), [-150, 5]);
    await expect(stage(/^PROPOSAL SENT/)).toBeInViewport({ratio: 1, timeout: 1000});
  }).toPass(); // the code for mice loads after the start
  // The drag began on another stage, so releasing the mouse must not have selected that one.
  await expect(stage(/^ACTIVE PROJECTS/)).toBeChecked();
  await drag(page, stage(/^PROPOSAL SENT/), [9, 2]); // a click during which the mouse moves a little
  await expect(stage(/^PROPOSAL SENT/)).toBeChecked();
  await stage(/^ACTIVE PROJECTS/).click();

  // Created behind the app's back, so it can appear only if pulling the list down by 200 pixels
  // loads it again.
  await (await server.signIn()).post('events', {event_name: 'Ferry Cabin Supper'});
  await drag(page, page.getByRole('button', {name: /^Whitaker & Cole Wedding/}), [5, 200]);
  await expect(page.getByText('Ferry Cabin Supper')).toBeInViewport();

  await tab(page, 'Tools').click();
  await page.getByRole('button', {name: /^Tasks/}).click();
  const task = page.getByText('Pay the album maker');
  await drag(page, task, [-60, 0]);
  await button(page, 'Delete the task Pay the album maker').click();
  await picture(page, 'mouse-deleted');
  await expect(task).toHaveCount(0);

  await button(page, 'New task').click();
  const words = page.getByRole('textbox').first();
  await expect(words).toBeFocused();
  // The mouse is still where "New task" was clicked, so this is the second half of a double click.
  // It must not take the focus from the new field.
  await page.mouse.down({clickCount: 2});
  await page.mouse.up({clickCount: 2});
  await page.keyboard.type('Call the baker');
  await expect(words).toHaveValue('Call the baker');
  await picture(page, 'mouse-task');
});
