import type {ValueOf} from './ValueOf';

/** A boolean that may be unknown. These numbers are stored. */
export const FieldBoolean = {
  _UNDEFINED: 0,
  _FALSE: 1,
  _TRUE: 2,
} as const;

export type FieldBoolean = ValueOf<typeof FieldBoolean>;
