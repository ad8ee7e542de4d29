import {heapInMB, type Measure, untilQuiet} from './measured';

declare global {
  var respondsInMs: number;
  var blockedInMs: number;
  var typedInMs: number | undefined;
}

/** Runs in the page: records when a button is in the page and the browser can react to taps. */
function watchForButton(name: string) {
  globalThis.blockedInMs = 0;
  new PerformanceObserver(list => {
    for (const {duration} of list.getEntries()) globalThis.blockedInMs += Math.max(0, duration - 50);
  }).observe({type: 'longtask', buffered: true});

  const observer = new MutationObserver(() => {
    const buttons = [...document.querySelectorAll('[role=button]')];
    if (!buttons.some(({textContent}) => textContent === name)) return;
    observer.disconnect();
    setTimeout(() => {
      globalThis.respondsInMs = performance.now();
    });
  });
  observer.observe(document, {childList: true, subtree: true});
}

/** Measures the start of the app, until the buttons of its first screen react to taps. */
export const startUp: Measure = async (page, devTools, url) => {
  const scripts = new Set<string>();
  let sentBytes = 0;
  await devTools.send('Network.enable');
  devTools.on('Network.responseReceived', ({requestId, type}) => type === 'Script' && scripts.add(requestId));
  devTools.on('Network.loadingFinished', ({requestId, encodedDataLength}) => {
    if (scripts.has(requestId)) sentBytes += encodedDataLength;
  });

  await page.addInitScript(watchForButton, 'Log in');
  await page.goto(url);
  await page.waitForFunction(() => globalThis.respondsInMs && performance.getEntriesByName('first-paint').length);
  const sentInKB = sentBytes / 1000;
  const values = await page.evaluate(() => ({
    firstPaintInMs: performance.getEntriesByName('first-paint')[0]?.startTime ?? Number.NaN,
    respondsInMs: globalThis.respondsInMs,
    blockedInMs: globalThis.blockedInMs,
  }));
  await untilQuiet(page);
  return {sentInKB, ...values, heapInMB: await heapInMB(devTools)};
};

/** Runs in the page: presses a button as soon as it exists, and types into the field that it opens. */
function pressAtOnce(name: string) {
  const type = () => {
    const field = document.querySelector('input');
    field?.focus();
    if (field) document.execCommand('insertText', false, 'a');
    requestAnimationFrame(() => {
      if (field?.value) globalThis.typedInMs = performance.now();
      else type();
    });
  };
  const press = () => {
    const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
    const button = buttons.find(({textContent}) => textContent === name);
    button?.click();
    requestAnimationFrame(button ? type : press);
  };
  press();
}

/** The time until the first letter is in the email field, if the visitor opens the form and types without delay. */
export const firstKeystroke: Measure = async (page, _devTools, url) => {
  await page.addInitScript(pressAtOnce, 'Log in');
  await page.goto(url);
  await page.waitForFunction(() => globalThis.typedInMs);
  return {typedInMs: await page.evaluate(() => globalThis.typedInMs ?? Number.NaN)};
};
