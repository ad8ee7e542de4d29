const LAYOUT = 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx';

export const Uuid = {
  /** A random version-4 id. It names things and protects nothing, so `Math.random` serves. */
  generateJobId: () =>
    LAYOUT.replace(/[xy]/g, place =>
      Math.floor(place === 'x' ? Math.random() * 16 : 8 + Math.random() * 4).toString(16),
    ),
};
