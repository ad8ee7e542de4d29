/** The project's folder. Every command runs in it, also the test runners, which know no `import.meta`. */
export const root = process.cwd();
