import {mayHaveSucceeded} from './mayHaveSucceeded';
import {errorStatus} from './RequestError';

const DELETED = [404, 410];

/** Whether the server says that it has no such record, or no longer. */
export const isDeleted = (failure: unknown) => DELETED.includes(errorStatus(failure) ?? 0);

/** For the `catch` of a deletion: an earlier one, whose answer got lost, may have done it. */
export function acceptDeleted(failure: unknown) {
  if (!isDeleted(failure)) throw failure;
}

/** Whether a record is gone although its deletion has failed. Where only the answer may have got lost, `read` tells. */
export async function isDeletedAfterAll(failure: unknown, read: () => Promise<unknown>, isGone = isDeleted) {
  return mayHaveSucceeded(failure) ? read().then(() => false, isGone) : isGone(failure);
}
