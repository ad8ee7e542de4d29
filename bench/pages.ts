import {chromium} from '@playwright/test';
import {startServer} from '@/server/start';
import {signIn} from '@/tests/support/app';
import {limited} from './limited';

declare global {
  var showRows: (() => void) | undefined;
  var openBareScreen: () => void;
  var arrivedAt: number;
  var firstFrameWith: (pattern: string) => Promise<number>;
}

/** Runs before the page's own scripts: records when projects have arrived, and adds a function to wait for a text. */
function watch() {
  const read = Response.prototype.text;
  Response.prototype.text = async function (this: Response) {
    const text = await read.call(this);
    if (this.url.includes('perPage=')) globalThis.arrivedAt = performance.now();
    return text;
  };

  const isVisible = (pattern: RegExp) => {
    const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const {data, parentElement} = texts.currentNode as Text;
      if (pattern.test(data) && parentElement?.checkVisibility({opacityProperty: true})) return true;
    }
    return false;
  };
  globalThis.firstFrameWith = pattern =>
    new Promise(resolve => {
      const look = () => {
        // The browser paints the frame after this callback and before the next task.
        if (isVisible(new RegExp(pattern))) setTimeout(() => resolve(performance.now()));
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    });
}

/** Runs in the page: scrolls the topmost list for some seconds, and returns the frame rate and the longest frame. */
export async function fling({seconds, speed}: {seconds: number; speed: number}) {
  const lists = [...document.querySelectorAll('div')].filter(
    element => element.scrollHeight > element.clientHeight + 500 && getComputedStyle(element).overflowY === 'auto',
  );
  const [list] = lists.filter(element => element.checkVisibility({visibilityProperty: true})).reverse();
  const frame = () => new Promise<number>(resolve => requestAnimationFrame(resolve));
  const start = await frame();
  const from = list.scrollTop;
  const frames = [start];
  while (frames[frames.length - 1] - start < seconds * 1000) {
    const now = await frame();
    const way = list.scrollHeight - list.clientHeight;
    const place = (from + ((now - start) / 1000) * speed) % (2 * way);
    list.scrollTop = Math.min(place, 2 * way - place);
    frames.push(now);
  }
  const gaps = frames.slice(1).map((time, index) => time - frames[index]);
  return {framesPerSecond: gaps.length / seconds, longestFrameInMs: Math.max(...gaps), scrolledTo: list.scrollTop};
}

interface Opened {
  projects?: number;
  /** The bare page to compare the app with. */
  floor?: 'bareList' | 'bareEditor';
}

/** Opens the app with a signed-in member, and in a second page the bare page to compare it with. */
export async function openPages(webFolder: string, {projects, floor = 'bareList'}: Opened = {}) {
  const server = await startServer({dataFolder: 'memory', webFolder, projects});
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM || undefined});
  const open = async (settings: object) => {
    const device = {viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true, baseURL: server.url};
    const context = await browser.newContext(device);
    const page = limited(await context.newPage());
    await page.addInitScript(given => Object.assign(globalThis, {quillnestSettings: given}), settings);
    // The compiler adds calls of this function to the functions that run in the page.
    await page.addInitScript('globalThis.__name = target => target');
    await page.addInitScript(watch);
    return {page, devTools: await context.newCDPSession(page)};
  };
  const bare = await open({testPage: floor});
  const ours = await open({});
  await signIn(ours.page);
  await ours.page.reload(); // removes the mouse pointer that signing in has left, as phones have none
  const close = async () => {
    await browser.close();
    await server.close();
  };
  return {bare, ours, close};
}
