/** All commands run in this folder. `import.meta` isn't used because the test runners don't support it. */
export const root = process.cwd();
