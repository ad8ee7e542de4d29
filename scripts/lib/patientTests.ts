import {vi} from 'vitest';

const {waitFor} = vi;

/** Beside a browser build and the journeys, the usual second is too short for what a test waits for. */
vi.waitFor = (callback, options) =>
  waitFor(callback, {timeout: 15_000, ...(typeof options === 'number' ? {timeout: options} : options)});
