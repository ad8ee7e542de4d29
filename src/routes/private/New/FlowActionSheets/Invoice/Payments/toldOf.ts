import type {RawRecord} from '@/model/entities/base/RawRecord';

/**
 * Returns the record that the web page has reported, unless it's a late response about another payment. Some payments
 * have no id to check this with.
 */
export const toldOf = <Told>(record: RawRecord | undefined, idKey: string & keyof Told, paymentId?: string) =>
  !paymentId || record?.[idKey] === paymentId ? (record as Told | undefined) : undefined;
