import type {Measure} from './measured';

declare global {
  var answersInMs: number;
  var blockedInMs: number;
}

/** In the page: notes when the button stands and the script has come to rest after it. */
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
      globalThis.answersInMs = performance.now();
    });
  });
  observer.observe(document, {childList: true, subtree: true});
}

/** From opening the address to a first screen whose button answers. */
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
  await page.waitForFunction(() => globalThis.answersInMs && performance.getEntriesByName('first-paint').length);
  const sentInKB = sentBytes / 1000;
  const values = await page.evaluate(() => ({
    firstPaintInMs: performance.getEntriesByName('first-paint')[0]?.startTime ?? Number.NaN,
    answersInMs: globalThis.answersInMs,
    blockedInMs: globalThis.blockedInMs,
  }));
  await devTools.send('HeapProfiler.collectGarbage');
  const {usedSize} = await devTools.send('Runtime.getHeapUsage');
  return {sentInKB, ...values, heapInMB: usedSize / 1e6};
};
