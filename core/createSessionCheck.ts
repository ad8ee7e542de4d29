import {StoreAccess} from './StoreAccess';

const current = () => {
  const {id, companyId} = StoreAccess.get()?.userStore ?? {};
  return `${id} ${companyId}`;
};

/** Returns a function that says whether the same member is still signed in to the same company. */
export function createSessionCheck() {
  const before = current();
  return () => current() === before;
}
