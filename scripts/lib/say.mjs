/**
 * Prints progress lines and formats elapsed time: 1260 ms become "1.3 s".
 */
export const say = text => console.log(`· ${text}`);

export const seconds = startedAt => `${((Date.now() - startedAt) / 1000).toFixed(1)} s`;
