export type Settings = Record<string, unknown>;

/** The settings of the build, as JSON text. */
const ofTheBuild: Settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

/** Settings that the page, a developer or a test has made before the first script runs. */
const ofThisRun = (globalThis as {quillnestSettings?: Settings}).quillnestSettings;

/** Override the app's default values. Those of this run override those of the build. */
export const settings: Settings = {...ofTheBuild, ...ofThisRun};
