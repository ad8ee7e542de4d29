/** What the page, a developer or a test lays over the built-in settings before the first script runs. */
export type Settings = Record<string, unknown>;

export const settings: Settings = (globalThis as {quillnestSettings?: Settings}).quillnestSettings ?? {};
