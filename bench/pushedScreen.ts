/*
 * Shows the same kind of screen in two ways on a test page and returns both times. The script is a
 * string that runs in the page, which has to provide `layer` and `openBare`. Each opening has a
 * text of its own, such as "second pushed", so a text from an earlier one can't end the wait.
 */
import type {Measure} from './measured';

/** The time until a screen is visible: pushed by the navigation, and the same component rendered without it. */
export const pushedScreen: Measure = async (page, _devTools, url) => {
  await page.goto(url);
  await page.getByText('This is Projects').waitFor();
  // The clock stops in a timer that is set within an animation frame, so the work of that frame is
  // part of the time.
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
    // Only the second round counts, as the browser has compiled the code by then.
    for (const round of ['first', 'second']) {
      values.bareInMs = await frameAfter(() => openBare(round + ' bare'), round + ' bare');
      values.pushedInMs = await frameAfter(() => push(round + ' pushed'), round + ' pushed');
      await new Promise(resolve => setTimeout(resolve, 600));
    }
    return values;
  })()`);
};
