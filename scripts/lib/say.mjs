/** What the two commands tell whoever waits for them. */
export const say = text => console.log(`· ${text}`);

export const seconds = startedAt => `${((Date.now() - startedAt) / 1000).toFixed(1)} s`;
