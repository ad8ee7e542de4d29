import {vi} from 'vitest';

const {waitFor} = vi;

/** Vitest waits for one second. That is too short while the browser build and other tests run at the same time. */
vi.waitFor = (callback, options) =>
  waitFor(callback, {timeout: 15_000, ...(typeof options === 'number' ? {timeout: options} : options)});
