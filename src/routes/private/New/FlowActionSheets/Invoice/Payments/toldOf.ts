import type {RawRecord} from '@/model/entities/base/RawRecord';

/** What the page has told, unless it is a late answer about another payment. Some payments have no id. */
export const toldOf = <Told>(record: RawRecord | undefined, idKey: string & keyof Told, paymentId?: string) =>
  !paymentId || record?.[idKey] === paymentId ? (record as Told | undefined) : undefined;
