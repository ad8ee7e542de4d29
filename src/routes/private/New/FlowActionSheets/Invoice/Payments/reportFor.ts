import type {RawRecord} from '@/model/entities/base/RawRecord';

/**
 * Returns the record that the web page has reported, unless it's a late response about another payment. Some payments
 * have no id to check this with.
 */
export const reportFor = <Report>(
  record: RawRecord | null | undefined,
  idKey: string & keyof Report,
  paymentId?: string,
) => (!paymentId || record?.[idKey] === paymentId ? (record as Report | undefined) : undefined);
