/*
 * Runs axe-core in the page, adds a check of the size of controls, and returns one text per
 * problem, so that a test can expect an empty list. The order matters: the library is put into the
 * page first, then animations end, and then colors and sizes are measured.
 */
import {readFileSync} from 'node:fs';
import type {Page} from '@playwright/test';

/**
 * The path is relative to the working directory, so tests must be started where `node_modules` is.
 */
const axe = readFileSync('node_modules/axe-core/axe.min.js', 'utf8');
const RULES = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

interface AxeResults {
  violations: {id: string; nodes: {html: string; failureSummary?: string}[]}[];
}

/** Skips elements with the test id "given look", as their size and colors are prescribed. */
export async function accessibilityViolations(page: Page): Promise<string[]> {
  await page.evaluate(axe);
  // Wait for the animations: elements that are fading in have a low contrast.
  await page.evaluate(async () => {
    // An endless animation never finishes, so waiting for it would hang. A cancelled one rejects
    // its promise, which `allSettled` tolerates.
    const passing = document.getAnimations().filter(({effect}) => effect?.getComputedTiming().endTime !== Infinity);
    await Promise.allSettled(passing.map(({finished}) => finished));
  });
  return page.evaluate(async rules => {
    const {axe} = globalThis as unknown as {axe: {run(context: object, options: object): Promise<AxeResults>}};
    const {violations} = await axe.run(
      {exclude: ['[data-testid="given look"]']},
      {
        runOnly: rules,
        rules: {'scrollable-region-focusable': {enabled: false}}, // browsers make these regions focusable themselves
      },
    );
    const found = violations.flatMap(({id, nodes}) =>
      nodes.map(({html, failureSummary}) => `${id}: ${html.slice(0, 120)} ${failureSummary}`),
    );

    const controls = document.querySelectorAll<HTMLElement>(
      ':is([role=button], [role=switch], [role=checkbox], [role=tab], input, textarea):not([aria-hidden=true] *, [inert] *, [data-testid="given look"] *)',
    );
    // Controls without a width are not shown and are skipped. One of 43 x 60 is reported, one of
    // 44 x 44 passes.
    const small = [...controls].filter(control => {
      const {width, height} = control.getBoundingClientRect();
      return width > 0 && (width < 44 || height < 44);
    });
    return [...found, ...small.map(control => `too small: ${control.ariaLabel ?? control.textContent}`)];
  }, RULES);
}
