import {tab} from '@/tests/support/app';
import {medians, slow, type Values} from './measured';
import {openPages} from './pages';
import {bareList} from './projects';

const ROUNDS = 5;
const MONTHS = 24;

/** Runs in the page: scrolls over the next months at a constant speed, and returns the rate and the longest frame. */
async function sweep({months, seconds}: {months: number; seconds: number}) {
  const pages = document.querySelector<HTMLElement>('[data-testid="calendar.months"]');
  if (!pages) throw new Error('The calendar shows no months');
  pages.style.scrollSnapType = 'none';
  const frame = () => new Promise<number>(resolve => requestAnimationFrame(resolve));
  const start = await frame();
  const from = pages.scrollLeft;
  const frames = [start];
  while (frames[frames.length - 1] - start < seconds * 1000) {
    const now = await frame();
    pages.scrollLeft = from + ((now - start) / (seconds * 1000)) * months * pages.clientWidth;
    frames.push(now);
  }
  pages.scrollLeft = from;
  const gaps = frames.slice(1).map((time, index) => time - frames[index]);
  return {framesPerSecond: gaps.length / seconds, longestFrameInMs: Math.max(...gaps)};
}

/** Compares scrolling through two years of the calendar with scrolling in a bare list. The two take turns. */
export async function benchCalendar(webFolder: string) {
  const {bare, ours, close} = await openPages(webFolder);
  await tab(ours.page, 'Calendar').click();
  await ours.page.getByText('Pack the bags').waitFor();
  await slow(ours.devTools);
  const rounds: {bare: Values; ours: Values}[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await bare.page.bringToFront();
    const floor = await bareList(bare.page, bare.devTools);
    await ours.page.bringToFront();
    rounds.push({bare: floor, ours: await ours.page.evaluate(sweep, {months: MONTHS, seconds: 6})});
  }
  await close();
  return {bare: medians(rounds.map(({bare}) => bare)), ours: medians(rounds.map(({ours}) => ours))};
}
