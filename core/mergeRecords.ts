import {isRecord} from './isRecord';

type Fields = Record<string, unknown>;

/** Lays the changes over the fields, at every depth. Lists are replaced whole. */
export const mergeRecords = <Merged extends Fields>(fields: Fields, changes: Fields): Merged =>
  Object.entries(changes).reduce(
    (merged, [name, value]) => {
      const held = merged[name];
      merged[name] = isRecord(held) && isRecord(value) ? mergeRecords(held, value) : value;
      return merged;
    },
    {...fields},
  ) as Merged;
