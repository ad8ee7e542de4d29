/**
 * The project's root folder. All commands run in it. `import.meta` isn't used here because the test runners don't
 * support it.
 */
export const root = process.cwd();
