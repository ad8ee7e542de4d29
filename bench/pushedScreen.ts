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
    const component = {name: 'Page', id: 'pushed', passProps: {text: 'This is pushed'}};
    const bareInMs = await frameAfter(openBare, 'This is bare');
    const pushedInMs = await frameAfter(() => layer.push('Projects', {component}), 'This is pushed');
    return {bareInMs, pushedInMs};
  })()`);
};
