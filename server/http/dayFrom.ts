import {badRequest} from './HttpError';

/** Reads a day in the formats that the app sends: "2024-03-05", "Tue, Mar 5, 2024", and "" or "TBD" for no day. */
export function dayFrom(text: string | null): string | null {
  if (!text || text === 'TBD') return null;
  const time = Date.parse(/^\d{4}-\d\d-\d\d/.test(text) ? text.slice(0, 10) : `${text} UTC`);
  if (Number.isNaN(time)) throw badRequest(`"${text}" is no date.`);
  return new Date(time).toISOString().slice(0, 10);
}
