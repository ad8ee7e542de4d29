import {defineConfig} from 'vitest/config';

export default defineConfig({
  resolve: {
    alias: {'@': import.meta.dirname},
    extensions: ['.node.ts', '.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['**/*.test.ts'],
    exclude: ['node_modules/**', 'dist*/**', '.cache/**'],
    env: {TZ: 'UTC'},
    experimental: {fsModuleCache: true, fsModuleCachePath: '.cache/units'},
    // Some tests load the whole app, while a browser build and other tests run at the same time.
    setupFiles: ['scripts/lib/patientTests.ts'],
    hookTimeout: 60_000,
    testTimeout: 30_000,
    retry: 1, // like the tests in a browser
    sequence: {shuffle: {tests: true}},
  },
});
