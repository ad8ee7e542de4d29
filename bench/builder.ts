/*
 * Measures how smoothly the page builder follows a finger: reordering a page, moving a slider's
 * thumb, and a bare view as the floor for both. The gestures share one routine, which sends touch
 * events through the DevTools session while a script in the page counts late frames. The order of
 * steps matters, since the bare view lies over the app until its touch ends, and the spacer block
 * is closed before the page list opens.
 */
import type {CDPSession, Locator} from '@playwright/test';
import {button} from '@/tests/support/app';
import {type Measure, untilQuiet} from './measured';

const MOVES = 60;

/** Counts the frames that take more than 25 ms, while a finger drags an element back and forth. */
async function lateFrames(devTools: CDPSession, thing: Locator, way: {x?: number; y?: number}) {
  await thing.tap({trial: true}); // waits until it no longer moves
  const {x, y, width, height} = (await thing.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  // Share 0 is the element's middle and share 1 the full way: with a way of 130 down, a share of
  // 0.5 puts the finger 65 px below the middle.
  const touch = (type: 'touchStart' | 'touchMove', share = 0) => {
    const place = {x: x + width / 2 + share * (way.x ?? 0), y: y + height / 2 + share * (way.y ?? 0)};
    return devTools.send('Input.dispatchTouchEvent', {type, touchPoints: [place]});
  };
  // Not awaited here, because the promise settles only after the touch that follows; awaiting it
  // would keep the gesture from starting.
  const late = thing.page().evaluate(
    () =>
      new Promise<number>((resolve, reject) => {
        let isHeld = true;
        let count = 0;
        // Infinity keeps the first frame from counting, as it has no frame before it.
        let last = Number.POSITIVE_INFINITY;
        const onFrame = (now: number) => {
          if (now - last > 25) count += 1;
          last = now;
          if (isHeld) requestAnimationFrame(onFrame);
          else resolve(count);
        };
        const once = {once: true, capture: true};
        addEventListener('touchmove', () => requestAnimationFrame(onFrame), once);
        addEventListener('touchend', () => (isHeld = false), once);
        addEventListener('touchcancel', () => reject(new Error('The page scrolled instead')), once);
      }),
  );
  await touch('touchStart');
  // The squared sine reaches 1 at moves 15 and 45 and 0 at moves 30 and 60, so the finger goes the
  // full way and back twice.
  for (let move = 1; move <= MOVES; move++) await touch('touchMove', Math.sin((move / MOVES) * 2 * Math.PI) ** 2);
  await devTools.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
  return late;
}

/** Adds a view that follows the finger and does nothing else. */
function showBareView() {
  const view = document.body.appendChild(document.createElement('div'));
  view.ariaLabel = 'Bare view';
  view.style.cssText =
    'position: fixed; inset: 100px 0 auto; height: 64px; background: white; will-change: transform; touch-action: none';
  let startY = 0;
  view.addEventListener('touchstart', ({touches}) => {
    startY = touches[0].clientY;
  });
  view.addEventListener('touchmove', ({touches}) => {
    view.style.transform = `translateY(${touches[0].clientY - startY}px)`;
  });
  view.addEventListener('touchend', () => view.remove());
}

/** Compares dragging a page over other pages, and a slider's thumb, with dragging a bare view as far. */
export const builderGestures: Measure = async (page, devTools, url) => {
  await page.goto(url);
  await page.getByTestId('Buttons').waitFor();
  await untilQuiet(page);
  await page.evaluate(showBareView);
  const bare = await lateFrames(devTools, page.getByLabel('Bare view'), {y: 130});

  await button(page, 'Spacer block').tap();
  const slider = await lateFrames(devTools, page.getByRole('slider', {name: 'Height'}), {x: 130});
  await button(page, 'Close spacer block').tap();

  await button(page, 'Page select').tap();
  await button(page, 'REORDER').tap();
  const dragged = await lateFrames(devTools, page.getByLabel('Move Welcome'), {y: 130});
  return {bare, slider, dragged};
};
