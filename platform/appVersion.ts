/** Kept equal to package.json and app.config.js by a test. */
export const appVersion = '1.0.0';
export const buildNumber = '1';
