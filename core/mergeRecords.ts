import {isRecord} from './isRecord';

type Fields = Record<string, unknown>;

/** Merges the changes into a copy of the fields, also in nested objects. An array replaces the old one. */
export const mergeRecords = <Merged extends Fields>(fields: Fields, changes: Fields): Merged =>
  Object.entries(changes).reduce(
    (merged, [name, value]) => {
      const held = merged[name];
      merged[name] = isRecord(held) && isRecord(value) ? mergeRecords(held, value) : value;
      return merged;
    },
    {...fields},
  ) as Merged;
