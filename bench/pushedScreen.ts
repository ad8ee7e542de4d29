import type {Measure} from './measured';

/** From the call to the first frame that shows a screen: pushed by the layer, and the same component by itself. */
export const pushedScreen: Measure = async (page, _devTools, url) => {
  await page.goto(url);
  await page.getByText('This is Projects').waitFor();
  return page.evaluate(`(async () => {
    const frameAfter = async (open, text) => {
      const start = performance.now();
      open();
      while (!document.body.textContent.includes(text)) await new Promise(resolve => setTimeout(resolve));
      await new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
      return performance.now() - start;
    };
    const push = text => layer.push('Projects', {component: {name: 'Page', id: text, passProps: {text}}});
    const values = {};
    // The second time counts: by then the browser has compiled both ways.
    for (const round of ['first', 'second']) {
      values.bareInMs = await frameAfter(() => openBare(round + ' bare'), round + ' bare');
      values.pushedInMs = await frameAfter(() => push(round + ' pushed'), round + ' pushed');
      await new Promise(resolve => setTimeout(resolve, 600));
    }
    return values;
  })()`);
};
