export type Settings = Record<string, unknown>;

/** What a build sets once and for all, as JSON text. */
const ofTheBuild: Settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

/** What the page, a developer or a test sets before the first script runs. */
const ofThisRun = (globalThis as {quillnestSettings?: Settings}).quillnestSettings;

/** Both lie over the built-in values. */
export const settings: Settings = {...ofTheBuild, ...ofThisRun};
