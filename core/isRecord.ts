/** Whether the value is an object with named fields, and not an array, a date or null. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  Object.prototype.toString.call(value) === '[object Object]';
