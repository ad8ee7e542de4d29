import type {Page} from '@playwright/test';

/** Touches the page with a finger. `move` drags it to a distance from the first point, in small steps. */
export async function drag(page: Page, {x, y}: {x: number; y: number}) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints: at === undefined ? [] : [{x, y: at}]});

  let place = y;
  await touch('touchStart', y);
  return {
    async move(distance: number) {
      const from = place;
      place = y + distance;
      for (let step = 1; step <= 8; step++) await touch('touchMove', from + ((place - from) * step) / 8);
    },
    lift: () => touch('touchEnd'),
  };
}
