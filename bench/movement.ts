/*
 * Counts late frames while a sheet and an alert open, with a plain view sliding over the same
 * screen as the floor, and times how soon a button reacts to a touch. Each measurement first
 * starts a script that watches the page and only then triggers the movement, so that its start
 * isn't missed. The sheet is closed again before the alert opens.
 */
import type {Page} from '@playwright/test';
import {limited} from './limited';
import type {Measure} from './measured';

/** Counts the frames that take more than 25 ms, during the animation that `open` starts. */
async function lateFrames(page: Page, open: () => Promise<unknown>) {
  const late = page.evaluate(async () => {
    const nextFrame = () => new Promise<number>(requestAnimationFrame);
    // Animations that loop, such as a spinner's, don't have exactly one iteration and are left
    // out; otherwise the count might never end.
    const isMoving = () =>
      document
        .getAnimations()
        .some(({playState, effect}) => playState === 'running' && effect?.getTiming().iterations === 1);

    while (!isMoving()) await nextFrame();
    let count = 0;
    let last = await nextFrame();
    while (isMoving()) {
      const now = await nextFrame();
      // A gap counts once, however long: frames at 0, 16 and 66 ms give one late frame.
      if (now - last > 25) count += 1;
      last = now;
    }
    return count;
  });
  await open();
  return late;
}

async function pressedInMs(page: Page, name: string) {
  const button = limited(page.getByRole('button', {name, exact: true}));
  const shown = button.evaluate(async element => {
    const start = await new Promise<number>(resolve => {
      element.addEventListener('touchstart', ({timeStamp}) => resolve(timeStamp), {once: true});
    });
    // The button shows the press by its opacity, so the first value other than 1 ends the wait.
    while (getComputedStyle(element).opacity === '1') await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });
  const {x, y} = (await button.boundingBox()) ?? {x: 0, y: 0};
  const session = await page.context().newCDPSession(page);
  await session.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [{x: x + 20, y: y + 20}]});
  const time = await shown;
  // Cancelled, not ended, so that the touch doesn't become a tap that presses the button.
  await session.send('Input.dispatchTouchEvent', {type: 'touchCancel', touchPoints: []});
  return time;
}

/** Compares the opening of a sheet and an alert with a bare view that moves as far. Also measures a button. */
export const movement: Measure = async (page, _devTools, url) => {
  // The compiler adds calls of this function to the functions that run in the page.
  await page.addInitScript('globalThis.__name = value => value');
  await page.goto(url);
  const open = (name: string) => () => page.getByRole('button', {name, exact: true}).tap();
  await page.getByTestId('Buttons').waitFor();

  const pressed = await pressedInMs(page, 'Primary');
  const bare = await lateFrames(page, () =>
    page.evaluate(() => {
      const view = document.body.appendChild(document.createElement('div'));
      view.style.cssText = 'position: fixed; inset: 0; background: white; pointer-events: none';
      const move = view.animate([{transform: 'translateY(100%)'}, {transform: 'none'}], 300);
      move.onfinish = () => view.remove();
    }),
  );
  const sheet = await lateFrames(page, open('Form'));
  await page.keyboard.press('Escape');
  // Without this wait, the sheet's closing animation could be counted as part of the alert's
  // opening.
  await page.getByRole('dialog').waitFor({state: 'detached'});
  const alert = await lateFrames(page, open('Short alert'));
  return {pressed, bare, sheet, alert};
};
