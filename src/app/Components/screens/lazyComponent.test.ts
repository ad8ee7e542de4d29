/*
 * Checks `lazyComponent` without a renderer, by calling it as a plain function with replaced
 * hooks.
 */
import {expect, test, vi} from 'vitest';
import {lazyComponent} from './lazyComponent';

type Part = () => null;
/**
 * `vi.mock` is moved above the imports, so the arrays its factory uses have to be hoisted, too.
 */
const {drawn, effects} = vi.hoisted(() => ({drawn: [] as Part[], effects: [] as (() => void)[]}));

// Normally React decides when to run the effects. Here the test runs them itself.
vi.mock('react', async original => ({
  ...(await original<object>()),
  useEffect: (effect: () => void) => effects.push(effect),
  useState(first: () => Part) {
    // Each call of the component gets its own place: the first instance 0, the second 1.
    const place = drawn.push(first()) - 1;
    const set = (next: () => Part) => {
      drawn[place] = next();
    };
    return [drawn[place], set];
  },
}));

const Loaded = () => null;

test('a component also shows a script that another instance has loaded since its render', async () => {
  const Later = lazyComponent(async () => Loaded);
  Later({});
  Later({});
  // Both instances are drawn before any effect runs, so the second has to pick up the script in
  // its own effect.
  for (const [place, effect] of effects.entries()) {
    expect(drawn[place]).not.toBe(Loaded);
    effect();
    await vi.waitFor(() => expect(drawn[place]).toBe(Loaded));
  }
});
