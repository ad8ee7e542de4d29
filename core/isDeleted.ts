import {mayHaveSucceeded} from './mayHaveSucceeded';
import {errorStatus} from './RequestError';

const DELETED = [404, 410];

/** Whether the server has responded that the record doesn't exist, or doesn't exist any more. */
export const isDeleted = (failure: unknown) => DELETED.includes(errorStatus(failure) ?? 0);

/** For the `catch` of a deletion: an earlier one may have worked although its response was lost. */
export function acceptDeleted(failure: unknown) {
  if (!isDeleted(failure)) throw failure;
}

/** If perhaps only the response to the deletion was lost, `read` is called to find out. */
export async function isDeletedAfterAll(failure: unknown, read: () => Promise<unknown>, isGone = isDeleted) {
  return mayHaveSucceeded(failure) ? read().then(() => false, isGone) : isGone(failure);
}
