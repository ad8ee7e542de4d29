const LAYOUT = 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx';

export const Uuid = {
  /** A random version 4 UUID. Don't use it for secrets, because the results of `Math.random` can be predicted. */
  generateJobId: () =>
    LAYOUT.replace(/[xy]/g, place =>
      Math.floor(place === 'x' ? Math.random() * 16 : 8 + Math.random() * 4).toString(16),
    ),
};
