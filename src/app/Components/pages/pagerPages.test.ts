import {expect, test} from 'vitest';
import {keptPages, pageBefore, withPage} from './pagerPages';

/** Goes through the pages like the pager. "back" goes to the mounted page before the current one. */
function walk(...steps: (number | 'back')[]) {
  let mounted = [0];
  let current = 0;
  for (const step of steps) {
    const target = step === 'back' ? pageBefore(mounted, current) : step;
    if (target === undefined) continue;
    if (target > current) mounted = withPage(mounted, target);
    current = target;
    mounted = keptPages(mounted, current);
  }
  return {mounted, current};
}

test.each([
  {steps: ['back'], mounted: [0], current: 0},
  {steps: [1, 2, 'back', 'back'], mounted: [0], current: 0},
  {steps: [3], mounted: [0, 3], current: 3},
  {steps: [3, 'back'], mounted: [0], current: 0},
  {steps: [2, 3, 'back'], mounted: [0, 2, 3], current: 2},
  {steps: [2, 3, 'back', 3], mounted: [0, 2, 3], current: 3}, // a page that is still there is not mounted twice
] as {steps: (number | 'back')[]; mounted: number[]; current: number}[])(
  'after the steps $steps the pages $mounted are mounted',
  ({steps, ...end}) => {
    expect(walk(...steps)).toEqual(end);
  },
);
