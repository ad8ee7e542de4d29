import {refusalCode} from './RequestFailure';

const DELETED = [404, 410];

/** Whether the server says that it has no such record, or no longer. */
export const isDeleted = (failure: unknown) => DELETED.includes(refusalCode(failure) ?? 0);

/** For the `catch` of a deletion: an earlier one, whose answer got lost, may have done it. */
export function acceptDeleted(failure: unknown) {
  if (!isDeleted(failure)) throw failure;
}
