export type Settings = Record<string, unknown>;

const ofTheBuild: Settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

/** Settings that the page, a developer or a test has made before the first script runs. */
const ofThisRun = (globalThis as {quillnestSettings?: Settings}).quillnestSettings;

export const settings: Settings = {...ofTheBuild, ...ofThisRun};
