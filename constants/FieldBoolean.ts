import type {ValueOf} from './ValueOf';

/** A flag that may not be known yet. Stored as these numbers. */
export const FieldBoolean = {
  _UNDEFINED: 0,
  _FALSE: 1,
  _TRUE: 2,
} as const;

export type FieldBoolean = ValueOf<typeof FieldBoolean>;
